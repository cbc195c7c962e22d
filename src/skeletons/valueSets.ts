/*
 * Holds the looks of the skeletons as constant objects, each listing just the values in which it
 * departs from the default design. Differences makes every group and every value within a group
 * optional, so a set can be as small as one entry. The objects are built once, at import, from top
 * to bottom: crimson, fieldIn, theme7 and blogComment must stand above the sets that use them,
 * because a const read too early throws. Sets that build on another use object spread, which is
 * shallow, so a group named again replaces the base's whole group.
 */
import type { Color, Design } from '@/core/design/design';

/** What a skeleton's look has other than the default one. */
export type Differences = { [Group in keyof Design]?: Partial<Design[Group]> };

/** The colour that marks things in the numbered themes. */
const crimson = 0xffd63852;

/**
 * Gives a field's icon, focused border and error parts one colour, so focus and error borders do
 * not differ in colour. Each call returns a new object with just these four values. Used alone it
 * is the whole field group; theme10 spreads it beside a borderRadius, which survives because no
 * key here has that name.
 */
const fieldIn = (color: Color) => ({
  iconColor: color,
  focusedBorderColor: color,
  errorBorderColor: color,
  errorColor: color,
});

/**
 * Highlights are chosen group by group here, and crimson is left for the field, list, popup, snack
 * bar and fab. Nothing links the groups, so values that agree are written out twice: retryColor
 * 0xff048b9c is main's highlightColor, and the error indicator's sizes of 10 are main's text and
 * highlight sizes. Raising main's text to 12 would therefore also mean changing messageFontSize
 * and buttonTextFontSize by hand.
 */
export const theme13: Differences = {
  loader: 'wanderingCubes',
  panel: {
    elevation: 24,
    borderRadius: 10,
    borderWidth: 3,
    textColor: 0xffffffff,
    backgroundColor: 0xff005864,
    iconColor: 0xff7b7a7a,
    highlightColor: 0xff1a90fb,
    titleColor: 0xffffffff,
    titleFontSize: 20,
    subtitleColor: 0xff03899b,
  },
  card: {
    elevation: 0,
    borderRadius: 7,
    borderColor: 0xff000000,
    textFontSize: 11,
    textColor: 0xffffffff,
    backgroundColor: 0xe01d1c1c,
    iconSize: 20,
    highlightColor: 0xff00b3cb,
    highlightFontSize: 12,
    titleColor: 0xffffffff,
    subtitleColor: 0xffffffff,
    subtitleFontSize: 10,
  },
  main: {
    textFontSize: 10,
    textColor: 0xf2000000,
    backgroundColor: 0xff000000,
    highlightColor: 0xff048b9c,
    highlightFontSize: 10,
    titleColor: 0xffffffff,
    titleFontSize: 16,
    subtitleColor: 0xff80f8b9,
    subtitleFontSize: 10,
    accentColor: 0xff048b9c,
    secondaryColor: 0xfff3a03f,
    onSecondaryColor: 0xff1b00ff,
  },
  field: fieldIn(crimson),
  button: { elevation: 1, borderRadius: 5, backgroundColor: 0xff02afc5 },
  list: { highlightColor: crimson },
  popup: { highlightColor: crimson },
  progressIndicator: { color: 0xff00c8e2 },
  snackBar: { buttonTextColor: crimson, buttonTextFontSize: 10 },
  carouselSlider: { borderRadius: 12, borderColor: 0xff048b9c, borderWidth: 1, elevation: 2 },
  errorIndicator: {
    messageColor: 0xffffffff,
    messageFontSize: 10,
    retryColor: 0xff048b9c,
    retryFontSize: 10,
  },
  fab: { backgroundColor: crimson },
  swipeTab: { indicatorColor: 0xff454f90 },
};

/**
 * The field is spelled out without fieldIn. Its four crimson entries equal what fieldIn(crimson)
 * returns, but a value added to that function would not arrive here. The error indicator follows
 * main: messageFontSize 12 is main's textFontSize, retryFontSize 13 its highlightFontSize, and
 * retryColor 0xff80f8b9 its highlightColor. The snack bar's button goes with the text size, 12,
 * not with the highlight size.
 */
