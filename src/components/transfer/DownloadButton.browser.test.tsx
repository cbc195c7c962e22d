/*
 * Drives both download controls in a real browser, from the tap to the snack bar or the opened
 * file. The "end" parameter in each URL selects how the transfer goes: it stalls halfway, fails or
 * completes. Opening is observed through a spy on window.open, so no real window appears.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { downloadOf } from '@/core/device/downloader';
import { show } from '../testing/stage';
import { AttachmentButton } from './AttachmentButton';
import { DownloadButton } from './DownloadButton';

/**
 * The id contains the ending too, so the tests in this file don't share a download.
 */
const button = (end: string) => {
  const url = `/transfers/download/song.mp3?end=${end}`;
  show(<DownloadButton download={downloadOf({ url, id: `button-${end}` })} />);
};

test('the button starts a download, shows its progress and stops it', async () => {
  button('stall');
  await page.getByRole('button', { name: 'دانلود' }).click();
  // The stalled transfer stays at half, which leaves time to check the ring and press stop.
  await expect.element(page.getByRole('progressbar')).toHaveAttribute('aria-valuenow', '50');
  await page.getByRole('button', { name: 'توقف دانلود' }).click();
  await expect.element(page.getByRole('button', { name: 'دانلود' })).toBeVisible();
});

test('a failure is reported and the same button retries', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  button('missing');
  await page.getByRole('button', { name: 'دانلود' }).click();
  await expect.element(page.getByRole('alert')).toHaveTextContent('خطا در دانلود فایل!');
  await expect.element(page.getByRole('button', { name: 'دوباره دانلود کن' })).toBeEnabled();
});

describe('a downloaded file', () => {
  // This spy is created once for the whole group, so its calls would add up without the reset
  // before each test.
  const open = vi.spyOn(window, 'open');
  const opened = () => expect.poll(() => open).toHaveBeenCalledOnce();

  beforeEach(() => {
    // A scripted click on a link does nothing here, so it can't navigate away from the test page.
    vi.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(() => {});
    // The reset also drops the return value. A window means success, as window.open returns null
    // when it is blocked.
    open.mockReset().mockReturnValue(window);
  });

  test('can be opened from the snack bar', async () => {
    button('complete');
    await page.getByRole('button', { name: 'دانلود' }).click();
    await page.getByRole('button', { name: 'باز کردن' }).click();
    await opened();
  });

  test('opens automatically if it is an attachment, and reopens without another download', async () => {
    const url = '/transfers/download/a.pdf?end=complete';
    const download = downloadOf({ url, id: 'attachment' });
    const started = vi.spyOn(download, 'startDownload');
    show(<AttachmentButton download={download} />);
    await page.getByRole('button', { name: 'دانلود ضمیمه' }).click();
    await opened();
    // The label is back only when the download no longer runs, so this tap takes the path that is
    // already known.
    await page.getByRole('button', { name: 'دانلود ضمیمه' }).click();
    await expect.poll(() => open).toHaveBeenCalledTimes(2);
    expect(started).toHaveBeenCalledOnce();
  });
});
