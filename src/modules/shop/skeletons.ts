/*
 * Builds the look of the shops' pages, one skeleton for each styled page of a shop and one for the
 * address page. Small design fragments are spread into larger ones and passed to `onWhite` or
 * `onOffWhite`, which add the frame. In a spread the later key wins, so the order of the lines
 * decides which value stays. Several pages share one skeleton object, and a change to it shows on
 * all of them.
 */
import { fieldIn, sandOnWhite } from '@/skeletons/sharedValues';
import { type DesignDifferences, defineSkeleton } from '@/skeletons/skeleton';
import type { Shop } from './record';

/**
 * Colours have their alpha first: 0xff is opaque, and the 0x80757575 further down is a half
 * transparent grey.
 */
const white = 0xffffffff;
const hairline = { borderColor: 0xfff0eded, borderWidth: 1 };
const smallCard = { textFontSize: 12, highlightFontSize: 12, titleFontSize: 13 };
/**
 * `as const` keeps the type at 'none'; without it the property would widen to any string.
 */
const untitled = { titleType: 'none' } as const;

/** A page in the shops' frame on pure white. */
const onWhite = (design: DesignDifferences) =>
  defineSkeleton({
    design: { ...design, main: { backgroundColor: white, ...design.main } },
    frame: { ...sandOnWhite, backgroundColor: white },
  });

/** A page in the shops' frame on off-white. */
const onOffWhite = (design: DesignDifferences) => defineSkeleton({ design, frame: sandOnWhite });

/**
 * The plain look, without differences. Both shops use it as their default, and the goods shop also
 * for its category list, descriptions and comment form.
 */
const shopDefault = onOffWhite({});

const goodsButton = { ...hairline, borderRadius: 5 };
/**
 * The product page and the address page spread this card and then override its text colour, so
 * their own `textColor` must come after the spread.
 */
const flatCard = {
  ...hairline,
  ...smallCard,
  elevation: 0,
  borderRadius: 0,
  textColor: 0xff7d4b4b,
  highlightColor: 0xffcb1f1f,
};

/**
 * The home page and the category pages differ just in `timerColor`, which becomes the card's
 * subtitle colour. `main` keeps its white background, because `onWhite` merges that section
 * instead of replacing it.
 */
const goodsGrid = (timerColor: number) =>
  onWhite({
    panel: { ...hairline, elevation: 1, borderRadius: 10, titleFontSize: 12 },
    card: {
      ...hairline,
      ...smallCard,
      borderRadius: 5,
      textColor: 0xffbc2828,
      highlightColor: 0xff7d4b4b,
      subtitleColor: timerColor,
    },
    main: { titleFontSize: 16 },
    button: goodsButton,
    carouselSlider: {
      titleFontSize: 18,
      subtitleFontSize: 12,
      activeIndicatorColor: 0xff6b6b6b,
      indicatorColor: 0x80757575,
    },
  });
/**
 * Used for the category page and for the special offers.
 */
const goodsCategory = goodsGrid(0xfff56038);

/**
 * Colours the search field and is the secondary colour of the comment page.
 */
const rose = 0xffff9c9c;
const paleField = { enabledBorderColor: 0xfff0eded, disabledBorderColor: 0xfff0eded };
/**
 * Meant to be spread at the top level of a design. A page that adds its own `card` after it
 * replaces the whole card, not single values.
 */
const goodsRows = { panel: { borderRadius: 10 }, card: flatCard, button: goodsButton };

const orange = 0xfffe7939;
/**
 * The card keeps the highlight colour of `flatCard` but not its text colour. The error indicator
 * repeats values of `main`, so that an error looks like the page's text: orange at 15 for the
 * message, 0xffcacaca at 12 for the retry. Change them in both places.
 */
const goodsProduct = onWhite({
  panel: { borderRadius: 5, textColor: 0xff454545, iconSize: 20 },
  card: { ...flatCard, textColor: 0xff454545, titleColor: 0xff3a69b7, subtitleColor: 0xff9fa6b3 },
  main: {
    textFontSize: 15,
    textColor: orange,
    iconColor: white,
    iconSize: 16,
    highlightColor: 0xffcacaca,
    highlightFontSize: 12,
    subtitleFontSize: 14,
  },
  button: { elevation: 1, borderRadius: 5 },
  popup: { highlightColor: 0xff215e9c },
  snackBar: { buttonTextColor: 0xff215e9c, buttonTextFontSize: 15 },
  carouselSlider: { titleColor: 0xff454545, titleFontSize: 20 },
  errorIndicator: {
    messageColor: orange,
    messageFontSize: 15,
    retryColor: 0xffcacaca,
    retryFontSize: 12,
  },
  fab: { elevation: 1, borderRadius: 5 },
});