export const theme14: Differences = {
  loader: 'wanderingCubes',
  panel: {
    elevation: 16,
    borderRadius: 15,
    borderColor: 0xff00acc3,
    borderWidth: 2,
    highlightColor: 0xff80f8b9,
    subtitleColor: 0xffffffff,
  },
  card: {
    elevation: 24,
    borderRadius: 10,
    borderColor: 0xff03899b,
    borderWidth: 4,
    textColor: 0xff000000,
    iconColor: 0xff000000,
    highlightColor: crimson,
    titleColor: 0xff00c8e2,
    subtitleColor: 0xff000000,
  },
  main: {
    textFontSize: 12,
    textColor: 0xffffffff,
    backgroundColor: 0xff000000,
    iconColor: 0xff80f8b9,
    iconSize: 23,
    highlightColor: 0xff80f8b9,
    highlightFontSize: 13,
    titleColor: 0xffffffff,
    titleFontSize: 20,
    subtitleColor: 0xffffffff,
    subtitleFontSize: 11,
    accentColor: 0xff048b9c,
    secondaryColor: 0xff00acc3,
  },
  field: {
    elevation: 16,
    iconColor: crimson,
    textColor: 0xffffffff,
    hintColor: 0xffffffff,
    fillColor: 0xff00c8e2,
    enabledBorderColor: 0xff000000,
    disabledBorderColor: 0xff000000,
    focusedBorderColor: crimson,
    errorBorderColor: crimson,
    errorColor: crimson,
  },
  button: { elevation: 1, borderRadius: 10, textFontSize: 15, backgroundColor: 0xff048b9c },
  list: { textColor: 0xff000000, backgroundColor: 0xffc30707, highlightColor: crimson },
  popup: {
    textColor: 0xffffffff,
    titleColor: 0xffffffff,
    backgroundColor: 0xff000000,
    iconColor: 0xffffffff,
    highlightColor: crimson,
  },
  snackBar: { buttonTextColor: crimson, buttonTextFontSize: 12 },
  carouselSlider: { borderRadius: 12, borderWidth: 2, elevation: 2 },
  errorIndicator: {
    messageColor: 0xffffffff,
    messageFontSize: 12,
    retryColor: 0xff80f8b9,
    retryFontSize: 13,
  },
  fab: { backgroundColor: 0xff008a19 },
  swipeTab: {
    selectedBackgroundColor: 0xff0093a7,
    textFontSize: 17,
    indicatorColor: 0xff454f90,
    indicatorWeight: 4,
    borderColor: 0xff006e7d,
    borderWidth: 1,
  },
};

/**
 * White text with crimson highlights in panel, card and main alike. theme10 has the same loader,
 * card background and several equal crimson groups, but does not spread this set, so a change
 * meant for both has to be made twice. The carouselSlider names elevation alone, which leaves its
 * radius and border at the default.
 */
export const theme9: Differences = {
  loader: 'foldingCube',
  panel: {
    elevation: 4,
    borderRadius: 5,
    borderColor: 0xff250a50,
    textColor: 0xffffffff,
    backgroundColor: 0x7ddf1357,
    iconColor: 0xff080000,
    iconSize: 19,
    highlightColor: crimson,
    titleColor: 0xffffffff,
    titleFontSize: 15,
    subtitleColor: 0xffffffff,
  },
  card: {
    borderRadius: 5,
    textFontSize: 12,
    textColor: 0xffffffff,
    backgroundColor: 0xff1d1c1c,
    iconColor: 0xff000000,
    highlightColor: crimson,
    highlightFontSize: 12,
    titleColor: 0xffffffff,
    subtitleColor: 0xffffffff,
    subtitleFontSize: 10,
  },
  main: {
    textFontSize: 10,
    textColor: 0xffffffff,
    backgroundColor: 0xff000000,
    iconColor: 0xffffffff,
    highlightColor: crimson,
    highlightFontSize: 10,
    titleColor: 0xffffffff,
    titleFontSize: 17,
    subtitleColor: 0xffffffff,
    subtitleFontSize: 10,
    accentColor: 0xffba292e,
    secondaryColor: crimson,
  },
  field: fieldIn(crimson),
  button: { elevation: 1, borderRadius: 5, backgroundColor: crimson },
  list: { highlightColor: crimson },
  popup: { highlightColor: crimson },
  snackBar: { buttonTextColor: crimson, buttonTextFontSize: 10 },
  carouselSlider: { elevation: 2 },
  errorIndicator: {
    messageColor: 0xffffffff,
    messageFontSize: 10,
    retryColor: crimson,
    retryFontSize: 10,
  },
  fab: { backgroundColor: crimson },
  swipeTab: { indicatorColor: 0xff454f90 },
};

