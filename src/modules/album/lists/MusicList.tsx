import { LongList } from '@/components/list/LongList';
import type { SingleMusic } from '../replies';
import styles from './MusicList.module.css';
import { SingleAudioCard, type SingleAudioCardProps } from './SingleAudioCard';

interface MusicListProps extends Omit<SingleAudioCardProps, 'music'> {
  musics: SingleMusic[];
}

/** Pass stable callbacks for a long list: a new page then renders only its own cards. */
export function MusicList({ musics, ...card }: MusicListProps) {
  return (
    <LongList items={musics} className={styles[card.layout]}>
      {(music) => <SingleAudioCard music={music} {...card} />}
    </LongList>
  );
}
