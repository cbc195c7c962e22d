/*
 * Builds the app and the static pages into one temporary folder, then serves that folder from
 * memory over local HTTP. The order in `startSite` matters: the panel's address has to be in the
 * environment before Vite builds it into the app, and both builds have to finish before `serve`
 * reads the files. The returned `stop` takes down the server, the panel and the folder.
 */
import { readdir, readFile, rm } from 'node:fs/promises';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { extname, join } from 'node:path';
import { brotliCompressSync } from 'node:zlib';
import { build } from 'vite';
import { startPanel } from '../panel/server.ts';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.svg': 'image/svg+xml',
};

/** Builds and serves the app and the static pages, with one sample panel for both. */
export async function startSite() {
  const panel = await startPanel({ port: 0, log: () => {} });
  process.env.VITE_PANEL_URL = panel.url;
  const outDir = join(tmpdir(), `bench-${process.pid}`);
  // This folder lies outside the project, where Vite empties it only when told to. The second
  // build must not empty it, or the app would be gone.
  await build({ logLevel: 'warn', build: { outDir, emptyOutDir: true } });
  await buildStaticPages(outDir);
  const server = await serve(outDir);
  const url = `http://localhost:${(server.address() as AddressInfo).port}`;
  const stop = async () => {
    server.close();
    await Promise.all([panel.stop(), rm(outDir, { recursive: true })]);
  };
  return { panelUrl: panel.url, app: `${url}/index.html`, static: `${url}/bench/static`, stop };
}

/** A build of their own, without the app's chunk groups, which would link them to its script. */
async function buildStaticPages(outDir: string): Promise<void> {
  const input = (await readdir('bench/static')).map((name) => `bench/static/${name}`);
  const rolldownOptions = { input, output: { codeSplitting: true } };
  await build({ logLevel: 'warn', build: { outDir, emptyOutDir: false, rolldownOptions } });
}

/** Serves text files precompressed with Brotli, as a production server would. */
async function serve(folder: string) {
  const names = await readdir(folder, { recursive: true });
  const files = new Map<string, Buffer>();
  // The listing includes directories; names without an extension are dropped, and plain
  // directories with them.
  for (const name of names.filter((name) => extname(name))) {
    const data = await readFile(join(folder, name));
    files.set(`/${name}`, extname(name) in types ? brotliCompressSync(data) : data);
  }
  const server = createServer(({ url = '' }, response) => {
    // Only the path is looked up, so `blog.html?posts=1000` gets the same file as `blog.html`.
    const { pathname } = new URL(url, 'http://localhost');
    const type = types[extname(pathname)];
    if (type) response.setHeader('Content-Encoding', 'br').setHeader('Content-Type', type);
    response.writeHead(files.has(pathname) ? 200 : 404).end(files.get(pathname));
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  return server;
}
