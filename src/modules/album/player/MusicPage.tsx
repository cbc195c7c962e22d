/*
 * Shows the play list's current track with its cover, actions and large playback controls. The
 * page takes no track from its route: it follows the shared play list, so it moves on when the
 * next track starts. Without a current track it renders no content and closes itself. The parts
 * below `Parent` read their colours from the design context.
 */
import { faCommentDots, faFileLines, faHeart } from '@fortawesome/free-solid-svg-icons';
import { useEffect } from 'react';
import { KivIconButton } from '@/components/button/KivIconButton';
import { KivCard, KivPanel } from '@/components/card/KivCard';
import { KivImageNetwork } from '@/components/image/KivImage';
import { PlayListButtons, PlayListTime } from '@/components/players/PlayListControls';
import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import { pageStack } from '@/core/router/kivRouter';
import type { ModuleInstance, PageProps } from '@/core/router/moduleTemplate';
import { routeOf } from '@/core/router/routeParse';
import { useLink } from '@/core/router/useLink';
import { Parent } from '@/skeletons/Parent';
import { setFavorite, useIsFavorite } from '../favorites/favoriteMusics';
import type { SingleMusic } from '../replies';
import { musicSkeleton } from '../skeletons';
import styles from './MusicPage.module.css';
import { useCurrentMusic, usePlaybackError } from './useCurrentMusic';

interface MusicProps {
  album: ModuleInstance;
  music: SingleMusic;
}

/** The current track with the large controls. */
export default function MusicPage({ instance: album }: PageProps) {
  const music = useCurrentMusic();
  // Runs on each render, also when there is no track. Opening the page by its address with no play
  // list therefore leaves it at once.
  useCloseWhen(!music);
  return (
    <Parent skeleton={musicSkeleton} title={music?.name} hideTitle>
      {music && (
        <div className={styles.page}>
          <MusicCard album={album} music={music} />
          <Controls />
        </div>
      )}
    </Parent>
  );
}

/** Goes back, or to the album's home if the page was opened by its address. */
function useCloseWhen(close: boolean): void {
  const link = useLink();
  useEffect(() => {
    // The effect runs again when `close` changes, so the page also closes when the play list goes
    // away while it is open.
    if (!close) return;
    // With nothing to pop, `pushReplacement` puts the home page in this page's place, so going
    // back doesn't return to an empty music page.
    if (pageStack.canPop) pageStack.pop();
    else void link('this/main', { pushReplacement: true });
  }, [close, link]);
}

function MusicCard({ album, music }: MusicProps) {
  // Read in this component and not in `MusicPage`, because a context value is visible only below
  // its provider, and `MusicPage` itself renders `Parent`.
  const { carouselSlider, panel } = useDesign();
  // The cover keeps the carousel's look but takes the panel's background. The order matters: the
  // later property overrides the spread one.
  const coverLook = { ...carouselSlider, backgroundColor: panel.backgroundColor };
  return (
    <>
      <KivCard className={styles.cover} options={coverLook} padding={0}>
        <KivImageNetwork src={music.cover} eager />
      </KivCard>
      <KivPanel className={styles.panel} title={music.name} subtitle={music.singer}>
        <MusicActions album={album} music={music} />
      </KivPanel>
    </>
  );
}

function MusicActions({ album, music }: MusicProps) {
  const link = useLink();
  // The mark follows the stored favourites, not the tap. If storing fails, `setFavorite` tells the
  // user and the heart stays as it was.
  const isFavorite = useIsFavorite(music.id);
  // The route carries the track's id, so the comments stay with this track when the play list
  // moves on.
  const openComments = () => link(routeOf('this', 'comment', music.id));
  // Hands the text over with the navigation, not in the route. The button exists only if the
  // description isn't empty.
  const openDescription = () => link('this/description', { arguments: music.description });
  return (
    <div className={styles.actions}>
      <KivIconButton icon={faCommentDots} label="نظرات" size={24} outline onClick={openComments} />
      <KivIconButton
        icon={faHeart}
        label="علاقه مندی"
        size={24}
        outline={!isFavorite}
        aria-pressed={isFavorite}
        onClick={() => setFavorite(album, music, !isFavorite)}
      />
      {music.description && (
        <KivIconButton
          icon={faFileLines}
          label="توضیحات"
          size={24}
          outline
          onClick={openDescription}
        />
      )}
    </div>
  );
}

function Controls() {
  // `main` colours the whole block. The error paragraph stays mounted while it is empty, because
  // screen readers announce a change inside an existing `status` region more reliably than a newly
  // added one.
  const { main } = useDesign();
  return (
    <div className={styles.controls} style={designStyle(main)}>
      <p className={styles.error} role="status">
        {usePlaybackError()}
      </p>
      <PlayListTime />
      <PlayListButtons large />
    </div>
  );
}
