import { App } from '@capacitor/app';
import { pageStack } from '../router/kivRouter';

/** The back button closes the top page, or minimises the app on the first page. */
export function listenToPhone(onLink: (link: string) => void): void {
  // Otherwise the system may evict the user's stored data when space runs low.
  void navigator.storage.persist();
  void App.addListener('backButton', () => {
    if (pageStack.canPop) pageStack.pop();
    else void App.minimizeApp();
  });
  // The link that launched the app is also delivered to this listener.
  void App.addListener('appUrlOpen', ({ url }) => onLink(url));
}
