/*
 * Checks in a real browser that pictures keep to the space they are given, whether they load, fail
 * or have no address.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { KivRowCard } from '../card/KivRowCard';
import { show } from '../testing/stage';
import { KivImageNetwork } from './KivImage';

const pictureOf = (width: number, height: number) =>
  `data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"></svg>`;

test.each([
  ['a picture', pictureOf(9, 3), '1'],
  ['an address without a picture', '/missing.png', '0'],
  ['no address', '', undefined],
])('%s reserves its space', async (_, src, opacity) => {
  show(<KivImageNetwork src={src} alt="عکس" width={80} height={60} />);
  await expect.poll(() => document.querySelector('span')?.clientHeight).toBe(60);
  const image = page.getByAltText('عکس').query();
  // Opacity tells a shown picture from a failed one. Without an address there is no `img`, so both
  // sides are null.
  await expect.poll(() => image && getComputedStyle(image).opacity).toBe(opacity ?? null);
});

test('a tall picture does not stretch its card', async () => {
  show(
    <KivRowCard image={<KivImageNetwork src={pictureOf(60, 180)} alt="عکس" />} height={140}>
      متن
    </KivRowCard>,
  );
  await expect.element(page.getByAltText('عکس')).toHaveStyle({ opacity: '1' });
  const { height } = page.getByText('متن').element().getBoundingClientRect();
  // The card's 140 less 12 pixels at the top and bottom is 116, although the picture is 180 high.
  expect(height).toBe(140 - 2 * 12);
});
