/**
 * Generates the sample songs and video in panel/media. Needs ffmpeg. Run it with `npx tsx
 * panel/studio/clips.ts`.
 */
import { execFileSync } from 'node:child_process';
import { fileURLToPath } from 'node:url';
import { type Random, seededRandom } from '../content/random.ts';

/**
 * Resolved from this module's own place, so the script can be started from any folder.
 */
const media = fileURLToPath(new URL('../media/', import.meta.url));
const rate = 22_050;
const seconds = 24;
const beat = 0.25;
/** A pentatonic scale in semitones, which sounds good in any order. */
const scale = [0, 2, 4, 7, 9, 12, 14, 16];

/**
 * Mixes plucked notes into one buffer. The last note starts before second 22, which leaves it two
 * seconds to fade.
 */
function song(random: Random, key: number): Buffer {
  const sound = new Float32Array(seconds * rate);
  for (let at = 0; at < seconds - 2; at += beat) {
    // True every 2 seconds. The exact comparison works because multiples of 0.25 have no rounding
    // error in binary.
    const strong = at % (beat * 8) === 0;
    if (strong) pluck(sound, at, key / 2, 0.5);
    // Twelve semitones double the pitch: with a key of 220, step 12 gives 440. On a strong beat no
    // chance is drawn, so the order of these conditions affects the tune.
    if (strong || random.chance(0.6)) pluck(sound, at, key * 2 ** (random.pick(scale) / 12), 0.32);
  }
  // `tanh` keeps the sum of overlapping notes between -1 and 1, so samples stay within 30,000 and
  // fit 16 bits.
  return Buffer.from(Int16Array.from(sound, (value) => Math.tanh(value) * 30_000).buffer);
}

function pluck(sound: Float32Array, at: number, pitch: number, loudness: number): void {
  const start = Math.floor(at * rate);
  // `subarray` shares memory with `sound`, so writing to `part` adds the note to what is already
  // there.
  sound.subarray(start, start + 2 * rate).forEach((before, index, part) => {
    const time = index / rate;
    const wave = Math.sin(2 * Math.PI * pitch * time) + Math.sin(4 * Math.PI * pitch * time) / 4;
    // The volume rises over the first 5 ms, which avoids a click, then decays to about 0.25% after
    // two seconds.
    part[index] = before + wave * loudness * Math.min(1, time * 200) * Math.exp(-3 * time);
  });
}

/**
 * Arguments are split at spaces, so none may contain one. File names are relative to the media
 * folder, and a failing ffmpeg throws.
 */
const ffmpeg = (args: string, input?: Buffer): Buffer =>
  execFileSync('ffmpeg', ['-y', '-loglevel', 'error', ...args.split(' ')], { cwd: media, input });

const asWave = `-f s16le -ar ${rate} -ac 1 -i -`;
ffmpeg(`${asWave} -b:a 32k song-1.mp3`, song(seededRandom(4), 293.7));
ffmpeg(`${asWave} -b:a 32k song-2.mp3`, song(seededRandom(9), 220));

/** Four pictures, each zoomed into for six seconds. */
const shots = [7, 2, 6, 1];
/**
 * 144 frames at 24 a second last 6 seconds, so four pictures fill the 24 seconds of the song. The
 * zoom ends near 1.1.
 */
const zoom =
  'scale=1280:768,zoompan=z=1+on/1500:x=(iw-iw/zoom)/2:y=(ih-ih/zoom)/2:d=144:s=640x384:fps=24';
const inputs = shots.map((shot) => `-i wide-${shot}.webp`).join(' ');
/**
 * Input 0 is the song, so the first picture is input 1 and becomes `v0`.
 */
const filters = shots.map((_, index) => `[${index + 1}]${zoom}[v${index}]`).join(';');
const joined = `${shots.map((_, index) => `[v${index}]`).join('')}concat=n=${shots.length}[v]`;
// Reads song-2.mp3, so it has to run after the call that writes that file.
ffmpeg(
  `-i song-2.mp3 ${inputs} -filter_complex ${filters};${joined} -map [v] -map 0:a -t ${seconds} -c:v libvpx-vp9 -crf 44 -b:v 0 -g 48 -c:a libopus -b:a 24k -movflags +faststart clip.mp4`,
);
