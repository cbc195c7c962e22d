/*
 * Builds one skeleton whose frame takes the shared sandOnWhite values but sets its own background
 * colour.
 */
import { sandOnWhite } from '@/skeletons/sharedValues';
import { defineSkeleton } from '@/skeletons/skeleton';

export const default_Polling_structure2 = defineSkeleton({
  frame: { ...sandOnWhite, backgroundColor: 0xff152242 },
});
