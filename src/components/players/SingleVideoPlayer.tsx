/*
 * Plays one track on a page of its own, using a video element for both kinds of media. The page
 * creates its `MediaPlayer`, starts it once the element is attached, and learns from the metadata
 * whether there is a picture. That ratio and the player's status decide what is drawn: the poster,
 * a loader, the controls or the failure message. Leaving by button or by Escape pops the page
 * stack.
 */
import { faCompress, faVolumeHigh, faVolumeXmark } from '@fortawesome/free-solid-svg-icons';
import { type CSSProperties, type ReactNode, useEffect, useState } from 'react';
import { useDesign } from '@/core/design/DesignContext';
import { pageStack } from '@/core/router/kivRouter';
import { useSubject } from '@/core/state/subject';
import { KivButton } from '../button/KivButton';
import { KivIconButton } from '../button/KivIconButton';
import { PreLoader } from '../loader/PreLoader';
import { keepSnackBarsAbove } from '../status/keepSnackBarsAbove';
import { Counter } from './Counter';
import { MediaPlayer, type Track } from './mediaPlayer';
import { PlayButton, usePlayLook } from './PlayButton';
import { SeekBar } from './SeekBar';
import styles from './SingleVideoPlayer.module.css';
import { useScreenAwake } from './screenAwake';

export interface SingleVideoPlayerProps {
  track: Track;
  /** Shown until the video has loaded, and throughout for audio. */
  poster: ReactNode;
}

/** A full-screen player for a video or an audio file. Starts playing immediately. */
export default function SingleVideoPlayer({ track, poster }: SingleVideoPlayerProps) {
  // The initializer makes a single player for the page's lifetime, so a later change of `track`
  // has no effect here.
  const [player] = useState(() => new MediaPlayer(track));
  const [showControls, setShowControls] = useState(true);
  /** The aspect ratio: 0 for audio, undefined until the metadata has loaded. */
  const [ratio, setRatio] = useState<number>();
  const status = useSubject(player.status);
  // Effects run after refs are attached, so `play` finds its element; without one it would return
  // at once.
  useEffect(() => player.play(), [player]);
  const ready = ratio !== undefined;
  // A 1920 by 1080 video gives about 1.78. Audio has no picture size, so 0 / 0 is NaN, which `||
  // 0` turns into 0.
  const isSound = ratio === 0;
  // Until the metadata arrives, `isSound` is false, so an audio file also counts as a video here
  // while it loads.
  useScreenAwake(!isSound && (status === 'playing' || status === 'loading'));
  usePauseInBackground(player, !isSound);
  // The function is passed as the effect itself, so the `stopListening` it returns is the cleanup
  // when the page closes.
  useEffect(leaveOnEscape, []);
  return (
    <div className={styles.page}>
      <div className={styles.box} style={{ '--ratio': ratio } as CSSProperties}>
        {!ratio && <div className={styles.poster}>{poster}</div>}
        {/* biome-ignore lint/a11y/useMediaCaption: the panel has no captions */}
        <video
          ref={player.attach}
          playsInline
          onLoadedMetadata={({ currentTarget: { videoWidth, videoHeight } }) =>
            setRatio(videoWidth / videoHeight || 0)
          }
        />
        {ready && (
          <button
            type="button"
            className={styles.tap}
            aria-label={showControls ? 'پنهان کردن دکمه‌ها' : 'نمایش دکمه‌ها'}
            onClick={() => setShowControls(!showControls)}
          />
        )}
        {status === 'failed' && <Failure player={player} />}
        {status !== 'failed' && !ready && <PreLoader />}
        {status !== 'failed' && ready && showControls && <Controls player={player} />}
      </div>
    </div>
  );
}

/** Pauses a video when the app goes to the background. Audio keeps playing. */
function usePauseInBackground(player: MediaPlayer, isPicture: boolean): void {
  useEffect(() => {
    // When the metadata shows that the file is audio, the effect runs again: its cleanup removes
    // the listener and none is added.
    if (!isPicture) return;
    // The event also fires on the way back to the foreground. Playback isn't resumed then; the
    // user has to press play.
    const onChange = () => document.hidden && player.pause();
    document.addEventListener('visibilitychange', onChange);
    return () => document.removeEventListener('visibilitychange', onChange);
  }, [player, isPicture]);
}

const leave = () => pageStack.pop();

function leaveOnEscape(): () => void {
  // `onKeyDown` is defined below, which works because `stopListening` runs only after both
  // constants are set.
  const stopListening = () => removeEventListener('keydown', onKeyDown);
  const onKeyDown = ({ key }: KeyboardEvent) => {
    if (key !== 'Escape') return;
    // Closing is asynchronous, so a second press could otherwise close the page below as well.
    stopListening();
    leave();
  };
  addEventListener('keydown', onKeyDown);
  return stopListening;
}

function Controls({ player }: { player: MediaPlayer }) {
  // Follows the element's own state, published on "volumechange", so the icon changes once the
  // element has really been muted.
  const muted = useSubject(player.muted);
  return (
    <div ref={keepSnackBarsAbove} className={styles.foot}>
      <div className={styles.controls}>
        <SeekBar player={player} />
        <Counter player={player} />
        <Counter player={player} remaining />
        <KivIconButton
          icon={muted ? faVolumeXmark : faVolumeHigh}
          label={muted ? 'وصل صدا' : 'قطع صدا'}
          onClick={() => player.setMuted(!muted)}
        />
        <PlayButton player={player} size={60} />
        <KivIconButton icon={faCompress} label="خروج از تمام‌صفحه" onClick={leave} />
      </div>
    </div>
  );
}

/**
 * Replaces the controls after a failure. Retrying calls `play`, which reloads the track, and the
 * status change then removes this message. The way back is offered here because the button that
 * leaves the page is hidden along with the controls.
 */
function Failure({ player }: { player: MediaPlayer }) {
  const { button } = useDesign();
  return (
    <div className={styles.failure} role="alert">
      <p>پخش نشد. اتصال اینترنت خود را بررسی کنید.</p>
      <KivButton options={usePlayLook()} onTap={player.play}>
        تلاش دوباره
      </KivButton>
      <KivButton look="link" options={{ ...button, textColor: 0xffffffff }} onTap={leave}>
        بازگشت
      </KivButton>
    </div>
  );
}
