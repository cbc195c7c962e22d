/*
 * Lists the favourite tracks of an album, plays them as a play list and lets the user undo a
 * removal for a few seconds. The page only reads the favourites through `useFavoriteMusics`;
 * changes go through `favoritesPlayList`, which also serves the playback.
 */
import { KivPanel } from '@/components/card/KivCard';
import { KivColumnCardOverlayCenterTitle } from '@/components/card/KivColumnCardOverlayCenterTitle';
import { PreLoader } from '@/components/loader/PreLoader';
import { KivErrorWithImage } from '@/components/status/KivErrorWithImage';
import { showSnackBar } from '@/components/status/showSnackBar';
import { KivCircularCountDownTimer } from '@/components/timer/KivCircularCountDownTimer';
import type { ModuleInstance, PageProps } from '@/core/router/moduleTemplate';
import { EmptyText } from '@/features/page/EmptyText';
import { Parent } from '@/skeletons/Parent';
import { theme_13 } from '@/skeletons/themes/theme_13';
import { MusicList } from '../lists/MusicList';
import { BottomGlobalPlayer } from '../player/BottomGlobalPlayer';
import type { SingleMusic } from '../replies';
import styles from './FavoritesPage.module.css';
import { loadFavorites, useFavoriteMusics } from './favoriteMusics';
import { playFavorites, removeFavorite, restoreFavorite } from './favoritesPlayList';

const title = 'علاقه مندی ها';
/**
 * One value drives both the countdown and the message, which takes milliseconds: 5 becomes 5000.
 * Separate values would let the button vanish before the countdown ends, or after it.
 */
const undoSeconds = 5;

export default function FavoritesPage({ instance: album, args: [image] }: PageProps) {
  return (
    <Parent skeleton={theme_13} title={title} bottomBar={<BottomGlobalPlayer />}>
      {image && <KivColumnCardOverlayCenterTitle title={title} image={image} />}
      <KivPanel className={styles.panel} padding={0}>
        <Favorites album={album} />
      </KivPanel>
    </Parent>
  );
}

function Favorites({ album }: { album: ModuleInstance }) {
  // Loading and failure are ruled out before the length is checked. Otherwise an empty list would
  // claim that there are no favourites before they are known.
  const { status, musics } = useFavoriteMusics(album);
  if (status === 'loading') return <PreLoader padding={48} />;
  if (status === 'error')
    return <KivErrorWithImage message="خطا! لطفا دوباره تلاش کنید." onRetry={loadFavorites} />;
  if (musics.length === 0) return <EmptyText>لیست علاقه مندی های شما خالی است</EmptyText>;
  // A tap hands over the whole list with the track, so playback can go on to the other favourites.
  return (
    <MusicList
      album={album}
      musics={musics}
      layout="rows"
      onPlay={(music) => playFavorites(musics, music)}
      onRemove={(music) => removeWithUndo(album, music)}
    />
  );
}

async function removeWithUndo(album: ModuleInstance, music: SingleMusic): Promise<void> {
  // If nothing was removed, there is nothing to undo and no message appears.
  if (!(await removeFavorite(album, music))) return;
  const message = (
    <span className={styles.undo}>
      <KivCircularCountDownTimer seconds={undoSeconds} />
      حذف از علاقه مندی ها
    </span>
  );
  // The button keeps the whole `music` object, because the list no longer holds the track when the
  // user asks for it back.
  showSnackBar(message, {
    lasting: true,
    duration: undoSeconds * 1000,
    button: { label: 'بازگردانی موزیک', onClick: () => void restoreFavorite(album, music) },
  });
}
