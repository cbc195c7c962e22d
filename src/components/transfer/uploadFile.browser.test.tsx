/*
 * Follows an upload through its dialogs, from the waiting text to the link or to the user's
 * refusal to go on. The dialogs appear in the page stack's view, so the stack is started once and
 * its view is shown before each test. The URLs state the reply that the upload is to get.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { PageStackView } from '@/core/navigation/PageStackView';
import { pageStack } from '@/core/router/kivRouter';
import { plainDesign as design, show } from '../testing/stage';
import { uploadFile } from './uploadFile';

const file = new File(['x'], 'a.txt');
const dialog = page.getByRole('dialog');

pageStack.start('');

beforeEach(() => {
  show(<PageStackView stack={pageStack} waiting={null} failed={() => null} />);
});

test('a dialog is shown during the upload, which resolves with the link', async () => {
  // Hold the request, or the upload could finish before the dialog is checked.
  const send = vi.spyOn(XMLHttpRequest.prototype, 'send').mockImplementationOnce(() => {});
  const link = uploadFile(design, '/transfers/upload?reply={"link":"http://panel/a.txt"}', file);
  await expect.element(dialog).toHaveTextContent('لطفا منتظر بمانید...');
  // Only the first send was stubbed, so this one really sends the held request with its original
  // body.
  (send.mock.contexts[0] as XMLHttpRequest).send(send.mock.calls[0]?.[0]);
  expect(await link).toBe('http://panel/a.txt');
  await expect.element(dialog).not.toBeInTheDocument();
});

test('a refused upload can be retried or abandoned', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const link = uploadFile(design, '/transfers/upload?status=500', file);
  // The retry goes to the same URL and fails as well, which brings the error dialog back.
  await page.getByRole('button', { name: 'تلاش دوباره' }).click();
  await expect.element(dialog).toHaveTextContent('خطا!');
  await page.getByRole('button', { name: 'بستن' }).click();
  // Closing the dialog resolves the promise instead of rejecting it.
  expect(await link).toBeUndefined();
});
