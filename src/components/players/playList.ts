import { BlocSubject } from '@/core/state/subject';
import { MediaPlayer } from './mediaPlayer';

/** A track of the album, from the panel or from the stored favourites. */
export interface AudioMetadata {
  id: string;
  /** The audio file's URL. */
  sound: string;
  name: string;
  singer: string;
  cover: string;
  /** HTML. */
  description: string;
}

export interface PlayList {
  /** Identifies the page that the list came from. */
  pageId: string;
  musics: readonly AudioMetadata[];
  /** The position of the current track. */
  index: number;
}

/** The app's one play list. It keeps playing across pages and while the app is in the background. */
class PlayListController {
  /** Undefined until a track is played, and after the list is closed. */
  readonly subject = new BlocSubject<PlayList | undefined>(undefined);
  readonly player = new MediaPlayer(
    { url: '' },
    { previous: () => this.skip(-1), next: () => this.skip(1) },
  );
  /** Called when the list has run out. Playback continues with any tracks that it appends. */
  loadMore?: () => Promise<void> | undefined;

  constructor() {
    this.player.attach(new Audio());
    this.player.status.subscribe(() => {
      if (this.player.status.value === 'ended') void this.#advance();
    });
  }

  get current(): AudioMetadata | undefined {
    const list = this.subject.value;
    return list?.musics[list.index];
  }

  /** Replaces the play list and starts the track at `index`. */
  play(pageId: string, musics: readonly AudioMetadata[], index: number): void {
    const music = musics[index];
    if (!music) return;
    this.subject.add({ pageId, musics, index });
    const { sound: url, name: title, singer: artist, cover } = music;
    this.player.playTrack({ url, title, artist, cover });
  }

  /** Plays the next or the previous track. Does nothing at either end of the list. */
  skip(by: 1 | -1): void {
    const list = this.subject.value;
    if (list) this.play(list.pageId, list.musics, list.index + by);
  }

  async #advance(): Promise<void> {
    if (this.#playNextWithSound()) return;
    const ended = this.current;
    await this.loadMore?.();
    if (this.current === ended && this.player.status.value === 'ended') this.#playNextWithSound();
  }

  /** A track without a sound would stop the whole list, with nothing to retry. */
  #playNextWithSound(): boolean {
    const { pageId = '', musics = [], index = 0 } = this.subject.value ?? {};
    const next = musics.findIndex(({ sound }, position) => position > index && sound);
    if (next >= 0) this.play(pageId, musics, next);
    return next >= 0;
  }

  /** Changes the tracks without interrupting the current one, but only if the list is this page's. */
  update(pageId: string, change: (musics: PlayList['musics']) => PlayList['musics']): void {
    const list = this.subject.value;
    if (list?.pageId !== pageId) return;
    const musics = change(list.musics);
    const index = musics.findIndex(({ id }) => id === this.current?.id);
    if (index >= 0) this.subject.add({ pageId, musics, index });
    else if (musics.length === 0) this.disposePlayer();
    else this.#replaceCurrent(pageId, musics, Math.min(list.index, musics.length - 1));
  }

  /** The current track was removed. Its successor plays only if something was playing. */
  #replaceCurrent(...list: Parameters<PlayListController['play']>): void {
    const wasPlaying = ['playing', 'loading'].includes(this.player.status.value);
    this.play(...list);
    if (!wasPlaying) this.player.pause();
  }

  /** Stops playback and forgets the list. */
  disposePlayer = (): void => {
    this.player.release();
    this.subject.add(undefined);
  };
}

export const globalPlayListController = new PlayListController();
