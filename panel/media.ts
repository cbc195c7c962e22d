/*
 * Loads a whole file into memory, then sends all of it or the one slice that was asked for. An
 * upload wins over a file of the same name in the media folder. Refusals are thrown before any
 * header is written, so the caller can still choose the status.
 */
import { readFile } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname } from 'node:path';
import { Refusal } from './refusal.ts';

const types: Record<string, string> = {
  '.webp': 'image/webp',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.jpeg': 'image/jpeg',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
  '.pdf': 'application/pdf',
  '.txt': 'text/plain; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
};

/** Serves an uploaded file or one from the media folder. Supports range requests. */
export async function sendMedia(
  { url = '', headers }: IncomingMessage,
  response: ServerResponse,
  uploaded: Map<string, Buffer>,
): Promise<void> {
  // The name is a single path segment without slashes, and a query after it is ignored.
  const name = /^\/media\/([\w.-]+)(\?|$)/.exec(url)?.[1] ?? '';
  const data = uploaded.get(name) ?? (await readMedia(name));
  // Other forms, such as "bytes=-500" or several ranges, don't match and get the full file with
  // status 200.
  const [, first, last] = /^bytes=(\d+)-(\d*)$/.exec(headers.range ?? '') ?? [];
  const start = Number(first ?? 0);
  // Inclusive: for 1000 bytes, "bytes=200-" ends at 999 and sends 800.
  const end = Math.min(Number(last || data.length), data.length - 1);
  if (start > end) throw new Refusal(416, 'range: outside the file');
  response.writeHead(first ? 206 : 200, {
    'Content-Type': types[extname(name).toLowerCase()] ?? 'application/octet-stream',
    'Content-Length': end - start + 1,
    ...(first && { 'Content-Range': `bytes ${start}-${end}/${data.length}` }),
    'Accept-Ranges': 'bytes',
    'Cache-Control': 'public, max-age=604800',
  });
  response.end(data.subarray(start, end + 1));
}

function readMedia(name: string): Promise<Buffer> {
  return readFile(new URL(`media/${name}`, import.meta.url)).catch(() => {
    throw new Refusal(404, `no file "${name}"`);
  });
}
