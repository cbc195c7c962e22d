import { crimson } from '../sharedValues';
import { defineSkeleton } from '../skeleton';
import { menuDesign } from './theme_7';

/** The home menu: icons without cards, directly on the background. */
export const theme_11 = defineSkeleton({
  frame: {
    titleAtStart: true,
    backgroundPicture: 'assets/icon/bak4.svg',
    menuHeaderColor: 0xff048b9c,
  },
  design: {
    ...menuDesign,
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
    main: { ...menuDesign.main, backgroundImage: 'assets/icon/bak4.jpg' },
    button: { ...menuDesign.button, backgroundColor: 0xff048b9c },
    carouselSlider: { borderRadius: 13, borderColor: 0xff048b9c, borderWidth: 1, elevation: 3 },
  },
});
