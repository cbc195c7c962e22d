import { preferences } from '@/core/storage/preferences';
import { returnLink } from '@/features/payment/returnLink';
import { settings } from '@/settings';

/** Whether this start shows the home page that is prerendered in index.html. */
export const startsAtHome = (): boolean =>
  Boolean(preferences.get('intro_slider')) &&
  !history.state?.depth &&
  !returnLink() &&
  ['', `#/${settings.homePage}`].includes(location.hash);
