/** Runs inline in index.html, before the first paint. It must not use the app token. */
import { startsAtHome } from './startsAtHome';

if (!startsAtHome()) document.getElementById('app')?.replaceChildren();

// The packed app also serves downloads and proxied replies from its own origin. This second policy
// narrows the first one's 'self' to the app's folder, whose address the build doesn't know.
const policy = document.createElement('meta');
policy.httpEquiv = 'Content-Security-Policy';
policy.content = `script-src ${new URL('assets/', location.href)}`;
document.head.append(policy);
