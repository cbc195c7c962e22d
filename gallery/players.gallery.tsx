/*
 * Shows the audio and video cards and the playlist controls in the states a reader should compare:
 * playable, broken, without a file and half downloaded. Cards with a download get it from
 * `downloadOf`, while the state of a running download is written by hand. Covers are generated by
 * `photo`.
 */
import { AudioPlayerCard } from '@/components/players/AudioPlayerCard';
import { PlayListButtons, PlayListTime } from '@/components/players/PlayListControls';
import { VideoPlayerCard } from '@/components/players/VideoPlayerCard';
import { downloadOf } from '@/core/device/downloader';
import { photo } from './samples';
import type { Shelf } from './shelf';

/**
 * Shared by an audio and a video sample, so a change to its state shows in both cards.
 */
const downloading = downloadOf({ url: '', id: 'downloading' });
// Puts the state in directly, so the samples stay at two thirds without a transfer.
downloading.subject.add({ status: 'inProgress', receivedBytes: 2, totalBytes: 3 });

/**
 * Goes to both a card and its `downloadOf` call, which keeps playing and downloading on the same
 * file.
 */
const sound = '/panel/media/song-1.mp3';
const video = '/panel/media/clip.mp4';

export default {
  name: 'players',
  parts: {
    AudioPlayerCard: (
      <AudioPlayerCard
        url={sound}
        title="پادکست شماره ۱۲: سفر به جنوب"
        cover={photo(1)}
        download={downloadOf({ url: sound, id: 'podcast' })}
      />
    ),
    'AudioPlayerCard: a file that cannot be played': (
      <AudioPlayerCard url="/missing.mp3" title="آهنگ" />
    ),
    'AudioPlayerCard: without a file': (
      <AudioPlayerCard title="یک عنوان بسیار بلند که در کنار دکمهٔ پخش جا نمی‌شود و بریده می‌شود" />
    ),
    'AudioPlayerCard: being downloaded': (
      <AudioPlayerCard url={sound} title="آهنگ" cover={photo(3)} download={downloading} />
    ),
    'VideoPlayerCard: opens the SingleVideoPlayer': (
      <VideoPlayerCard
        url={video}
        cover={photo(2)}
        download={downloadOf({ url: video, id: 'clip' })}
      />
    ),
    'VideoPlayerCard: being downloaded': (
      <VideoPlayerCard url={video} cover={photo(4)} download={downloading} />
    ),
    'PlayListTime with its SeekBar, PlayListButtons: large, small': (
      <>
        <PlayListTime />
        <PlayListButtons large />
        <PlayListButtons />
      </>
    ),
  },
} satisfies Shelf;
