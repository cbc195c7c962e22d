import { createReadStream } from 'node:fs';
import { stat } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname } from 'node:path';
import { fileURLToPath } from 'node:url';
import { Refusal } from './refusal.ts';

const types: Record<string, string> = {
  '.webp': 'image/webp',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
  '.html': 'text/html; charset=utf-8',
};

/** Sends a file of the media folder, or the range of it that a player asks for. */
export async function sendMedia(request: IncomingMessage, response: ServerResponse): Promise<void> {
  const name = /^\/media\/([\w-]+\.\w+)$/.exec(request.url ?? '')?.[1];
  const path = fileURLToPath(new URL(`media/${name}`, import.meta.url));
  const size = name && (await stat(path).catch(() => undefined))?.size;
  if (!size) throw new Refusal(404, 'no such file');
  const [, first, last] = /^bytes=(\d+)-(\d*)$/.exec(request.headers.range ?? '') ?? [];
  const start = Number(first ?? 0);
  const end = Math.min(Number(last || size - 1), size - 1);
  if (start > end) throw new Refusal(416, 'range: outside the file');
  response.writeHead(first ? 206 : 200, {
    'Content-Type': types[extname(path)] ?? 'application/octet-stream',
    'Content-Length': end - start + 1,
    ...(first && { 'Content-Range': `bytes ${start}-${end}/${size}` }),
    'Accept-Ranges': 'bytes',
    'Cache-Control': 'public, max-age=604800',
  });
  createReadStream(path, { start, end }).pipe(response);
}
