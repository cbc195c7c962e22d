/*
 * Draws a track as a grid or row card with a popup menu and, while its file is being downloaded, a
 * progress overlay. A tap hands the track to `onPlay` and opens the music page. The menu also
 * plays, changes the favourite mark and downloads. The mark and the download are subscribed to in
 * child components, so their changes don't re-render the card itself.
 */
import { memo, type RefObject, useRef } from 'react';
import { KivColumnCard } from '@/components/card/KivColumnCard';
import { KivRowCard } from '@/components/card/KivRowCard';
import { KivText } from '@/components/card/KivText';
import { KivImageNetwork } from '@/components/image/KivImage';
import { collapseWhile, useGrowIn } from '@/components/list/collapse';
import { KivPopupMenuButton } from '@/components/list/KivPopupMenuButton';
import { showSnackBar } from '@/components/status/showSnackBar';
import { DownloadProgress } from '@/components/transfer/DownloadProgress';
import { startDownload } from '@/components/transfer/startDownload';
import { downloadOf } from '@/core/device/downloader';
import type { ModuleInstance } from '@/core/router/moduleTemplate';
import { useLink } from '@/core/router/useLink';
import { useSubject } from '@/core/state/subject';
import { setFavorite, useIsFavorite } from '../favorites/favoriteMusics';
import { noSoundText } from '../player/useCurrentMusic';
import type { SingleMusic } from '../replies';
import styles from './SingleAudioCard.module.css';

/**
 * Each layout pairs a card component with the size props it understands, which are spread onto it.
 * The keys also serve as class names in the style sheet and make up `CardLayout`, so a new layout
 * needs an entry here and a style.
 */
const layouts = {
  grid: { Card: KivColumnCard, lines: 1, size: { imageHeight: 150 } },
  rows: { Card: KivRowCard, lines: 2, size: { height: 80, imageWidth: 104, padding: 0 } },
};

export type CardLayout = keyof typeof layouts;

export interface SingleAudioCardProps {
  album: ModuleInstance;
  music: SingleMusic;
  layout: CardLayout;
  /**
   * Must keep its identity between renders, or `memo` can't skip the card. `PagedMusics` wraps it
   * in `useCallback` for this.
   */
  onPlay: (music: SingleMusic) => void;
  /** For a list of favourites: removes the track once its card has collapsed. */
  onRemove?: (music: SingleMusic) => Promise<void>;
}

type MusicProps = Pick<SingleAudioCardProps, 'album' | 'music'>;

/** A track in a list. It doesn't subscribe to the player, so playback never re-renders a list. */
export const SingleAudioCard = memo(function SingleAudioCard(props: SingleAudioCardProps) {
  const { album, music, layout, onPlay } = props;
  const { Card, lines, size } = layouts[layout];
  const element = useRef<HTMLDivElement>(null);
  // The id matches the one that `restoreFavorite` announces through `growInNext` before it stores
  // the track again.
  useGrowIn(element, music.id);
  const link = useLink();
  const open = () => {
    // Starts the track before opening the page, because the music page closes itself when there is
    // no current track.
    onPlay(music);
    void link('this/music');
  };
  // The menu gets the ref, not the element: `element.current` is still null during the first
  // render and is read only on a tap.
  const menu = <AudioPopupMenu {...props} card={element} />;
  return (
    <div ref={element} className={styles[layout]}>
      <Card {...size} image={<KivImageNetwork src={music.cover} />} aside={menu} onTap={open}>
        <KivText look="title" lines={lines}>
          {music.name}
        </KivText>
        <KivText look="subtitle" lines={lines}>
          {music.singer}
        </KivText>
      </Card>
      <RunningDownload album={album} music={music} />
    </div>
  );
});

interface AudioPopupMenuProps extends SingleAudioCardProps {
  card: RefObject<HTMLElement | null>;
}

function AudioPopupMenu({ album, music, onPlay, onRemove, card }: AudioPopupMenuProps) {
  const isFavorite = useIsFavorite(music.id);
  // In a list of favourites the card collapses and `onRemove` does the removal. In other lists the
  // card stays, and the opposite of the current mark is stored.
  const toggleFavorite = () =>
    onRemove
      ? collapseWhile(card.current, () => onRemove(music))
      : setFavorite(album, music, !isFavorite);
  const items = [
    { label: 'پخش', onTap: () => onPlay(music) },
    {
      label: isFavorite ? 'حذف از علاقه مندی ها' : 'افزودن به علاقه مندی ها',
      onTap: toggleFavorite,
    },
    { label: 'دانلود', onTap: () => onDownload({ album, music }) },
  ];
  return <KivPopupMenuButton label={`گزینه‌های ${music.name}`} items={items} />;
}

/** One file per track, whichever list it is downloaded from. */
const downloadFor = ({ album, music }: MusicProps) =>
  downloadOf({ url: music.sound, id: album.id + music.id, title: music.name });

function onDownload(props: MusicProps): void {
  // A track without a sound address has nothing to download, so the user gets a message instead.
  if (props.music.sound) void startDownload(downloadFor(props));
  else showSnackBar(noSoundText);
}

/** Lies over the cover but outside the card, because a button can't contain the stop button. */
function RunningDownload(props: MusicProps) {
  // Builds the same id as the menu's download does: album 'a1' and track 'm1' give 'a1m1'.
  const download = downloadFor(props);
  // Subscribes before the early return below. Hooks must run on each render, and the overlay has
  // to notice a download that starts later.
  useSubject(download.subject);
  if (!download.isRunning) return null;
  return (
    <div className={styles.download}>
      <DownloadProgress download={download} />
    </div>
  );
}
