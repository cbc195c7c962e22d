import { crimson, fieldIn } from '../sharedValues';
import { type DesignDifferences, defineSkeleton } from '../skeleton';

/** Also the base of the other menu themes. */
export const menuDesign: DesignDifferences = {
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

/** Most menus. */
export const theme_7 = defineSkeleton({
  frame: { titleAtStart: true, backgroundPicture: 'assets/icon/bak1.svg' },
  design: menuDesign,
});
