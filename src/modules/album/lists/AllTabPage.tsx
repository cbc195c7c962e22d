/*
 * Shows the same state as the all-tracks page, but as rows on the plain skeleton and with no
 * content above the tracks.
 */
import type { PageProps } from '@/core/router/moduleTemplate';
import { plainSkeleton } from '../skeletons';
import { AllMusicsState } from '../states';
import { MusicListPage } from './AlbumPage';

export default function AllTabPage({ instance: album }: PageProps) {
  const state = AllMusicsState(album);
  return (
    <MusicListPage
      album={album}
      state={state}
      layout="rows"
      skeleton={plainSkeleton}
      bare
      sideMenu
    />
  );
}
