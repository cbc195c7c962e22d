/*
 * Checks the slideshow's paging, autoplay, refresh and caption layout by rendering it in a browser
 * and swiping with simulated touches. The visible slide is determined by what lies at the middle
 * of the screen, or by the `data-current` mark. The autoplay test replaces the timeout functions,
 * so time passes there only when the test advances it.
 */
import { Activity } from 'react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { drag, swipe, touch } from '../testing/finger';
import { show } from '../testing/stage';
import { KivSlideshow } from './KivSlideshow';

/**
 * An empty data URL is no valid picture, so it fails without a network request, and the error
 * event lets the remaining slides load.
 */
const slides = ['یک', 'دو', 'سه'].map((title) => ({ image: 'data:,', title }));
const right = { x: 320, y: 100 };
const left = { x: 80, y: 100 };

/** The title of the slide that fills the screen. */
function inSight(): string | null | undefined {
  // While the page is hidden there is no slide at this point, and the result is undefined.
  const middle = document.elementFromPoint(innerWidth / 2, 100);
  return middle?.closest('button')?.textContent;
}

test('slides page from right to left and keep their position while the page is covered', async () => {
  const onTap = vi.fn();
  const slideshow = <KivSlideshow slides={slides} height={200} onTap={onTap} />;
  show(<Activity mode="visible">{slideshow}</Activity>);
  await expect.element(page.getByText('سه')).toBeInTheDocument();
  expect(inSight()).toBe('یک');
  // The next slide lies to the left, so a finger moving right brings it in.
  await swipe(left, right);
  await expect.poll(inSight).toBe('دو');
  show(<Activity mode="hidden">{slideshow}</Activity>);
  await expect.poll(inSight).toBeUndefined();
  show(<Activity mode="visible">{slideshow}</Activity>);
  await expect.poll(inSight).toBe('دو');
  // The swipe began and ended on slides but must not count as a tap.
  expect(onTap).not.toHaveBeenCalled();
  await page.getByRole('button', { name: 'دو' }).click();
  expect(onTap).toHaveBeenCalledWith(1);
});

test('slides advance automatically, except while touched', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  show(<KivSlideshow slides={slides} height={200} />);
  // Autoplay starts only after the deferred slides have been rendered.
  await expect.element(page.getByText('سه')).toBeInTheDocument();
  expect(inSight()).toBe('یک');
  vi.advanceTimersByTime(4000);
  await expect.poll(inSight).toBe('دو');
  // Equal start and end points hold a finger still on the slide. The 20 seconds that follow would
  // otherwise be enough for five advances of 4 seconds.
  await drag(right, right);
  vi.advanceTimersByTime(20_000);
  await touch('touchEnd');
  vi.advanceTimersByTime(4000);
  await expect.poll(inSight).toBe('سه');
});

test('a refresh that leaves a single slide makes it the current one', async () => {
  const current = () => document.querySelector('[data-current]')?.textContent;
  show(<KivSlideshow slides={slides} height={200} />);
  await expect.element(page.getByText('سه')).toBeInTheDocument();
  await swipe(left, right);
  await expect.poll(current).toBe('دو');
  // Only "سه" remains, at index 0, so the previous index 1 no longer exists.
  show(<KivSlideshow slides={slides.slice(2)} height={200} />);
  await expect.poll(current).toBe('سه');
});

test('slides that are too low for a caption grow together', async () => {
  show(
    <KivSlideshow slides={[{ image: 'data:,' }, { image: 'data:,', title: 'یک' }]} height={50} />,
  );
  await expect.element(page.getByText('یک')).toBeInTheDocument();
  const [plain, captioned] = [...document.querySelectorAll('button')].map(
    (one) => one.offsetHeight,
  );
  expect(captioned).toBeGreaterThan(100);
  // The slide without a caption must match the captioned one, although 50 pixels were requested
  // for both.
  expect(plain).toBe(captioned);
});
