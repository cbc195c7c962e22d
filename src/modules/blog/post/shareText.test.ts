/*
 * Checks the whole string that shareText returns: title, plain description and ending. Blogs come
 * from blogOf, so each test names just the setting it is about.
 */
import { expect, test, vi } from 'vitest';
import { type BlogRecord, blogOf } from '../record';
import type { BlogPostRes } from '../replies';
import { shareText } from './shareText';

// Vitest hoists this above the imports. It has to be in place first, because shareText.ts reads
// the settings once, while it loads.
vi.mock('@/settings', () => ({
  settings: { appName: 'نارویل', storeUrl: 'https://store/1', secondStoreUrl: 'https://store/2' },
}));

const blog = (record: Partial<BlogRecord> = {}) =>
  blogOf({ directory: 'ost', id: '1' }, { title: 'OST', ...record });

// Escaped markup is removed like real markup, and "\\n" here is a backslash and an n, not a line
// break.
test.each([
  ['<p>متن &amp; <b>آهنگ</b></p>', 'متن & آهنگ'],
  ['<p>یک</p>\n<p><img></p>\n<p>دو<br>سه</p>', 'یک\nدو\nسه'],
  ['&lt;p&gt;یک&lt;/p&gt;', 'یک'],
  ['یک\\n دو', 'یک دو'],
  ['<p>یک</p><style>p { color: red }</style><script>if (1 < 2) go()</script>دو', 'یک\nدو'],
  ['&lt;style&gt;p {}&lt;/style&gt;یک', 'یک'],
])('%s is shared as plain text', (description, text) => {
  const post = { title: 'عنوان', description } as BlogPostRes;
  expect(shareText(blog({ shareEnding: 'none' }), post)).toBe(`عنوان\n${text}\n`);
});

test.each([
  ['appAndStore', 'اپلیکیشن نارویل\nhttps://store/1'],
  ['appAndSecondStore', 'اپلیکیشن نارویل\nhttps://store/2'],
  ['store', 'https://store/1'],
] as const)('appends the ending "%s"', (shareEnding, ending) => {
  const post = { title: 'عنوان', description: 'متن' } as BlogPostRes;
  // The blank line comes from two breaks: one after the description and one that starts the
  // ending.
  expect(shareText(blog({ shareEnding }), post)).toBe(`عنوان\nمتن\n\n${ending}`);
});
