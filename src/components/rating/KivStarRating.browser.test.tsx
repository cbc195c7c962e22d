/*
 * Drives a star rating with touches at computed positions and reads the result from its range
 * input. A small stateful wrapper feeds each change back as the new rating.
 */
import { useState } from 'react';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { swipe, touch } from '../testing/finger';
import { show } from '../testing/stage';
import { KivStarRating } from './KivStarRating';

function Rating() {
  const [rating, setRating] = useState(0);
  return <KivStarRating rating={rating} onChanged={setRating} />;
}

test('taps and drags set the rating in half stars, counted from the right', async () => {
  show(<Rating />);
  const stars = page.getByRole('slider');
  await expect.element(stars).toHaveValue('0');
  const { left, top } = stars.element().getBoundingClientRect();
  // The last two taps hit the same spot: the first sets 1, the second clears it.
  for (const [star, rating] of [
    [2.5, '3'],
    [2.2, '2.5'],
    [4.9, '5'],
    [0.5, '1'],
    [0.5, '0'],
  ] as const) {
    // Stars are 28 pixels wide, so 2.2 stars from the right is `left + 78.4`.
    await touch('touchStart', { x: left + (5 - star) * 28, y: top + 22 });
    await touch('touchEnd');
    await expect.element(stars).toHaveValue(rating);
  }
  await swipe({ x: left + 112, y: top + 22 }, { x: left + 20, y: top + 22 });
  await expect.element(stars).toHaveValue('4.5');
});
