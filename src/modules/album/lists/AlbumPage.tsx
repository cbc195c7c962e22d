import type { ReactNode } from 'react';
import type { ModuleInstance } from '@/core/router/moduleTemplate';
import { ContentPage, type ContentPageProps } from '@/features/page/ContentPage';
import { usePreparedPages } from '@/features/page/usePreparedPages';
import { theme_13 } from '@/skeletons/themes/theme_13';
import { BottomGlobalPlayer } from '../player/BottomGlobalPlayer';
import type { MusicListRes } from '../replies';
import { PagedMusics } from './PagedMusics';
import type { CardLayout } from './SingleAudioCard';

/** The pages that a list leads to, the likeliest first. */
const nextPages = ['music', 'category', 'search', 'favorites', 'comment', 'description'];

interface AlbumPageProps<Res> extends Omit<ContentPageProps<Res>, 'skeleton'> {
  album: ModuleInstance;
  skeleton?: ContentPageProps<Res>['skeleton'];
}

/** A content page with the player bar. */
export function AlbumPage<Res>({ album, skeleton = theme_13, ...page }: AlbumPageProps<Res>) {
  usePreparedPages(album, nextPages);
  return <ContentPage skeleton={skeleton} bottomBar={<BottomGlobalPlayer />} {...page} />;
}

interface MusicListPageProps<Res> extends Omit<AlbumPageProps<Res>, 'children'> {
  layout: CardLayout;
  /** Shows a picture if there are sub-categories but no tracks. */
  emptyPicture?: boolean;
  /** Renders the content above the tracks. */
  children?: (resData: Res) => ReactNode;
}

/** An album page with a paged list of tracks. */
export function MusicListPage<Res extends MusicListRes>(props: MusicListPageProps<Res>) {
  const { layout, emptyPicture, children: header, ...page } = props;
  const { album, state } = page;
  return (
    <AlbumPage {...page}>
      {(resData) => (
        <>
          {header?.(resData)}
          <PagedMusics
            album={album}
            source={state}
            musics={resData.allMusic}
            layout={layout}
            emptyPicture={emptyPicture && resData.categories.length > 0}
          />
        </>
      )}
    </AlbumPage>
  );
}
