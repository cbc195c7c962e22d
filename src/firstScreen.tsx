import { prerender } from 'react-dom/static';
import { panelUrl } from '@/core/api/panelUrl';
import { pageStack } from '@/core/router/kivRouter';
import { OnlineRoutes } from '@/core/router/onlineRoutes';
import { App } from './App';
import { homeMenu } from './catalogue/homeMenu';
import { MainState } from './modules/menu/MenuSlideshow';
import { settings } from './settings';
import { templates } from './templates';

/** Renders the home page for the build, so that it is in view before the scripts have loaded. */
export async function renderFirstScreen(): Promise<string> {
  const view = new OnlineRoutes(templates).page(settings.homePage);
  const entry = { key: 'home', view, overlay: false, settle: () => {} };
  pageStack.subject.add({ entries: [entry], move: 'none' });
  return renderApp();
}

async function renderApp(): Promise<string> {
  const { prelude } = await prerender(<App />);
  const page = await new Response(prelude).text();
  // React's preload links are redundant: the pictures follow right behind them.
  return page.replace(/^(<link[^>]*>)*/, '');
}

/** Renders the home page's slideshow for boot/early.ts, with the names of the fields as texts. */
export async function renderSlide(): Promise<string> {
  const texts = { title: 'title', subtitle: 'subtitle', button_text: 'button_text' };
  const slide = { image: 'image', link: '', ...texts };
  // Two of them, because a single slide may be drawn differently.
  MainState(homeMenu).change({ resData: { data: [slide, slide] } });
  const [slideshow = ''] = /<section.*<\/section>/s.exec(await renderApp()) ?? [];
  return slideshow;
}

export const homeSlidesUrl = panelUrl({ type: 'Menu', id: homeMenu.id }, 'onlineSlideshow');
