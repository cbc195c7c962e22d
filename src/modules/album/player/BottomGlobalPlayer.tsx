/*
 * Shows the current track in a bar with the play list's buttons and a button that closes the
 * player. The track and any playback error come from the shared play list, so the bar shows the
 * same track on each page that includes it. Tapping the track opens the music page.
 */
import { faXmark } from '@fortawesome/free-solid-svg-icons';
import { KivIconButton } from '@/components/button/KivIconButton';
import { InkWrapper } from '@/components/card/InkWrapper';
import { KivText } from '@/components/card/KivText';
import { KivImageNetwork } from '@/components/image/KivImage';
import { PlayListButtons } from '@/components/players/PlayListControls';
import { globalPlayListController as playList } from '@/components/players/playList';
import { DesignContext } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import { useLink } from '@/core/router/useLink';
import { theme_13 } from '@/skeletons/themes/theme_13';
import styles from './BottomGlobalPlayer.module.css';
import { useCurrentMusic, usePlaybackError } from './useCurrentMusic';

/** The bar has the home page's look on every page. */
const { design } = theme_13;
const { secondaryColor: backgroundColor, onSecondaryColor: ink } = design.main;
/**
 * Worked out once, when the module loads, because the theme is a constant. Title and text share
 * one ink colour.
 */
const look = designStyle({ backgroundColor, textColor: ink, titleColor: ink });

/** The player bar of the album's pages. Renders nothing while there is no play list. */
export function BottomGlobalPlayer() {
  const music = useCurrentMusic();
  // An error takes the singer's place on the second line. This hook and `useLink` must stay above
  // the early return, since hooks have to run in the same order on each render.
  const error = usePlaybackError();
  const link = useLink();
  if (!music) return null;
  // The style covers the bar's own colours. The buttons read theirs from the design context, so
  // they are wrapped in the theme's design and don't pick up that of the page around them.
  return (
    <section className={styles.bar} style={look} aria-label="در حال پخش">
      <InkWrapper className={styles.track} onTap={() => link('this/music')}>
        <KivImageNetwork src={music.cover} width={54} height={54} borderRadius={7} />
        <span className={styles.texts}>
          <KivText look="title" lines={1}>
            {music.name}
          </KivText>
          <KivText lines={1}>{error ?? music.singer}</KivText>
        </span>
      </InkWrapper>
      <DesignContext value={design}>
        <PlayListButtons />
      </DesignContext>
      <span className={styles.divider} />
      <KivIconButton icon={faXmark} label="بستن" onClick={playList.disposePlayer} />
    </section>
  );
}
