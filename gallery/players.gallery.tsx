import { AudioPlayerCard } from '@/components/players/AudioPlayerCard';
import { VideoPlayerCard } from '@/components/players/VideoPlayerCard';
import { photo } from './samples';
import type { Shelf } from './shelf';

const sound = '/panel/media/song-1.mp3';
const video = '/panel/media/clip.mp4';

export default {
  name: 'players',
  parts: {
    AudioPlayerCard: (
      <AudioPlayerCard url={sound} title="پادکست شماره ۱۲: سفر به جنوب" cover={photo(1)} />
    ),
    'AudioPlayerCard: a file that cannot be played': (
      <AudioPlayerCard url="/missing.mp3" title="آهنگ" />
    ),
    'AudioPlayerCard: without a file': (
      <AudioPlayerCard title="یک عنوان بسیار بلند که در کنار دکمهٔ پخش جا نمی‌شود و بریده می‌شود" />
    ),
    VideoPlayerCard: <VideoPlayerCard url={video} cover={photo(2)} />,
  },
} satisfies Shelf;
