import { crimson, fieldIn } from '../sharedValues';
import { defineSkeleton } from '../skeleton';

/** White pages with an indigo bar. */
export const theme_12 = defineSkeleton({
  frame: { barColor: 0xff454f90, backgroundColor: 0xfffcfcfc },
  design: {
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
  },
});
