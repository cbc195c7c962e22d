/*
 * Defines the look of the about page, whose panel and cards share one raised, rounded style.
 */
import { sandOnWhite } from '@/skeletons/sharedValues';
import { defineSkeleton } from '@/skeletons/skeleton';

const lifted = { elevation: 2, borderRadius: 8 };

export const default_AboutUs_structure3 = defineSkeleton({
  frame: sandOnWhite,
  design: { panel: lifted, card: lifted },
});
