import { useCallback } from 'react';
import type { ModuleInstance } from '@/core/router/moduleTemplate';
import { EmptyText } from '@/features/page/EmptyText';
import { type MusicSource, playFrom } from '../player/playback';
import type { SingleMusic } from '../replies';
import { MusicList } from './MusicList';
import type { CardLayout } from './SingleAudioCard';

interface PagedMusicsProps {
  album: ModuleInstance;
  source: MusicSource;
  musics: SingleMusic[];
  layout: CardLayout;
  /** Shows a picture if there are no tracks. */
  emptyPicture?: boolean;
}

/** The tracks that a controller has loaded. Playing one makes them the play list. */
export function PagedMusics({ source, emptyPicture, ...list }: PagedMusicsProps) {
  const play = useCallback((music: SingleMusic) => playFrom(source, music), [source]);
  if (list.musics.length === 0)
    return <EmptyText picture={emptyPicture}>هیچ اطلاعاتی یافت نشد</EmptyText>;
  return <MusicList {...list} onPlay={play} />;
}
