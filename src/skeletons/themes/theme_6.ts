import { crimson } from '../sharedValues';
import { defineSkeleton } from '../skeleton';
import { menuDesign } from './theme_7';

/** The VIP menu. */
export const theme_6 = defineSkeleton({
  frame: { barColor: 0xff454f90, backgroundPicture: 'assets/icon/bak1.svg' },
  design: {
    ...menuDesign,
    loader: 'spinner',
    card: { elevation: 2, backgroundColor: 0xfffff0bd, iconSize: 66, highlightColor: crimson },
    main: { ...menuDesign.main, accentColor: 0xff454f90 },
    button: { ...menuDesign.button, elevation: 3 },
    carouselSlider: {},
  },
});
