import { prerender } from 'react-dom/static';
import { panelUrl } from '@/core/api/panelUrl';
import { pageStack } from '@/core/router/kivRouter';
import { OnlineRoutes } from '@/core/router/onlineRoutes';
import { App } from './App';
import { homeMenu } from './catalogue/homeMenu';
import { settings } from './settings';
import { templates } from './templates';

/** Renders the home page for the build, so that it is in view before the scripts have loaded. */
export async function renderFirstScreen(): Promise<string> {
  const view = new OnlineRoutes(templates).page(settings.homePage);
  const entry = { key: 'home', view, overlay: false, settle: () => {} };
  pageStack.subject.add({ entries: [entry], move: 'none' });
  const { prelude } = await prerender(<App />);
  const page = await new Response(prelude).text();
  // React's preload links are redundant: the pictures follow right behind them.
  return page.replace(/^(<link[^>]*>)*/, '');
}

export const homeSlidesUrl = panelUrl({ type: 'Menu', id: homeMenu.id }, 'onlineSlideshow');
