import { BlocSubject } from '@/core/state/subject';

/** `idle` means that no source is loaded: before the first play, or after `release`. */
export type PlayStatus = 'idle' | 'loading' | 'playing' | 'paused' | 'ended' | 'failed';

/** In seconds; all 0 until the metadata has loaded. */
export interface PlayTime {
  position: number;
  duration: number;
  buffered: number;
}

/** A media URL with the metadata for the lock screen. */
export interface Track {
  url: string;
  title?: string;
  artist?: string;
  cover?: string;
}

const zeroTime: PlayTime = { position: 0, duration: 0, buffered: 0 };

/** Loading fails after this many milliseconds without progress. */
const loadTimeout = 30_000;

const events = [
  ...['play', 'playing', 'pause', 'waiting', 'canplay', 'seeked', 'ended', 'error'],
  ...['timeupdate', 'durationchange', 'progress', 'volumechange'],
];

/** The player that started last. It is paused when another one starts. */
let activePlayer: MediaPlayer | undefined;

/** Controls an audio or video element and publishes its state. */
export class MediaPlayer {
  readonly status = new BlocSubject<PlayStatus>('idle');
  readonly time = new BlocSubject(zeroTime);
  readonly muted = new BlocSubject(false);
  #media?: HTMLMediaElement;
  /** The track in the element. A different `track` is loaded on the next `play`. */
  #loaded?: Track;
  #dragged?: number;
  #loadTimer?: ReturnType<typeof setTimeout>;
  #timedOut = false;

  /** `skip` handles the system's previous and next buttons. */
  constructor(
    public track: Track,
    readonly skip?: { previous: () => void; next: () => void },
  ) {}

  /** The element's `ref`. Playback stops when the page is covered or closed. */
  attach = (media: HTMLMediaElement | null): (() => void) | undefined => {
    if (!media) return undefined;
    const listening = new AbortController();
    for (const event of events)
      media.addEventListener(event, this.#publish, { signal: listening.signal });
    this.#media = media;
    return () => {
      listening.abort();
      this.release();
      this.#media = undefined;
    };
  };

  /** Starts or resumes playback, or retries after a failure. */
  play = (): void => {
    const media = this.#media;
    if (!media) return;
    const needsLoad = this.#loaded !== this.track || media.error;
    if (needsLoad) this.#load(media);
    if (needsLoad || activePlayer !== this) this.#activate();
    media.play().catch(() => this.#publish());
  };

  /** Switches to another track and plays it. */
  playTrack(track: Track): void {
    this.track = track;
    this.time.add(zeroTime);
    this.play();
  }

  pause = (): void => this.#media?.pause();

  /** Previews a position during a seek bar drag, without interrupting playback. */
  drag = (position: number): void => {
    this.#dragged = position;
    this.#publish();
  };

  /** Ends a drag by seeking to the previewed position. */
  drop = (): void => {
    if (this.#dragged !== undefined) this.seekTo(this.#dragged);
  };

  seekTo = (position: number): void => {
    this.#dragged = undefined;
    if (this.#media && this.#loaded) this.#media.currentTime = position;
    this.#publish();
  };

  setMuted = (muted: boolean): void => {
    if (this.#media) this.#media.muted = muted;
  };

  /** Stops, rewinds and closes the connection. */
  release = (): void => {
    this.#unload();
    this.#timedOut = false;
    this.time.add(zeroTime);
    this.#publish();
  };

  #activate(): void {
    if (activePlayer !== this) activePlayer?.pause();
    activePlayer = this;
    void import('./mediaSession').then(({ showMediaSession }) => showMediaSession(this));
  }

  #load(media: HTMLMediaElement): void {
    const { position } = this.time.value;
    this.#timedOut = false;
    this.#loaded = this.track;
    media.src = this.track.url;
    media.currentTime = position;
  }

  #unload(): void {
    this.#loaded = undefined;
    this.#media?.pause();
    this.#media?.removeAttribute('src');
    this.#media?.load();
  }

  #publish = (event?: Event): void => {
    const media = this.#media;
    const status = this.#statusOf(media);
    // Also emit after a seek: the lock screen extrapolates from the last reported position.
    if (status !== this.status.value || event?.type === 'seeked') this.status.add(status);
    if (event?.type === 'error') console.error('Playback failed:', media?.error?.message);
    if (media && this.#loaded && !media.error) this.time.add(timeOf(media, this.#dragged));
    if (media && media.muted !== this.muted.value) this.muted.add(media.muted);
    clearTimeout(this.#loadTimer);
    if (status === 'loading') this.#loadTimer = setTimeout(this.#timeOut, loadTimeout);
  };

  #statusOf(media?: HTMLMediaElement): PlayStatus {
    if (this.#timedOut || media?.error) return 'failed';
    if (!media || !this.#loaded) return 'idle';
    if (media.ended) return 'ended';
    if (media.paused) return 'paused';
    return media.readyState < media.HAVE_FUTURE_DATA ? 'loading' : 'playing';
  }

  #timeOut = (): void => {
    console.error('Playback failed: the server did not respond.');
    this.#timedOut = true;
    this.#unload();
    this.#publish();
  };
}

function timeOf(media: HTMLMediaElement, dragged?: number): PlayTime {
  const { currentTime, duration, buffered } = media;
  return {
    position: dragged ?? currentTime,
    duration: Number.isFinite(duration) ? duration : 0,
    buffered: buffered.length > 0 ? buffered.end(buffered.length - 1) : 0,
  };
}
