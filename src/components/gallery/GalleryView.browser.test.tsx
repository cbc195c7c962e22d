/*
 * Drives the gallery in a real browser with touches, double clicks and wheel events, and judges
 * the result by the heading and by the photo's measured width. Both tests start the shared page
 * stack, mount its view and only then open the gallery as a page on it. They end by going back in
 * the history and awaiting the promise from `openGallery`, which must settle once the gallery is
 * closed.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { PageStackView } from '@/core/navigation/PageStackView';
import { pageStack } from '@/core/router/kivRouter';
import { swipe, touch } from '../testing/finger';
import { show } from '../testing/stage';
import { openGallery } from './openGallery';

const square =
  'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" width="400" height="400"/>';
/**
 * The fragment gives each photo an address of its own, though all three show the same square.
 */
const photos = ['یک', 'دو', 'سه'].map((title) => ({ image: `${square}#${title}`, title }));
const right = { x: 320, y: 400 };
const left = { x: 70, y: 400 };

/**
 * Measures the photo at the centre of the screen, zoom included. Without an image there it gives 0
 * instead of throwing, so a poll can simply try again.
 */
const width = () => {
  const middle = document.elementFromPoint(innerWidth / 2, innerHeight / 2);
  return middle?.closest('img')?.getBoundingClientRect().width ?? 0;
};

/** Pinches around the centre; `from` and `to` are each finger's distance from it. */
async function pinch(from: number, to: number): Promise<void> {
  const fingers = (apart: number) => [
    { x: 195 - apart, y: 400 },
    { x: 195 + apart, y: 400 },
  ];
  await touch('touchStart', ...fingers(from));
  for (let step = 1; step <= 10; step++) {
    // From 20 to 120, the distance grows by 10 per step: 30, 40 and so on up to 120, six times the
    // start.
    await touch('touchMove', ...fingers(from + ((to - from) * step) / 10));
    // Waits for a frame, so the page can handle and draw each move before the next one.
    await new Promise(requestAnimationFrame);
  }
  await touch('touchEnd');
}

test('photos page from right to left and zoom with a pinch', async () => {
  pageStack.start('');
  show(<PageStackView stack={pageStack} waiting={null} failed={() => null} />);
  const closed = openGallery(photos, 1);
  await expect.element(page.getByRole('heading', { name: 'دو' })).toBeVisible();
  // Waits until a photo of full width is in the middle, so the swipe doesn't start before the
  // gallery has settled.
  await expect.poll(width).toBe(innerWidth);
  // A finger moving to the right leads to the next photo, as the pages run from right to left.
  await swipe(left, right);
  await expect.element(page.getByRole('heading', { name: 'سه' })).toBeVisible();
  await expect.poll(width).toBe(innerWidth);
  await pinch(20, 120);
  await expect.poll(width).toBeGreaterThan(innerWidth * 1.5);
  await expect.element(page.getByRole('heading')).not.toBeInTheDocument();
  // While zoomed in, this drag must not turn the page. Otherwise the heading would name the second
  // photo after the next pinch, which zooms out again and brings the heading back.
  await swipe(right, left);
  await pinch(150, 10);
  await expect.element(page.getByRole('heading', { name: 'سه' })).toBeVisible();
  // Beside the photo, which is a square.
  await touch('touchStart', { x: 195, y: 700 });
  await touch('touchEnd');
  await expect.element(page.getByRole('heading')).not.toBeInTheDocument();
  history.back();
  await closed;
});

test('a double tap zooms until the photo fills the screen; other zooming ends at 200 times', async () => {
  pageStack.start('');
  show(<PageStackView stack={pageStack} waiting={null} failed={() => null} />);
  const closed = openGallery(photos);
  await expect.poll(width).toBe(innerWidth);
  const photo = page.getByRole('img', { name: 'یک' });
  await photo.dblClick();
  // The photo is a square.
  await expect.poll(width).toBeCloseTo(innerHeight, 0);
  await photo.dblClick();
  await expect.poll(width).toBe(innerWidth);
  for (let step = 0; step < 12; step++) {
    // Browsers report a trackpad pinch as a wheel event with `ctrlKey` set; a negative `deltaY`
    // zooms in.
    const wheel = { deltaY: -100, ctrlKey: true, bubbles: true, cancelable: true };
    photo.element().dispatchEvent(new WheelEvent('wheel', wheel));
    await new Promise(requestAnimationFrame);
  }
  // Twelve steps are enough to reach the limit, so the width ends at exactly 200 times that of the
  // screen, give or take half a pixel.
  await expect.poll(width).toBeCloseTo(200 * innerWidth, 0);
  history.back();
  await closed;
});
