import * as v from 'valibot';
import { Box } from '@/core/storage/box';

/**
 * The order form by user id, until the order is paid. The app may restart on its way back from the
 * bank, or end in the background, and that must not cost the user what they typed. Encrypted.
 */
export const addressDrafts = new Box('addressDrafts', v.record(v.string(), v.string()), true);
