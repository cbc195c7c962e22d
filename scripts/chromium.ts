/**
 * Locates the Chromium that tests and benchmarks use. Run as a command, it installs one if missing.
 */
import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { chromium } from 'playwright-core';

/**
 * Order of preference within one folder: the earlier name wins.
 */
const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

/**
 * Returns CHROMIUM_PATH as it is, without checking that the file exists. Otherwise the order of
 * the PATH folders decides before the order of the names, so a "chrome" in the first folder beats
 * a "chromium" in the second. Playwright's own build comes last.
 */
export function findChromium(): string | undefined {
  const configured = process.env.CHROMIUM_PATH;
  if (configured) return configured;
  const folders = (process.env.PATH ?? '').split(delimiter);
  const found = folders.flatMap((folder) => names.map((name) => join(folder, name)));
  return [...found, chromium.executablePath()].find((path) => path && existsSync(path));
}

/** Tries the system's packages first (as root only), then Playwright's own build. */
function install(): void {
  const asRoot = process.getuid?.() === 0;
  // Where apt-get doesn't exist, spawnSync doesn't throw but returns a null status, so
  // Playwright's build is used.
  if (asRoot && spawnSync('apt-get', ['--version']).status === 0) {
    spawnSync('apt-get', ['update'], { stdio: 'ignore' });
    spawnSync('apt-get', ['install', '-y', 'chromium'], { stdio: 'inherit' });
    // The exit codes of apt-get aren't read: only a browser that can be found ends the
    // installation here.
    if (findChromium()) return;
  }
  const cli = fileURLToPath(new URL('../node_modules/playwright-core/cli.js', import.meta.url));
  spawnSync(process.execPath, [cli, 'install', 'chromium'], { stdio: 'inherit' });
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  if (!findChromium()) install();
  const path = findChromium();
  if (!path) {
    console.error('The tests need Chromium: install it, or set CHROMIUM_PATH.');
    process.exit(1);
  }
  console.log(execFileSync(path, ['--version'], { encoding: 'utf8' }).trim());
}
