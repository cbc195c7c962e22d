import { crimson, fieldIn } from '../sharedValues';
import { defineSkeleton } from '../skeleton';

/** The posts of the VIP blogs. */
export const theme_10 = defineSkeleton({
  frame: { barColor: 0xed5a250e, barElevation: 0, backgroundColor: 0xff1f1b1b },
  design: {
    loader: 'foldingCube',
    panel: {
      borderRadius: 2,
      textColor: 0xffffffff,
      backgroundColor: 0xff1d1c1c,
      iconColor: 0xffffffff,
      highlightColor: crimson,
      titleColor: 0xffffffff,
      subtitleColor: 0xffffffff,
    },
    card: {
      borderRadius: 5,
      textFontSize: 12,
      textColor: 0xffe4e4e4,
      backgroundColor: 0xff1d1c1c,
      highlightColor: 0xffba292e,
      highlightFontSize: 12,
      titleColor: 0xffffffff,
      subtitleFontSize: 10,
    },
    main: {
      textFontSize: 12,
      backgroundColor: 0xff1f1b1b,
      highlightColor: crimson,
      highlightFontSize: 12,
      titleColor: 0xffffffff,
      titleFontSize: 16,
      accentColor: 0xed5a250e,
      secondaryColor: 0xffba292e,
    },
    field: {
      borderRadius: 5,
      ...fieldIn(crimson),
    },
    button: {
      borderRadius: 5,
      borderColor: 0xffffffff,
      borderWidth: 1,
      textFontSize: 12,
      backgroundColor: 0xff000000,
    },
    list: { highlightColor: crimson },
    popup: { borderRadius: 5, highlightColor: crimson },
    snackBar: { buttonTextColor: crimson, buttonTextFontSize: 12 },
    carouselSlider: { borderRadius: 5 },
    // The default grey is unreadable on the dark background.
    errorIndicator: {
      messageColor: 0xffffffff,
      messageFontSize: 12,
      retryColor: crimson,
      retryFontSize: 12,
    },
    fab: { backgroundColor: crimson },
    swipeTab: {
      backgroundColor: 0xff4a4a4a,
      textColor: 0xffffffff,
      selectedBackgroundColor: 0xffba292e,
      indicatorColor: 0xff454f90,
    },
  },
});
