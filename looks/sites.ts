/*
 * Builds two versions of the app in a temporary folder and serves each, so that they can be
 * compared.
 */
import { execFile } from 'node:child_process';
import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { serve } from '../e2e/server.ts';
import { startPanel } from '../panel/server.ts';
import { readSettings } from '../scripts/settings.ts';

const run = promisify(execFile);

/** Serves the app as it was at the commit and as it is now, with one sample panel for both. */
export async function startSites(commit: string): Promise<string[]> {
  const work = mkdtempSync(join(tmpdir(), 'looks-build-'));
  process.on('exit', () => rmSync(work, { recursive: true, force: true, maxRetries: 9 }));
  // By default a signal ends the process without the "exit" event, and the folder would remain.
  for (const signal of ['SIGINT', 'SIGTERM']) process.once(signal, () => process.exit(1));

  const earlier = join(work, 'earlier');
  mkdirSync(earlier);
  await run('git', [`--work-tree=${earlier}`, 'restore', `--source=${commit}`, ':/']);
  await run('npm', ['ci', '--prefer-offline'], { cwd: earlier });

  const panel = await startPanel({ port: 0, log: () => {} });
  // Vite writes this address into the bundles, so the panel must run before the builds start.
  const env = { ...process.env, ...readSettings('development'), VITE_PANEL_URL: panel.url };
  const urls = [earlier, '.'].map(async (cwd, index) => {
    // Separate folders, 0 and 1, let both builds run at once.
    const outDir = join(work, String(index));
    await run('npx', ['vite', 'build', '--outDir', outDir], { cwd, env });
    return (await serve(outDir)).resolvedUrls?.local[0] ?? '';
  });
  // Keeps the order: the earlier app first, then the current one.
  return Promise.all(urls);
}
