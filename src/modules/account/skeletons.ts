/*
 * Looks for the account pages, which share the `sandOnWhite` frame and differ only in the design
 * values that they add.
 */
import { sandOnWhite } from '@/skeletons/sharedValues';
import { defineSkeleton } from '@/skeletons/skeleton';

/** Shared by all form pages and the access-denied page. */
export const default_LoginRegister_structure1 = defineSkeleton({ frame: sandOnWhite });

export const default_LoginRegister_profile_structure1 = defineSkeleton({
  frame: sandOnWhite,
  design: {
    list: { elevation: 2, borderRadius: 16, textFontSize: 12, titleFontSize: 14 },
  },
});

/**
 * `confirmUpgrade` also uses this design for its waiting message, so a change here shows outside
 * the page too.
 */
export const default_LoginRegister_upgrade_account_structure1 = defineSkeleton({
  frame: sandOnWhite,
  design: {
    panel: { elevation: 4, borderRadius: 15 },
    button: { borderRadius: [0, 0, 15, 15] },
    swipeTab: { selectedTextColor: 0xff222222, textFontSize: 18 },
  },
});
