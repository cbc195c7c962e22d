import { prerender } from 'react-dom/static';
import { panelUrl } from '@/core/api/panelUrl';
import { pageStack } from '@/core/router/kivRouter';
import { OnlineRoutes } from '@/core/router/onlineRoutes';
import { App } from './App';
import { homeMenu } from './catalogue/homeMenu';
import { settings } from './settings';
import { templates } from './templates';

const { homePage } = settings;

/**
 * The home page as HTML, which the build writes into index.html: it is in view before the scripts
 * have come.
 */
export async function drawFirstScreen(): Promise<string> {
  const view = new OnlineRoutes(templates).page(homePage);
  const entry = { key: 'home', view, overlay: false, settle: () => {} };
  pageStack.subject.add({ entries: [entry], move: 'none' });
  const { prelude } = await prerender(<App />);
  const page = await new Response(prelude).text();
  const opening = `if (!(${showsHome})) document.getElementById('app').replaceChildren()`;
  // React asks for the pictures in advance; here they follow at once.
  return `<div id="app">${page.replace(/^(<link[^>]*>)*/, '')}</div><script>${opening}</script>`;
}

/** Another page than the home page begins with an empty screen. */
const showsHome = `localStorage.getItem('intro_slider') && !history.state?.depth
  && ['', '#/${homePage}'].includes(location.hash)`;

/** Asks for the home page's slides. A small file of its own, since the address has the token. */
export const earlyRequest = `if (${showsHome}) {
  const url = '${panelUrl({ type: 'Menu', id: homeMenu.id }, 'onlineSlideshow')}';
  const headers = { 'Content-Type': 'application/json' };
  const reply = fetch(url, { method: 'POST', body: 'null', headers });
  window.earlyReply = { url, reply };
  const readSlides = async () => (await reply).clone().json();
  readSlides().then(({ data: [slide] }) => { new Image().src = slide.image }).catch(() => {});
}`;