/** The posts of the blogs whose other pages are in theme_9. */
export const theme10: Differences = {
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
  // The default grey can't be read on the dark ground.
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
};

/**
 * The base of theme11 and theme6. Groups they don't name, such as field and swipeTab, are these
 * very objects, so a change here reaches all three looks. A group they do name starts empty unless
 * it spreads the one here: theme6's card loses radius 10, the border and iconSize 66, and its
 * empty carouselSlider drops all four values. Their main and button spread the originals first,
 * because later entries win: theme6's button keeps borderRadius 4 and crimson and gains elevation
 * 3.
 */
export const theme7: Differences = {
  loader: 'chasingDots',
  panel: { highlightColor: crimson },
  card: {
    elevation: 16,
    borderRadius: 10,
    borderColor: 0xff048b9c,
    borderWidth: 1,
    backgroundColor: 0xffffd08a,
    iconSize: 66,
    highlightColor: crimson,
    titleColor: 0xff000000,
    titleFontSize: 16,
    subtitleFontSize: 14,
  },
  main: {
    backgroundColor: 0x00000000,
    highlightColor: crimson,
    backgroundImage: 'assets/icon/bak1.jpg',
    accentColor: 0xff048b9c,
    secondaryColor: crimson,
  },
  field: fieldIn(crimson),
  button: { borderRadius: 4, backgroundColor: crimson },
  list: { highlightColor: crimson },
  popup: { highlightColor: crimson },
  snackBar: { buttonTextColor: crimson },
  carouselSlider: { borderRadius: 14, borderColor: 0xff048b9c, borderWidth: 2, elevation: 16 },
  errorIndicator: { retryColor: crimson },
  fab: { backgroundColor: crimson },
  swipeTab: { indicatorColor: 0xff454f90 },
};

/** The home menu: icons that stand free on the background. */
export const theme11: Differences = {
  ...theme7,
  loader: 'wanderingCubes',
  card: {
    elevation: 0,
    borderRadius: 0,
    textFontSize: 15,
    backgroundColor: 0x00000000,
    iconSize: 40,
    highlightColor: crimson,
    titleColor: 0xff000000,
    titleFontSize: 18,
  },
  main: { ...theme7.main, backgroundImage: 'assets/icon/bak4.jpg' },
  button: { ...theme7.button, backgroundColor: 0xff048b9c },
  carouselSlider: { borderRadius: 13, borderColor: 0xff048b9c, borderWidth: 1, elevation: 3 },
};

/** The VIP menu. */
export const theme6: Differences = {
  ...theme7,
  loader: 'spinner',
  card: { elevation: 2, backgroundColor: 0xfffff0bd, highlightColor: crimson },
  main: { ...theme7.main, accentColor: 0xff454f90 },
  button: { ...theme7.button, elevation: 3 },
  carouselSlider: {},
};

/**
 * Changes colours alone: it names no loader, size, radius or elevation, so those stay at the
 * default. Crimson marks highlights and buttons, while 0xff454f90 is both main's accentColor and
 * the tab indicator. The other numbered themes have the same indicator colour, each through its
 * own entry or through theme7's.
 */
export const theme12: Differences = {
  panel: { highlightColor: crimson },
  card: { highlightColor: crimson },
  main: { highlightColor: crimson, accentColor: 0xff454f90, secondaryColor: crimson },
  field: fieldIn(crimson),
  button: { backgroundColor: crimson },
  list: { highlightColor: crimson },
  popup: { highlightColor: crimson },
  snackBar: { buttonTextColor: crimson },
  errorIndicator: { retryColor: crimson },
  fab: { backgroundColor: crimson },
  swipeTab: { indicatorColor: 0xff454f90 },
};

