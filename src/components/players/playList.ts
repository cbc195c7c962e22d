import { BlocSubject } from '@/core/state/subject';
import { MediaPlayer } from './mediaPlayer';

/** A music of the album, as the panel or the favourites have it. */
export interface AudioMetadata {
  id: string;
  /** The address of the sound. */
  sound: string;
  name: string;
  singer: string;
  cover: string;
  description: string;
}

interface PlayList {
  /** The page whose list it is. */
  pageId: string;
  musics: readonly AudioMetadata[];
  /** Which of them is played. */
  index: number;
}

/** The app's one play list. It plays on whatever page the user is on, and while the app sleeps. */
export class PlayListController {
  /** Nothing, until a music is played, and after the list was closed. */
  readonly subject = new BlocSubject<PlayList | undefined>(undefined);
  readonly player = new MediaPlayer(
    { url: '' },
    { previous: () => this.skip(-1), next: () => this.skip(1) },
  );

  constructor() {
    this.player.attach(new Audio());
    this.player.status.subscribe(() => {
      if (this.player.status.value === 'ended') this.skip(1);
    });
  }

  get current(): AudioMetadata | undefined {
    const list = this.subject.value;
    return list?.musics[list.index];
  }

  /** Plays a page's list from one of its musics on. */
  play(pageId: string, musics: readonly AudioMetadata[], index: number): void {
    const music = musics[index];
    if (!music) return;
    this.subject.add({ pageId, musics, index });
    const { sound: url, name: title, singer: artist, cover } = music;
    this.player.playTrack({ url, title, artist, cover });
  }

  /** To the next music, or with -1 to the one before; at either end nothing happens. */
  skip(by: 1 | -1): void {
    const list = this.subject.value;
    if (list) this.play(list.pageId, list.musics, list.index + by);
  }

  /** The page's list has changed: what is played from it goes on, and then follows the new one. */
  update(pageId: string, musics: readonly AudioMetadata[]): void {
    const list = this.subject.value;
    if (list?.pageId !== pageId) return;
    const index = musics.findIndex(({ id }) => id === this.current?.id);
    if (index >= 0) this.subject.add({ pageId, musics, index });
    else if (musics.length === 0) this.disposePlayer();
    else this.#replaceCurrent(pageId, musics, Math.min(list.index, musics.length - 1));
  }

  /** The current music was taken off the list: the next one takes its place, and its pause. */
  #replaceCurrent(...list: Parameters<PlayListController['play']>): void {
    const paused = this.player.status.value === 'paused';
    this.play(...list);
    if (paused) this.player.pause();
  }

  /** Stops and forgets the list. */
  disposePlayer = (): void => {
    this.player.release();
    this.subject.add(undefined);
  };
}

export const globalPlayListController = new PlayListController();
