import type { ServerResponse } from 'node:http';
import type { Plugin } from 'vite';

/** Serves /transfers for the browser tests: downloads and uploads that can fail on demand. */
export const transfers = (): Plugin => ({
  name: 'transfers',
  configureServer({ middlewares }) {
    middlewares.use('/transfers/download', (request, response) => {
      const query = new URL(request.url ?? '', 'http://test').searchParams;
      void send(response, query.get('end') as End);
    });
    middlewares.use('/transfers/upload', async (request, response) => {
      const query = new URL(request.url ?? '', 'http://test').searchParams;
      const chunks: Buffer[] = [];
      for await (const chunk of request) chunks.push(chunk);
      response.statusCode = Number(query.get('status') ?? 200);
      response.end(query.get('reply') ?? JSON.stringify({ link: String(Buffer.concat(chunks)) }));
    });
  },
});

/**
 * "complete" sends 1 MB. "stall" and "break" send half of it, then hang or disconnect. "page" sends
 * HTML, "missing" a 404, "size" only the headers, and "silence" never responds.
 */
type End = 'complete' | 'stall' | 'break' | 'page' | 'missing' | 'size' | 'silence';

const half = Buffer.alloc(500_000, 'a');

async function send(response: ServerResponse, end: End): Promise<void> {
  if (end === 'silence') return;
  if (end === 'missing') return void response.writeHead(404).end('not here');
  if (end === 'page') return void response.setHeader('Content-Type', 'text/html').end('<p>Log in');
  response.writeHead(200, { 'Content-Type': 'audio/mpeg', 'Content-Length': 2 * half.length });
  if (end === 'size') return response.flushHeaders();
  // Two chunks in quick succession.
  response.write(half.subarray(0, 200_000));
  await new Promise((sent) => setTimeout(sent, 20));
  response.write(half.subarray(200_000));
  if (end === 'complete') response.end(half);
  if (end === 'break') setTimeout(() => response.destroy(), 50);
}
