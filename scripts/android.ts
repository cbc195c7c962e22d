/** `npm run android`: builds the app, generates the Android project and assembles the APK. */
import { execFileSync } from 'node:child_process';
import { cpSync, existsSync } from 'node:fs';
import { homedir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { build } from 'vite';
import { readSettings } from './settings.ts';

const root = fileURLToPath(new URL('..', import.meta.url));
const project = join(root, 'android');
const windows = process.platform === 'win32';

function run(command: string, args: string[], cwd = root, env = process.env): void {
  execFileSync(command, args, { cwd, env, stdio: 'inherit', shell: windows });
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

await build({ root });
run('npx', ['cap', existsSync(project) ? 'sync' : 'add', 'android']);
cpSync(join(root, 'native'), join(project, 'app/src/main'), { recursive: true });

const panel = new URL(readSettings('production').VITE_PANEL_URL ?? '');
if (panel.hostname === 'localhost') {
  console.log(`
This build loads its content from ${panel.origin}, which on a phone is the phone itself. Set your
panel in .env.local; or, to try the sample panel over USB, run \`npm start\` and
\`adb reverse tcp:${panel.port} tcp:${panel.port}\`.`);
}

const sdk = findSdk();
if (sdk) {
  const gradle = join(project, windows ? 'gradlew.bat' : 'gradlew');
  run(gradle, ['assembleDebug'], project, { ...process.env, ANDROID_HOME: sdk });
  console.log('\nAPK: android/app/build/outputs/apk/debug/app-debug.apk');
} else {
  console.error(`
The Android project is ready in android/, but there is no Android SDK to build the package with.
Install Android Studio, or its command line tools with "platforms;android-35" and a JDK 21, set
ANDROID_HOME to the SDK's folder, and run this again.`);
  process.exitCode = 1;
}
