/*
 * Uploads a text file to the test server and checks the form, the progress and the state in which
 * success or failure leaves the uploader.
 */
import { expect, test, vi } from 'vitest';
import { SingleFileUploaderController } from './uploader';

/**
 * Four letters of two bytes each, 50,000 times: 400,000 bytes, twice the number of characters.
 */
const file = new File(['سلام'.repeat(50_000)], 'نامه.txt', { type: 'text/plain' });

test('a file is sent as a form, with progress, and returns its link', async () => {
  const uploader = new SingleFileUploaderController('/transfers/upload', file);
  const sent: number[] = [];
  uploader.subject.subscribe(() => sent.push(uploader.subject.value.sentBytes));
  // The test server echoes the request body as the link.
  const form = await uploader.startUpload();
  expect(form).toContain('name="upload"; filename="نامه.txt"');
  expect(form).toContain('Content-Type: application/octet-stream');
  expect(form?.match(/سلام/g)).toHaveLength(50_000);
  // The form's own headers may be counted too, so the maximum can exceed the file's size.
  expect(Math.max(...sent)).toBeGreaterThanOrEqual(file.size);
  expect(uploader.subject.value.status).toBe('done');
});

// The query sets the server's reply. A message makes it a refusal even beside a link.
test.each([
  ['an error with a page', '?status=500&reply=<p>'],
  ['a refusal', '?reply={"link":"x","msg":"too large"}'],
  ['something unreadable', '?reply=[1]'],
  ['no link', '?reply={}'],
])('%s in reply to an upload is reported as a failure', async (_, query) => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const uploader = new SingleFileUploaderController(`/transfers/upload${query}`, file);
  // A failed upload resolves to undefined instead of rejecting; the reason is in `subject`.
  expect(await uploader.startUpload()).toBeUndefined();
  const { status, message } = uploader.subject.value;
  expect([status, message]).toEqual(['failed', expect.stringContaining('خطا')]);
});
