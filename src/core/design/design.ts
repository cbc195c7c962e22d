/**
 * A page's design: 15 groups of values, supplied by its skeleton (see src/skeletons). Colours are
 * 0xAARRGGBB and sizes are in pixels. To vary a group, copy it: `{ ...design.button,
 * backgroundColor: design.main.accentColor }`.
 *
 * Changing these values has no effect, since nothing reads them:
 * - `main`: backgroundColor, backgroundImage (the page's background is in the skeleton's `frame`)
 * - `alignment`: textAlign; `navBar`: titleValue
 * - `list` and `popup`: iconSize, highlightColor, highlightFontSize; `popup`: also iconColor
 * - `snackBar`: elevation, borderRadius, borderColor, borderWidth
 */
export type Color = number;

/** One radius for all corners, or top-start, top-end, bottom-end, bottom-start. */
export type Radius = number | readonly [number, number, number, number];

export interface DesignBox {
  elevation?: number;
  borderRadius?: Radius;
  borderColor?: Color;
  borderWidth?: number;
  textFontSize: number;
  textColor: Color;
  backgroundColor: Color;
  iconColor: Color;
  iconSize: number;
}

export interface DesignContentBox extends DesignBox {
  highlightColor: Color;
  highlightFontSize: number;
  titleColor: Color;
  titleFontSize: number;
  subtitleColor?: Color;
  subtitleFontSize?: number;
}

export type DesignPanelOptions = DesignContentBox;
export type DesignCardOptions = DesignContentBox;
export type DesignListOptions = DesignContentBox;
export type DesignPopupOptions = DesignContentBox;
export type DesignButtonOptions = DesignBox;
export type DesignFABOptions = DesignBox;

export interface DesignMainOptions extends DesignContentBox {
  backgroundImage: string;
  accentColor: Color;
  onAccentColor: Color;
  secondaryColor: Color;
  onSecondaryColor: Color;
  /** The opaque colour behind the content. Set by `onSurface`, not by skeletons. */
  surfaceColor?: Color;
}

export interface DesignAlignmentOptions {
  textAlign: 'start' | 'center' | 'end';
}

export interface DesignNavBarOptions {
  titleType: 'text' | 'inherit' | 'localimage' | 'networkimage' | 'none';
  titleValue: string;
}

export interface DesignFieldOptions {
  borderRadius: Radius;
  elevation: number;
  iconSize: number;
  iconColor: Color;
  textColor: Color;
  textFontSize: number;
  hintColor: Color;
  hintFontSize: number;
  fillColor: Color;
  enabledBorderColor: Color;
  enabledBorderWidth: number;
  disabledBorderColor: Color;
  disabledBorderWidth: number;
  focusedBorderColor: Color;
  focusedBorderWidth: number;
  errorBorderColor: Color;
  errorBorderWidth: number;
  errorColor: Color;
  errorFontSize: number;
}

export interface DesignProgressIndicatorOptions {
  color: Color;
  size: number;
}

export interface DesignSnackBarOptions {
  textColor: Color;
  textFontSize: number;
  buttonTextColor: Color;
  buttonTextFontSize: number;
  backgroundColor: Color;
  elevation: number;
  borderRadius: Radius;
  borderWidth: number;
  borderColor: Color;
}

export interface DesignCarouselSliderOptions {
  titleColor: Color;
  titleFontSize: number;
  subtitleColor: Color;
  subtitleFontSize: number;
  activeIndicatorColor: Color;
  indicatorColor: Color;
  borderRadius: Radius;
  borderColor: Color;
  borderWidth: number;
  elevation: number;
}

export interface DesignErrorIndicatorOptions {
  image: string;
  messageColor: Color;
  messageFontSize: number;
  retryColor: Color;
  retryFontSize: number;
}

export interface DesignSwipeTabOptions {
  backgroundColor: Color;
  selectedBackgroundColor: Color;
  textColor: Color;
  selectedTextColor: Color;
  textFontSize: number;
  indicatorColor: Color;
  indicatorWeight: number;
  borderRadius: Radius;
  borderColor: Color;
  borderWidth: number;
}

/** The page's loading animation. */
export type LoaderKind = 'spinner' | 'wanderingCubes' | 'foldingCube' | 'chasingDots';

export interface Design {
  loader: LoaderKind;
  alignment: DesignAlignmentOptions;
  navBar: DesignNavBarOptions;
  panel: DesignPanelOptions;
  card: DesignCardOptions;
  main: DesignMainOptions;
  field: DesignFieldOptions;
  button: DesignButtonOptions;
  list: DesignListOptions;
  popup: DesignPopupOptions;
  progressIndicator: DesignProgressIndicatorOptions;
  snackBar: DesignSnackBarOptions;
  carouselSlider: DesignCarouselSliderOptions;
  errorIndicator: DesignErrorIndicatorOptions;
  fab: DesignFABOptions;
  swipeTab: DesignSwipeTabOptions;
}
