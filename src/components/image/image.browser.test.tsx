import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { show } from '../testing/stage';
import { KivImageNetwork } from './KivImage';

const picture =
  'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" width="9" height="3"></svg>';

test.each([
  ['a picture', picture, '1'],
  ['an address without a picture', '/missing.png', '0'],
  ['no address', '', undefined],
])('%s keeps its place', async (_, src, opacity) => {
  show(<KivImageNetwork src={src} alt="عکس" width={80} height={60} />);
  await expect.poll(() => document.querySelector('span')?.clientHeight).toBe(60);
  const image = page.getByAltText('عکس').query();
  await expect.poll(() => image && getComputedStyle(image).opacity).toBe(opacity ?? null);
});
