/*
 * Checks which slideshow replies are accepted and which are requested again on a second visit,
 * with and without the anyStatus option.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { slideshowState } from './panelSlideshow';

afterEach(() => vi.unstubAllGlobals());

const slide = { image: 'a.webp' };

// A second request means that the first left no data. An empty list is data, also if only null
// entries were dropped from it, but a missing list isn't. Without anyStatus a false status fails
// the schema.
test.each([
  ['a menu', { status: false }, 'ready', 2],
  ['a menu', { status: false, data: [] }, 'ready', 1],
  ['a menu', { status: false, data: [null, slide] }, 'ready', 1],
  ['a blog', { status: false, data: [slide] }, 'error', 2],
  ['a blog', { status: true, data: [slide] }, 'ready', 1],
])('slides of %s: %j is "%s", after %i request(s) in two visits', async (...row) => {
  const [owner, reply, status, requests] = row;
  const fetch = vi.fn(async () => Response.json(reply));
  vi.stubGlobal('fetch', fetch);
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const slides = slideshowState({ type: 'Menu', id: '1' }, { anyStatus: owner === 'a menu' });
  await slides.getFirstWithLoading();
  await slides.getFirstWithLoading();
  expect(slides.subject.value.status).toBe(status);
  expect(fetch).toHaveBeenCalledTimes(requests);
});
