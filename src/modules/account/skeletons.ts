import { sandOnWhite } from '@/skeletons/sharedValues';
import { defineSkeleton } from '@/skeletons/skeleton';

export const default_LoginRegister_structure1 = defineSkeleton({ frame: sandOnWhite });

export const default_LoginRegister_profile_structure1 = defineSkeleton({
  frame: sandOnWhite,
  design: {
    list: { elevation: 2, borderRadius: 16, textFontSize: 12, titleFontSize: 14 },
  },
});
