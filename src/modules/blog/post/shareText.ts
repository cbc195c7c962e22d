/*
 * Builds the text for sharing a post from its title, its description without markup and the blog's
 * ending.
 */
import { plainText } from '@/core/text/plainText';
import { settings } from '@/settings';
import type { Blog } from '../record';
import type { BlogPostRes } from '../replies';

const { appName, storeUrl, secondStoreUrl } = settings;

/**
 * Each ending but the empty one starts with a line break, which leaves a blank line after the
 * description.
 */
const endings: Record<Blog['shareEnding'], string> = {
  appAndStore: `\nاپلیکیشن ${appName}\n${storeUrl}`,
  appAndSecondStore: `\nاپلیکیشن ${appName}\n${secondStoreUrl}`,
  store: `\n${storeUrl}`,
  none: '',
};

/** Returns the plain text that is shared for a post. */
export const shareText = (blog: Blog, { title, description }: BlogPostRes): string =>
  `${title}\n${plainText(description)}\n${endings[blog.shareEnding]}`;
