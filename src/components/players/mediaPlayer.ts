import { BlocSubject } from '@/core/state/subject';

/** `idle` holds no connection: nothing was played yet, or it was let go. */
export type PlayStatus = 'idle' | 'loading' | 'playing' | 'paused' | 'ended' | 'failed';

/** In seconds; all 0 until something is known. */
export interface PlayTime {
  position: number;
  duration: number;
  buffered: number;
}

/** What is played, and what the phone shows of it on its lock screen. */
export interface Track {
  url: string;
  title?: string;
  artist?: string;
  cover?: string;
}

const nothing: PlayTime = { position: 0, duration: 0, buffered: 0 };

/** A source that sends nothing for this long is given up on. */
const patience = 30_000;

const events = [
  ...['play', 'playing', 'pause', 'waiting', 'canplay', 'seeked', 'ended', 'error'],
  ...['timeupdate', 'durationchange', 'progress', 'volumechange'],
];

/** One sound at a time: whoever starts to play silences the one before. */
let sounding: MediaPlayer | undefined;

/** Drives an audio or video element and tells where it stands. */
export class MediaPlayer {
  readonly status = new BlocSubject<PlayStatus>('idle');
  readonly time = new BlocSubject(nothing);
  readonly muted = new BlocSubject(false);
  #media?: HTMLMediaElement;
  /** What the element has; another track is loaded when it is to be played. */
  #loaded?: Track;
  #dragged?: number;
  #waiting?: ReturnType<typeof setTimeout>;
  #gaveUp = false;

  /** `skip` serves the phone's buttons for the track before and after. */
  constructor(
    public track: Track,
    readonly skip?: { previous: () => void; next: () => void },
  ) {}

  /** The element's `ref`: when its page is covered or closed, the sound stops. */
  attach = (media: HTMLMediaElement | null): (() => void) | undefined => {
    if (!media) return undefined;
    const listening = new AbortController();
    for (const event of events)
      media.addEventListener(event, this.#read, { signal: listening.signal });
    this.#media = media;
    return () => {
      listening.abort();
      this.release();
      this.#media = undefined;
    };
  };

  /** Starts, goes on, or tries again where it failed. */
  play = (): void => {
    const media = this.#media;
    if (!media) return;
    const anew = this.#loaded !== this.track || media.error;
    if (anew) this.#load(media);
    if (anew || sounding !== this) this.#takeTheSound();
    media.play().catch(() => this.#read());
  };

  /** Goes over to another track. */
  playTrack(track: Track): void {
    this.track = track;
    this.time.add(nothing);
    this.play();
  }

  pause = (): void => this.#media?.pause();

  /** A finger moves the position: the player shows it, and plays on until the finger is lifted. */
  drag = (position: number): void => {
    this.#dragged = position;
    this.#read();
  };

  /** The finger is gone: the player goes where it was led. */
  drop = (): void => {
    if (this.#dragged !== undefined) this.seekTo(this.#dragged);
  };

  seekTo = (position: number): void => {
    this.#dragged = undefined;
    if (this.#media && this.#loaded) this.#media.currentTime = position;
    this.#read();
  };

  setMuted = (muted: boolean): void => {
    if (this.#media) this.#media.muted = muted;
  };

  /** Stops, goes back to the start and closes the connection. */
  release = (): void => {
    this.#unload();
    this.#gaveUp = false;
    this.time.add(nothing);
    this.#read();
  };

  #takeTheSound(): void {
    if (sounding !== this) sounding?.pause();
    sounding = this;
    void import('./mediaSession').then(({ present }) => present(this));
  }

  #load(media: HTMLMediaElement): void {
    const { position } = this.time.value;
    this.#gaveUp = false;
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

  #read = (event?: Event): void => {
    const media = this.#media;
    const status = this.#statusOf(media);
    // After a jump too, for those who reckon on from a position.
    if (status !== this.status.value || event?.type === 'seeked') this.status.add(status);
    if (event?.type === 'error') console.error('Not played:', media?.error?.message);
    if (media && this.#loaded && !media.error) this.time.add(timeOf(media, this.#dragged));
    if (media && media.muted !== this.muted.value) this.muted.add(media.muted);
    clearTimeout(this.#waiting);
    if (status === 'loading') this.#waiting = setTimeout(this.#giveUp, patience);
  };

  #statusOf(media?: HTMLMediaElement): PlayStatus {
    if (this.#gaveUp || media?.error) return 'failed';
    if (!media || !this.#loaded) return 'idle';
    if (media.ended) return 'ended';
    if (media.paused) return 'paused';
    return media.readyState < media.HAVE_FUTURE_DATA ? 'loading' : 'playing';
  }

  #giveUp = (): void => {
    console.error('Not played: the server does not answer.');
    this.#gaveUp = true;
    this.#unload();
    this.#read();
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
