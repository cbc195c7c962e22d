import { App } from '@capacitor/app';
import { pageStack } from '../router/kivRouter';

/** The phone's back button is the back arrow, and leaves the app at its first page. */
export function listenToPhone(onLink: (link: string) => void): void {
  // Else a phone that runs out of room may clear what the user keeps in the app.
  void navigator.storage.persist();
  void App.addListener('backButton', () => {
    if (pageStack.canPop) pageStack.pop();
    else void App.minimizeApp();
  });
  // The link that started the app waits for this listener too.
  void App.addListener('appUrlOpen', ({ url }) => onLink(url));
}
