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

type Change = [from: string | RegExp, to: string];

/** Edits a file of the generated project. Throws if a text to replace is missing. */
function edit(file: string, changes: Change[]): void {
  const path = join(project, file);
  let text = readFileSync(path, 'utf8');
  for (const [from, to] of changes) {
    if (text.split(from).length === 1)
      throw new Error(`scripts/android.ts must change a line that android/${file} no longer has.
If a new version makes the change unnecessary, remove it from the script. The line was:
${from}`);
    text = text.replace(from, to);
  }
  writeFileSync(path, text);
}

/** Stores accept an update only if its version code is higher than the last one's. */
function setVersion(): void {
  const code = version.split('.').reduce((sum, part) => sum * 1000 + Number(part), 0);
  edit('app/build.gradle', [
    [/versionCode .*/, `versionCode ${code}`],
    [/versionName .*/, `versionName "${version}"`],
  ]);
}

const buttonOf = (action: string) => `this,\n                    PlaybackStateCompat.${action}\n`;

const showState = `updateServiceMetadata();
            updateServicePlaybackState();
            updateServicePositionState();`;

/** The known faults of the media session plugin, by file. */
const mediaSessionFixes: Record<string, Change[]> = {
  'java/com/capgo/mediasession/MediaSessionPlugin.java': [
    // The page's calls run on a thread of their own. If they found the service while the main thread
    // is still setting it up, it would show no buttons. Playback may also have ended by then.
    ['service = localBinder.getService();', 'MediaSessionService $&'],
    [
      showState,
      `execute(() -> {
                MediaSessionPlugin.this.service = service;
                $&
                service.updatePossibleActions();
                if (startServiceOnlyDuringPlayback && !isPlaybackActive()) stopMediaService();
            });`,
    ],
  ],
  'java/com/capgo/mediasession/MediaSessionService.java': [
    // Up to Android 12, a notification's button does nothing unless it names exactly one action.
    [buttonOf('ACTION_PLAY_PAUSE | PlaybackStateCompat.ACTION_PLAY'), buttonOf('ACTION_PLAY')],
    [buttonOf('ACTION_PLAY_PAUSE | PlaybackStateCompat.ACTION_PAUSE'), buttonOf('ACTION_PAUSE')],
    // After the app has ended, a headset's button would start the service, which then crashes.
    ['mediaSession.setActive(true);', 'mediaSession.setMediaButtonReceiver(null);\n        $&'],
    // Android allows an app 100 open sessions.
    ['stopForeground(true);', 'if (mediaSession != null) mediaSession.release();\n        $&'],
    // Without an id, this would also cancel the next track's start, for which Android ends the app.
    ['stopSelf();', 'stopSelf(lastStartId);'],
    // If playback begins again before the service has ended, Android calls this method a second time
    // only if the first call has returned true.
    ['return super.onUnbind(intent);', 'return true;'],
    ['public void destroy()', 'private int lastStartId;\n\n    $&'],
    ['if (mediaSession != null) {\n            MediaButton', 'lastStartId = startId;\n        $&'],
  ],
  // Only the app itself and the system use them.
  'AndroidManifest.xml': [[/android:exported="true"/g, 'android:exported="false"']],
};

/** Builds the media session plugin from a copy in the project, with its known faults fixed. */
function fixMediaSession(): void {
  const plugin = '@capgo/capacitor-media-session/android';
  cpSync(join(root, 'node_modules', plugin), join(project, 'media-session'), { recursive: true });
  edit('capacitor.settings.gradle', [[`../node_modules/${plugin}`, 'media-session']]);
  for (const [file, changes] of Object.entries(mediaSessionFixes))
    edit(`media-session/src/main/${file}`, changes);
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
fixMediaSession();
warnOfLocalPanel();
const failure = Object.keys(files).length > 0 && assemble(files);
if (failure) {
  console.error(`\n${failure}`);
  process.exitCode = 1;
}