/**
 * The type requires an entry for each styled page, so a new name in `StyledPage` fails to compile
 * until both shops have a look for it.
 */
export const goodsSkeletons: Shop['skeletons'] = {
  default: shopDefault,
  main: goodsGrid(0xffff9421),
  category: goodsCategory,
  categoryList: shopDefault,
  lastProducts: onWhite({
    panel: { ...hairline, borderRadius: 10 },
    card: flatCard,
    button: goodsButton,
  }),
  special: goodsCategory,
  search: onWhite({ ...goodsRows, field: { ...paleField, ...fieldIn(rose) } }),
  product: goodsProduct,
  productDesc: shopDefault,
  comment: onWhite({
    ...goodsRows,
    main: { secondaryColor: rose },
    field: paleField,
    fab: goodsButton,
  }),
  addComment: shopDefault,
  cart: onOffWhite({ button: { borderRadius: 5 }, fab: { borderRadius: 5 } }),
};

const navy = 0xff373c60;
const outlined = { borderRadius: 5, borderWidth: 1 };

/**
 * Exported on its own, because `StyledPage` has no entry for the address page.
 */
export const addressSkeleton = onWhite({
  panel: { borderRadius: 10, titleColor: navy, titleFontSize: 16 },
  card: { ...flatCard, textColor: navy },
  field: paleField,
  button: outlined,
  fab: outlined,
});

/**
 * The base of the video shop's cards. Its home page spreads this and then raises the title from 13
 * to 14.
 */
const videoCard = { ...smallCard, subtitleColor: 0xff58b368 };
const videoButton = { ...hairline, borderRadius: 4 };

/**
 * Shared by the category page, the latest products and the special offers of the video shop.
 */
const videoLists = onWhite({
  navBar: untitled,
  panel: { borderRadius: 4, textColor: white, titleFontSize: 12 },
  card: videoCard,
  main: { titleFontSize: 16 },
  button: { borderRadius: 4 },
  carouselSlider: { titleColor: 0xff595959, titleFontSize: 20 },
});

/**
 * Serves the comment page as well as the product page. The card sets a border colour but no width
 * of its own.
 */
const videoProduct = onWhite({
  navBar: untitled,
  panel: { ...hairline, borderRadius: 10, titleFontSize: 12 },
  card: { ...videoCard, borderColor: 0xfff0eded, iconSize: 20 },
  main: { textFontSize: 16, iconColor: white, iconSize: 20 },
  button: { borderRadius: 4 },
  snackBar: { buttonTextFontSize: 16 },
  carouselSlider: { titleColor: 0xff595959 },
  errorIndicator: { messageFontSize: 16 },
  fab: { borderRadius: 4 },
});

/**
 * For the video shop's category list, where panel, cards and main text are white, as is the error
 * message.
 */
const whiteTexts = { textColor: white, titleColor: white };

/**
 * Same keys as `goodsSkeletons`, so a page can look up its skeleton without knowing which shop it
 * shows.
 */
export const videoSkeletons: Shop['skeletons'] = {
  default: shopDefault,
  main: onWhite({
    panel: { ...hairline, borderRadius: 4, titleFontSize: 12 },
    card: { ...videoCard, ...hairline, titleFontSize: 14 },
    main: { titleFontSize: 16 },
    button: videoButton,
  }),
  category: videoLists,
  categoryList: onOffWhite({
    panel: whiteTexts,
    card: whiteTexts,
    main: whiteTexts,
    button: { borderRadius: 5 },
    errorIndicator: { messageColor: white },
  }),
  lastProducts: videoLists,
  special: videoLists,
  search: onOffWhite({ button: videoButton }),
  product: videoProduct,
  productDesc: onOffWhite({ navBar: untitled }),
  comment: videoProduct,
  addComment: onOffWhite({ button: videoButton, fab: { borderRadius: 4 } }),
  cart: onWhite({
    navBar: untitled,
    panel: { borderRadius: 4, titleFontSize: 16 },
    card: { ...smallCard, iconSize: 20, subtitleColor: 0xff595959, subtitleFontSize: 13 },
    main: { titleFontSize: 16 },
    button: { borderRadius: 4 },
    fab: { borderRadius: 4 },
    swipeTab: { selectedTextColor: 0xff222222 },
  }),
};
