import { expect, test } from 'vitest';
import { settings } from '@/settings';
import { type BlogRecord, blogOf } from '../record';
import type { BlogPost } from '../replies';
import { shareText } from './shareText';

const blog = (record: Partial<BlogRecord> = {}) =>
  blogOf({ directory: 'ost', id: '1' }, { title: 'OST', ...record });

test.each([
  ['<p>متن &amp; <b>آهنگ</b></p>', 'متن & آهنگ'],
  ['<p>یک</p>\n<p><img></p>\n<p>دو<br>سه</p>', 'یک\nدو\nسه'],
  ['&lt;p&gt;یک&lt;/p&gt;', 'یک'],
  ['یک\\n دو', 'یک دو'],
])('%s is shared as plain text', (description, text) => {
  const post = { title: 'عنوان', description } as BlogPost;
  expect(shareText(blog({ shareEnding: 'none' }), post)).toBe(`عنوان\n${text}\n`);
});

test('a shared post ends with the app and its store, as far as the blog names them', () => {
  const post = { title: 'عنوان', description: 'متن' } as BlogPost;
  expect(shareText(blog(), post)).toBe(`عنوان\nمتن\n\nاپلیکیشن نارویل\n${settings.storeUrl}`);
  expect(shareText(blog({ shareEnding: 'store' }), post)).toBe(
    `عنوان\nمتن\n\n${settings.storeUrl}`,
  );
});