/**
 * Sets shape without colour. Panel and card hold equal but separate values, so both need the same
 * edit to go on matching.
 */
export const aboutUs: Differences = {
  panel: { elevation: 2, borderRadius: 8 },
  card: { elevation: 2, borderRadius: 8 },
};

/**
 * The panel's text, title and subtitle turn white, yet no backgroundColor is given, so they rely
 * on the panel background of the default design. The remaining groups change sizes and shape, not
 * colour.
 */
export const structure6: Differences = {
  panel: {
    elevation: 1,
    borderRadius: 5,
    textColor: 0xffffffff,
    titleColor: 0xffffffff,
    titleFontSize: 16,
    subtitleColor: 0xffffffff,
  },
  card: { borderRadius: 10, textFontSize: 12, highlightFontSize: 12, subtitleFontSize: 10 },
  main: { titleFontSize: 16 },
  button: { elevation: 1, borderRadius: 5 },
};

/**
 * The zeros are real differences: radius 0 asks for square corners and elevation 0 for a flat
 * card, whereas a missing entry means the default. Code that merges this set must therefore test
 * for absence, not for a falsy value.
 */
export const blogSearch: Differences = {
  panel: { elevation: 1, borderRadius: 0 },
  card: {
    elevation: 0,
    borderRadius: 5,
    textFontSize: 12,
    backgroundColor: 0xfffcfcfc,
    highlightFontSize: 12,
    subtitleFontSize: 10,
  },
  field: { borderRadius: 10 },
  button: { elevation: 1, borderRadius: 5 },
};

/**
 * Also the base of blogSearch2. The card equals theme10's card value for value, but is a separate
 * copy. Two colours tie the groups together: 0xffba292e is main's accentColor and the background
 * of button and fab, and 0xffe79c3a is main's secondaryColor and the colour passed to fieldIn, in
 * place of crimson. Neither main's highlightColor nor retryColor is named, so both stay at the
 * default.
 */
export const blogComment: Differences = {
  panel: {
    borderRadius: 0,
    textColor: 0xffe4e4e4,
    backgroundColor: 0xff1d1c1c,
    titleColor: 0xffffffff,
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
    textFontSize: 10,
    backgroundColor: 0xff000000,
    highlightFontSize: 10,
    titleColor: 0xffffffff,
    titleFontSize: 16,
    subtitleFontSize: 10,
    accentColor: 0xffba292e,
    secondaryColor: 0xffe79c3a,
  },
  field: fieldIn(0xffe79c3a),
  button: { elevation: 1, borderRadius: 5, backgroundColor: 0xffba292e },
  snackBar: { buttonTextFontSize: 10 },
  errorIndicator: { messageColor: 0xffffffff, messageFontSize: 10, retryFontSize: 10 },
  fab: { elevation: 1, borderRadius: 5, backgroundColor: 0xffba292e },
};

/**
 * Panel, card, main, field, snackBar and errorIndicator are blogComment's own objects, so edits
 * there show here too. The button is replaced whole, which is why elevation 1 and borderRadius 5
 * are repeated: without them they would fall back to the default, not to blogComment. The empty
 * fab clears the base's elevation, radius and colour; leaving the key out would keep them.
 */
export const blogSearch2: Differences = {
  ...blogComment,
  button: { elevation: 1, borderRadius: 5, textColor: 0xffe79c3a, backgroundColor: 0xffffffff },
  fab: {},
};

/**
 * Despite its name this does not build on blogComment: the card is its only group. With elevation
 * 0, the thin border is what sets the card off from the page.
 */
export const blogComment1: Differences = {
  card: { elevation: 0, borderColor: 0x17000000, borderWidth: 1 },
};

/**
 * Turns text and titles white in panel, card and main, and the error message with them, since it
 * does not take main's textColor by itself. No group sets a background, so the white depends on
 * what lies behind it.
 */
export const videoShopList: Differences = {
  panel: { textColor: 0xffffffff, titleColor: 0xffffffff },
  card: { textColor: 0xffffffff, titleColor: 0xffffffff },
  main: { textColor: 0xffffffff, titleColor: 0xffffffff },
  button: { borderRadius: 5 },
  errorIndicator: { messageColor: 0xffffffff },
};

