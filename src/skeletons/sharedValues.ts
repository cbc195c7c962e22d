import type { Color } from '@/core/design/design';

/** The highlight colour of the numbered themes. */
export const crimson = 0xffd63852;

/** Form fields with their icon, focus border and errors in one colour. */
export const fieldIn = (color: Color) => ({
  iconColor: color,
  focusedBorderColor: color,
  errorBorderColor: color,
  errorColor: color,
});

/** The side menu of the skeletons that have no theme. */
export const sandMenu = { menuHeaderColor: 0xe86a5fff, menuColor: 0xe3d0bf76 };

/** A purple bar over a white page, with the sand-coloured side menu. */
export const sandOnWhite = { ...sandMenu, barColor: 0xff553772, backgroundColor: 0xfffcfcfc };
