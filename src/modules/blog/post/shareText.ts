import { settings } from '@/settings';
import type { Blog } from '../record';
import type { BlogPost } from '../replies';

const { appName, storeUrl } = settings;

const endings: Record<Blog['shareEnding'], string> = {
  appAndStore: `\nاپلیکیشن ${appName}\n${storeUrl}`,
  store: `\n${storeUrl}`,
  none: '',
};

/** A post as people send it to each other. */
export const shareText = (blog: Blog, { title, description }: BlogPost): string =>
  `${title}\n${plainText(description)}\n${endings[blog.shareEnding]}`;

/** Read twice: some bodies hold their markup as text. */
function plainText(html: string): string {
  const lines = html.replace(/<br\b[^>]*>|<\/(p|div|li|h\d)>/gi, '$&\n');
  return textOf(textOf(lines)).replace('\\n', '').trim();
}

/** A document of its own runs no scripts and loads no pictures. */
const textOf = (html: string): string =>
  new DOMParser().parseFromString(html, 'text/html').body.textContent ?? '';
