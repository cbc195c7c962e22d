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

/** Android keeps the previous artwork until it gets a new one, so send an empty image. */
const noPicture = 'data:image/png;base64,';

let unsubscribe = () => {};
let shown: Track | undefined;

/** Shows a player with its controls on the lock screen and in the notifications. */
export function showMediaSession(player: MediaPlayer): void {
  unsubscribe();
  ignoreFailure(showTrack(player.track));
  for (const [action, handler] of Object.entries(handlersOf(player))) {
    ignoreFailure(MediaSession.setActionHandler({ action: action as MediaSessionAction }, handler));
  }
  const update = () => showState(player);
  unsubscribe = player.status.subscribe(update);
  update();
}

async function showTrack(track: Track): Promise<void> {
  shown = track;
  const { cover } = track;
  const title = track.title || settings.appName;
  const artist = track.artist || settings.appName;
  // On old phones the notification reads "artist - album", even if one of them is missing.
  const show = (src: string) =>
    MediaSession.setMetadata({ title, artist, album: title, artwork: [{ src }] });
  if (!cover || !Capacitor.isNativePlatform()) return show(cover || noPicture);
  // Pass a data URL: the plugin would download a remote one itself, blocking all panel requests.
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
  ignoreFailure(MediaSession.setPlaybackState({ playbackState: states[status.value] }));
  const { position, duration } = time.value;
  if (duration > 0) {
    ignoreFailure(
      MediaSession.setPositionState({ duration, position: Math.min(position, duration) }),
    );
  }
}

/** Playback works without a media session, so its failures don't matter. */
function ignoreFailure(call: Promise<void>): void {
  call.catch(() => {});
}
