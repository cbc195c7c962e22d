import { plainText } from '@/core/text/plainText';
import { settings } from '@/settings';
import type { Blog } from '../record';
import type { BlogPost } from '../replies';

const { appName, storeUrl, secondStoreUrl } = settings;

const endings: Record<Blog['shareEnding'], string> = {
  appAndStore: `\nاپلیکیشن ${appName}\n${storeUrl}`,
  appAndSecondStore: `\nاپلیکیشن ${appName}\n${secondStoreUrl}`,
  store: `\n${storeUrl}`,
  none: '',
};

/** A post as people send it to each other. */
export const shareText = (blog: Blog, { title, description }: BlogPost): string =>
  `${title}\n${plainText(description)}\n${endings[blog.shareEnding]}`;
