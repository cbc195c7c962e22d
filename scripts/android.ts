/**
 * `npm run android`: builds the app, generates the Android project and assembles a package to try.
 * `-- release` assembles signed packages for the stores instead, and `-- project` none.
 */
import { execFileSync } from 'node:child_process';
import { cpSync, existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { homedir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { build } from 'vite';
import { version } from '../package.json';
import { readSettings } from './settings.ts';

const root = fileURLToPath(new URL('..', import.meta.url));
const project = join(root, 'android');
const outputs = join(project, 'app/build/outputs');
const windows = process.platform === 'win32';

/** What Gradle can assemble: its tasks, and the file that each one writes. */
const packages: Record<string, Record<string, string>> = {
  project: {},
  debug: { assembleDebug: 'apk/debug/app-debug.apk' },
  release: {
    assembleRelease: 'apk/release/app-release.apk',
    bundleRelease: 'bundle/release/app-release.aab',
  },
};

function run(command: string, args: string[], cwd = root, env = process.env): void {
  execFileSync(command, args, { cwd, env, stdio: 'inherit', shell: windows });
}

/** Stores accept an update only if its version code is higher than the last one's. */
function setVersion(): void {
  const file = join(project, 'app/build.gradle');
  const code = version.split('.').reduce((sum, part) => sum * 1000 + Number(part), 0);
  const versioned = readFileSync(file, 'utf8')
    .replace(/versionCode .*/, `versionCode ${code}`)
    .replace(/versionName .*/, `versionName "${version}"`);
  writeFileSync(file, versioned);
}

function warnOfLocalPanel(): void {
  const panel = new URL(readSettings('production').VITE_PANEL_URL ?? '');
  if (panel.hostname !== 'localhost') return;
  console.log(`
This build loads its content from ${panel.origin}, which on a phone is the phone itself. Set your
panel in .env.local; or, to try the sample panel over USB, run \`npm start\` and
\`adb reverse tcp:${panel.port} tcp:${panel.port}\`.`);
}

function findSdk(): string | undefined {
  const { ANDROID_HOME, ANDROID_SDK_ROOT, LOCALAPPDATA = '' } = process.env;
  const usual = [
    join(homedir(), 'Android/Sdk'),
    join(homedir(), 'Library/Android/sdk'),
    join(LOCALAPPDATA, 'Android/Sdk'),
  ];
  return [ANDROID_HOME, ANDROID_SDK_ROOT, ...usual].find(
    (path) => path && existsSync(join(path, 'platforms')),
  );
}

/** Returns what went wrong, if anything. */
function assemble(files: Record<string, string>): string | undefined {
  const sdk = findSdk();
  if (!sdk)
    return `The Android project is ready in android/, but there is no Android SDK to build the package with.
Install Android Studio, or its command line tools with "platforms;android-35" and a JDK 21, set
ANDROID_HOME to the SDK's folder, and run this again.`;
  rmSync(outputs, { recursive: true, force: true });
  const gradle = join(project, windows ? 'gradlew.bat' : 'gradlew');
  run(gradle, Object.keys(files), project, { ...process.env, ANDROID_HOME: sdk });
  const paths = Object.values(files).map((file) => join(outputs, file));
  // Without a key, Gradle writes an unsigned package under another name and reports success.
  if (!paths.every((path) => existsSync(path)))
    return 'The package is unsigned: set the key as the README describes.';
  console.log(`\n${paths.join('\n')}`);
}

const files = packages[process.argv[2] ?? 'debug'];
if (!files) throw new Error(`Expected one of: ${Object.keys(packages).join(', ')}`);
await build({ root });
run('npx', ['cap', existsSync(project) ? 'sync' : 'add', 'android']);
cpSync(join(root, 'native'), join(project, 'app/src/main'), { recursive: true });
setVersion();
warnOfLocalPanel();
const failure = Object.keys(files).length > 0 && assemble(files);
if (failure) {
  console.error(`\n${failure}`);
  process.exitCode = 1;
}
