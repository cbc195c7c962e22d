/*
 * Defines the skeletons of the album's pages from a few shared colours. The light pages stand on
 * sandOnWhite, and the dark ones combine one frame, one set of main colours and one field builder,
 * so a change to those reaches both dark skeletons.
 */
import { fieldIn, sandMenu, sandOnWhite } from '@/skeletons/sharedValues';
import { defineSkeleton } from '@/skeletons/skeleton';

const maroon = 0xff8c1818;
const charcoal = 0xff2b2b2b;
const coal = 0xff221e1e;
const white = 0xffffffff;

/**
 * The spread comes first, so these two colours replace those of sandMenu and the rest of that
 * frame stays.
 */
const darkFrame = { ...sandMenu, barColor: maroon, backgroundColor: charcoal };
const darkMain = { backgroundColor: charcoal, accentColor: maroon };

/**
 * The keys after the spread override what fieldIn(maroon) sets. Callers may add keys in the same
 * way, as darkSkeleton does with its fill and radius.
 */
const darkField = (borderColor: number) => ({
  ...fieldIn(maroon),
  textColor: white,
  hintColor: white,
  enabledBorderColor: borderColor,
  disabledBorderColor: borderColor,
});

/** The tab pages and the description. */
export const plainSkeleton = defineSkeleton({ frame: sandOnWhite });

/**
 * The panel and the slider repeat the same radii and elevation, so change both together to keep
 * them alike.
 */
export const musicSkeleton = defineSkeleton({
  frame: sandOnWhite,
  design: {
    panel: {
      elevation: 2,
      borderRadius: [0, 0, 30, 30],
      backgroundColor: 0xfff1f1f1,
      subtitleColor: 0xff9b9b9b,
    },
    main: { secondaryColor: 0xfff1f1f1, onSecondaryColor: 0xff595959 },
    carouselSlider: { borderRadius: [0, 0, 30, 30], elevation: 2 },
  },
});

export const addCommentSkeleton = defineSkeleton({
  frame: darkFrame,
  design: {
    main: darkMain,
    field: darkField(0xf2211e1e),
    button: { borderRadius: 0, backgroundColor: maroon },
  },
});

/** The search and the comments. */
export const darkSkeleton = defineSkeleton({
  frame: darkFrame,
  design: {
    panel: { borderRadius: 4, textColor: white },
    card: {
      textColor: 0xfff5f5f5,
      backgroundColor: coal,
      iconColor: white,
      titleColor: 0xfff8f5f5,
      subtitleColor: white,
    },
    main: {
      ...darkMain,
      textColor: 0xfffefefe,
      iconColor: white,
      titleColor: white,
      subtitleColor: white,
    },
    field: { ...darkField(coal), borderRadius: 15, elevation: 2, fillColor: coal },
    button: { borderRadius: 4, backgroundColor: maroon },
    list: { textColor: white },
    snackBar: { backgroundColor: 0xffe70000 },
    errorIndicator: { messageColor: 0xfffefefe },
    fab: { borderRadius: 4, backgroundColor: maroon },
  },
});
