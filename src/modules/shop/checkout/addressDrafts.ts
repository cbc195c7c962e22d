import * as v from 'valibot';
import { Box } from '@/core/storage/box';

/**
 * The address of an order that is being paid, by user id. The app may restart on its way back from
 * the bank, and a failed payment must not cost the user what they typed. Encrypted.
 */
export const addressDrafts = new Box('addressDrafts', v.record(v.string(), v.string()), true);
