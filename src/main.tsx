import { flushSync } from 'react-dom';
import { createRoot, hydrateRoot } from 'react-dom/client';
import '@/components/input/onScreenKeyboard';
import { showSnackBar } from '@/components/status/showSnackBar';
import { cssColor } from '@/core/design/designStyle';
import { startDevice } from '@/core/device/device';
import { onUnhandledLoadFailure, prefetchable, runPrefetchQueue } from '@/core/page/prefetch';
import { KivRouter, pageStack } from '@/core/router/kivRouter';
import { restoreSession } from '@/core/session/sessionCheck';
import { preferences, tabPreferences } from '@/core/storage/preferences';
import { returnLink } from '@/features/payment/returnLink';
import { AfterPayment, onIncomingLink, watchPayments } from '@/features/payment/watchPayments';
import { App } from './App';
import { groundOf } from './catalogue/grounds';
import { settings } from './settings';
import { openSheet, paymentHandlers, templates } from './templates';

const introduction = 'module/xn_wgbpzn29d/main';

void restoreSession();
void startDevice(onIncomingLink);
KivRouter.setup({ templates, openSheet });
pageStack.start(preferences.get('intro_slider') ? settings.homePage : introduction, (page) =>
  returnLink() ? <AfterPayment>{page}</AfterPayment> : page,
);
void watchPayments(paymentHandlers);

// Shows an error when a tap needs code that can't be loaded, such as the side menu while offline.
onUnhandledLoadFailure(() => showSnackBar('خطا! لطفا دوباره تلاش کنید.'));

// When the app starts on the home page, index.html has it prerendered (see firstScreen.tsx).
const screen = document.getElementById('app') as HTMLElement;
// Hydrates at once: a paid order from an earlier launch may open its page before a scheduled render.
if (screen.hasChildNodes()) flushSync(() => hydrateRoot(screen, <App />));
else createRoot(screen).render(<App />);

// A phone rarely has a mouse or a keyboard, so there this can wait.
const loadDesktopInput = prefetchable(() => import('@/components/input/desktopInput'));
if (matchMedia('(pointer: fine)').matches) void loadDesktopInput();

// For a reload, which shows this colour before any script has loaded (see boot/inline.ts).
addEventListener('pagehide', () => {
  const page = pageStack.entries.findLast(({ route }) => route);
  tabPreferences.set('last_ground', cssColor(groundOf(page?.route)));
});

// Delayed, so that prefetching doesn't compete with the first screen for network and CPU.
setTimeout(runPrefetchQueue, 1000);