/**
 * The one set here that touches navBar. Panels, cards and the main area keep the default look.
 */
export const productDescription: Differences = {
  navBar: { titleType: 'none' },
};

/**
 * Only the corners change; the button's colours and elevation stay at the default.
 */
export const success: Differences = {
  button: { borderRadius: 5 },
};

/**
 * Three colours recur and should change together: 0xff8c1818 for main's accent and the button,
 * 0xffffa6b5 for the highlights of card and main and for retry, 0xffdeeaff for the text of card
 * and main and for the error message. Main's size 16 is likewise repeated in the snack bar and the
 * error indicator.
 */
export const videos: Differences = {
  panel: {
    borderRadius: 4,
    textFontSize: 12,
    textColor: 0xffffffff,
    iconColor: 0xffffffff,
    titleColor: 0xffffffff,
  },
  card: {
    textFontSize: 12,
    textColor: 0xffdeeaff,
    backgroundColor: 0xff3c3c3c,
    iconColor: 0xffffffff,
    iconSize: 20,
    highlightColor: 0xffffa6b5,
    highlightFontSize: 12,
    titleColor: 0xffffffff,
  },
  main: {
    textFontSize: 16,
    textColor: 0xffdeeaff,
    backgroundColor: 0xff2b2b2b,
    iconColor: 0xffffffff,
    highlightColor: 0xffffa6b5,
    highlightFontSize: 16,
    titleColor: 0xffffffff,
    titleFontSize: 20,
    subtitleFontSize: 14,
    accentColor: 0xff8c1818,
  },
  button: { borderRadius: 4, backgroundColor: 0xff8c1818 },
  list: {
    textColor: 0xffffffff,
    backgroundColor: 0xff3c3c3c,
    iconColor: 0xffffffff,
    titleColor: 0xffffffff,
  },
  snackBar: { buttonTextFontSize: 16 },
  errorIndicator: {
    messageColor: 0xffdeeaff,
    messageFontSize: 16,
    retryColor: 0xffffa6b5,
    retryFontSize: 16,
  },
};

/**
 * Recolours the selected tab's text alone; unselected tabs and the indicator keep their default
 * colours.
 */
export const musicDescription: Differences = {
  swipeTab: { selectedTextColor: 0xff2c08ad },
};

/**
 * A borderRadius can be a list of four as well as a single number; here two corners stay square
 * and two get 30. Panel and carouselSlider carry the same list, so they keep the same outline only
 * if both are edited. Main's secondaryColor also repeats the panel's background, 0xfff1f1f1.
 */
export const music: Differences = {
  panel: {
    elevation: 2,
    borderRadius: [0, 0, 30, 30],
    backgroundColor: 0xfff1f1f1,
    subtitleColor: 0xff9b9b9b,
  },
  main: { secondaryColor: 0xfff1f1f1, onSecondaryColor: 0xff595959 },
  carouselSlider: { borderRadius: [0, 0, 30, 30], elevation: 2 },
};

/**
 * One edge colour, 0xfff0eded, is written five times: for the card, the field's enabled and
 * disabled borders, the button and the fab. The field's focused and error borders are left out, so
 * those two states keep their default colours.
 */
export const shopComment: Differences = {
  panel: { borderRadius: 10 },
  card: {
    elevation: 0,
    borderRadius: 0,
    borderColor: 0xfff0eded,
    borderWidth: 1,
    textFontSize: 12,
    textColor: 0xff7d4b4b,
    highlightColor: 0xffcb1f1f,
    highlightFontSize: 12,
    titleFontSize: 13,
  },
  main: { backgroundColor: 0xffffffff, secondaryColor: 0xffff9c9c },
  field: { enabledBorderColor: 0xfff0eded, disabledBorderColor: 0xfff0eded },
  button: { borderRadius: 5, borderColor: 0xfff0eded, borderWidth: 1 },
  fab: { borderRadius: 5, borderColor: 0xfff0eded, borderWidth: 1 },
};

/**
 * Affects the list group alone, with titles two sizes above the text (14 and 12).
 */
export const profile: Differences = {
  list: { elevation: 2, borderRadius: 16, textFontSize: 12, titleFontSize: 14 },
};
