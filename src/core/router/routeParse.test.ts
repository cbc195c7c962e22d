/*
 * Pins down which routes `parseRoute` accepts, how it splits them, and that escaped slashes
 * survive the round trip from `routeOf`.
 */
import { expect, test } from 'vitest';
import { parseRoute, routeOf, unescapeSlashes } from './routeParse';

test.each([
  ['none', 'none', []],
  ['back', 'back', []],
  ['module/xn_mgbb8f4t/post/123', 'module/xn_mgbb8f4t/post', ['123']],
  ['module/xn_mgbb8f4t/main/', 'module/xn_mgbb8f4t/main', ['']],
  ['web/https:||||a.ir||b', 'web', ['https:||||a.ir||b']],
  ['tel/*123#', 'tel', ['*123#']],
  ['tel/02188', 'tel', ['02188']],
  ['sms/12345/hello', 'sms', ['12345', 'hello']],
  ['mailto/a@b.ir', 'mailto', ['a@b.ir']],
  ['actionsheet/actionsheet_61f6', 'actionsheet/actionsheet_61f6', []],
])('parses %s', (route, command, args) => {
  expect(parseRoute(route)).toEqual({ command, args });
});

test.each([
  '',
  'none/x',
  'back/x',
  'Module/a/b',
  'module/a',
  '/module/a/b',
  'web/https://a.ir',
  'tel/12-34',
  'sms/abc/hello',
  'constructor',
])('rejects "%s"', (route) => {
  expect(parseRoute(route)).toBeUndefined();
});

// `routeOf` writes "AC||DC", so the split still yields two arguments.
test('a title with slashes reaches the page unchanged', () => {
  const parsed = parseRoute(`module/ost/${routeOf('category', '7', 'AC/DC زنده')}`);
  expect(parsed?.args.map(unescapeSlashes)).toEqual(['7', 'AC/DC زنده']);
});
