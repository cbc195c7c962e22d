/**
 * Runs inline in index.html, before the first paint: in the app's element, ahead of the prerendered
 * home page. It must not use the app token.
 */
import { tabPreferences } from '@/core/storage/preferences';
import { startsAtHome } from './startsAtHome';

// The first statement, so that the build inlines it and drops the settings that it doesn't use.
const isElsewhere = !startsAtHome();
const script = document.currentScript as HTMLScriptElement;
const app = script.parentElement as HTMLElement;
script.remove();
if (isElsewhere) {
  const blank = app.cloneNode() as HTMLElement;
  // After a reload, the page's colour stays until the start script has loaded.
  blank.style.backgroundColor = tabPreferences.get('last_ground') ?? '';
  // The parser goes on filling the replaced element, so the home page never appears.
  app.replaceWith(blank);
}

// The packed app also serves downloads and proxied replies from its own origin. This second policy
// narrows the first one's 'self' to the app's folder, whose address the build doesn't know.
const policy = document.createElement('meta');
policy.httpEquiv = 'Content-Security-Policy';
policy.content = `script-src ${new URL('assets/', location.href)}`;
document.head.append(policy);
