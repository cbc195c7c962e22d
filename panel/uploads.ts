/*
 * Reads a form from the request's body and accepts it only if it holds a single file in the
 * expected field. The bytes go into a map that the caller owns, and the reply links to the new
 * entry.
 */
import { type Endpoint, expectPost } from './endpoint.ts';
import { Refusal } from './refusal.ts';

const knownExtension = /\.(png|jpe?g|webp|pdf|zip|docx|txt)$/i;

/** Takes one file as a form and keeps it under /media/ for as long as the panel runs. */
export const uploads =
  (files: Map<string, Buffer>): Endpoint =>
  async (call) => {
    expectPost(call, /^multipart\/form-data; ?boundary=/);
    const headers = { 'Content-Type': call.headers['content-type'] ?? '' };
    const form = await new Response(call.body, { headers }).formData();
    const [[name, file] = [], ...others] = [...form];
    if (name !== 'upload' || !(file instanceof File) || others.length > 0)
      throw new Refusal(400, 'form: exactly one file named "upload" expected');
    if (file.type !== 'application/octet-stream')
      throw new Refusal(400, `file type: "application/octet-stream" expected, got "${file.type}"`);
    // The number follows from the map's size, so names stay unique as long as no entry is removed.
    // With two files stored, "Photo.JPG" becomes "upload-3.JPG"; an extension that isn't listed is
    // dropped.
    const stored = `upload-${files.size + 1}${knownExtension.exec(file.name)?.[0] ?? ''}`;
    files.set(stored, Buffer.from(await file.arrayBuffer()));
    return { link: `/media/${stored}`, msg: '' };
  };
