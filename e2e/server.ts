/** Builds the app once for all end-to-end tests and serves it with its own sample panel. */
import { rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build, preview } from 'vite';
import type { TestProject } from 'vitest/node';
import { startPanel } from '../panel/server.ts';

declare module 'vitest' {
  interface ProvidedContext {
    appUrl: string;
  }
}

export default async function setup(project: TestProject) {
  const panel = await startPanel({ port: 0, log: () => {} });
  process.env.VITE_PANEL_URL = panel.url;
  const outDir = join(tmpdir(), `app-${process.pid}`);
  // Build for production: the test runner's mode would select React's slow development build.
  const mode = process.env.NODE_ENV;
  process.env.NODE_ENV = 'production';
  await build({ logLevel: 'warn', build: { outDir, emptyOutDir: true } });
  process.env.NODE_ENV = mode;
  const app = await serve(outDir);
  project.provide('appUrl', app.resolvedUrls?.local[0] ?? '');
  return () => Promise.all([app.close(), panel.stop(), rm(outDir, { recursive: true })]);
}

/** Serves a built app on a free port. */
export const serve = (outDir: string) =>
  preview({ logLevel: 'warn', build: { outDir }, preview: { port: 0, host: 'localhost' } });
