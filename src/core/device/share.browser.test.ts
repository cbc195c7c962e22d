/*
 * Tests sharing with a faked share sheet and clipboard, and follows the fallbacks: from text with
 * picture to text alone, and from the sheet to the clipboard.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { pageStack } from '../router/kivRouter';
import { browser } from './browser';
import { shareFile, shareOnlineFile } from './share';

/** Fakes the share sheet and the clipboard. Without `sheet`, there is no share sheet. */
function system(sheet?: (shared: ShareData) => Promise<void>) {
  const copied = vi.spyOn(navigator.clipboard, 'writeText').mockResolvedValue();
  const share = vi.fn(sheet);
  if (sheet) Object.assign(navigator, { share, canShare: () => true });
  return { share, copied };
}

// The fakes are own properties that hide the browser's versions, if it has them. Deleting them
// brings those back.
afterEach(() => {
  Reflect.deleteProperty(navigator, 'share');
  Reflect.deleteProperty(navigator, 'canShare');
});

test('a text is shared with its picture, else with the logo, else alone', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const { share } = system(async () => {});
  expect(await shareOnlineFile('/assets/icon/logo1.svg?v=1', 'متن')).toBe('shared');
  await shareFile('متن');
  await shareOnlineFile('/transfers/download/a.jpg?end=missing', 'متن');
  const names = share.mock.calls.map(([{ files }]) => files?.map(({ name }) => name));
  // The query is dropped from the first name. The last picture can't be loaded, so that call has
  // no files.
  expect(names).toEqual([['logo1.svg'], ['logo1.png'], undefined]);
});

test('a text is shared alone if the device has no space for its picture', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const share = vi.spyOn(browser, 'share').mockResolvedValue('shared');
  // Only the first attempt fails; the second, without a picture, gets the resolved value.
  share.mockRejectedValueOnce(new Error('ENOSPC'));
  expect(await shareFile('متن')).toBe('shared');
  expect(share.mock.calls.map(([{ picture }]) => picture?.name)).toEqual(['logo1.png', undefined]);
  share.mockRestore();
});

test('where there is no share sheet, or it fails, the text is copied', async () => {
  const { copied } = system();
  expect(await shareFile('متن')).toBe('copied');
  system(async () => {
    throw new DOMException('', 'NotAllowedError');
  });
  expect(await shareFile('متن دیگر')).toBe('copied');
  expect(copied).toHaveBeenLastCalledWith('متن دیگر');
});

test("the share sheet doesn't open once the user has left the page", async () => {
  const { share } = system(async () => {});
  pageStack.start('');
  // The visit begins inside this call, so sharing has to start before the next page opens.
  // Otherwise it would belong to the new page.
  const sharing = shareFile('متن');
  void pageStack.open('next', null);
  await sharing;
  expect(share).not.toHaveBeenCalled();
});

test('closing the share sheet is no failure', async () => {
  system(async () => {
    // Browsers report a dismissed sheet as an `AbortError`, unlike the `NotAllowedError` above,
    // which leads to copying.
    throw new DOMException('', 'AbortError');
  });
  expect(await shareFile('متن')).toBe('shared');
});
