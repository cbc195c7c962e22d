import {
  type AudioMetadata,
  globalPlayListController as playList,
} from '@/components/players/playList';
import { useSubject } from '@/core/state/subject';

/** The play list's current track. Re-renders when the list changes, not as the time advances. */
export function useCurrentMusic(): AudioMetadata | undefined {
  const list = useSubject(playList.subject);
  return list?.musics[list.index];
}

export const noSoundText = 'این موزیک فایل صوتی ندارد.';

/** Tells the user why the current track isn't playing, if it has failed. */
export function usePlaybackError(): string | undefined {
  const music = useCurrentMusic();
  if (useSubject(playList.player.status) !== 'failed') return undefined;
  return music?.sound ? 'این موزیک پخش نشد.' : noSoundText;
}
