import { Capacitor } from '@capacitor/core';
import {
  type ActionHandler,
  MediaSession,
  type MediaSessionAction,
} from '@capgo/capacitor-media-session';
import { fetchFile } from '@/core/device/fetchFile';
import { toDataUrl } from '@/core/device/toDataUrl';
import { settings } from '@/settings';
import type { MediaPlayer, PlayStatus, Track } from './mediaPlayer';

const states: Record<PlayStatus, 'none' | 'paused' | 'playing'> = {
  idle: 'none',
  failed: 'none',
  paused: 'paused',
  ended: 'paused',
  loading: 'playing',
  playing: 'playing',
};

/** The phone keeps the last picture until it is given another, if only an empty one. */
const noPicture = 'data:image/png;base64,';

let leave = () => {};
let shown: Track | undefined;

/** Shows a player on the phone's lock screen and among its messages, with buttons that drive it. */
export function present(player: MediaPlayer): void {
  leave();
  tell(showTrack(player.track));
  for (const [action, handler] of Object.entries(handlersOf(player))) {
    tell(MediaSession.setActionHandler({ action: action as MediaSessionAction }, handler));
  }
  const update = () => showState(player);
  leave = player.status.subscribe(update);
  update();
}

async function showTrack(track: Track): Promise<void> {
  shown = track;
  const { title, artist = '', cover } = track;
  const show = (src: string) =>
    MediaSession.setMetadata({ title: title || settings.appName, artist, artwork: [{ src }] });
  if (!cover || !Capacitor.isNativePlatform()) return show(cover || noPicture);
  // Given an address, the phone would fetch it itself, and hold up all calls to the panel meanwhile.
  await show(noPicture);
  const picture = await toDataUrl(await (await fetchFile(cover)).blob());
  if (shown === track) await show(picture);
}

function handlersOf(
  player: MediaPlayer,
): Partial<Record<MediaSessionAction, ActionHandler | null>> {
  return {
    play: player.play,
    pause: player.pause,
    stop: player.release,
    seekto: ({ seekTime }) => player.seekTo(seekTime ?? 0),
    previoustrack: player.skip?.previous ?? null,
    nexttrack: player.skip?.next ?? null,
  };
}

function showState({ status, time }: MediaPlayer): void {
  tell(MediaSession.setPlaybackState({ playbackState: states[status.value] }));
  const { position, duration } = time.value;
  if (duration > 0) {
    tell(MediaSession.setPositionState({ duration, position: Math.min(position, duration) }));
  }
}

/** The sound plays just as well where the system shows no players. */
function tell(told: Promise<void>): void {
  told.catch(() => {});
}
