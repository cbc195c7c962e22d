/*
 * Shows a category as a tab: a strip of pictures for its sub-categories above its tracks in rows.
 * If it has sub-categories but no tracks, the empty list shows a picture.
 */
import type { PageProps } from '@/core/router/moduleTemplate';
import { routeOf } from '@/core/router/routeParse';
import { CategoryStrip } from '@/features/categories/CategoryStrip';
import { categoryRouteWithImageFlag } from '@/features/categories/category';
import { plainSkeleton } from '../skeletons';
import { MainState } from '../states';
import { MusicListPage } from './AlbumPage';

export default function CategoryTabPage({
  instance: album,
  args: [id = '', title = ''],
}: PageProps) {
  // The home page uses the same state with an empty id. Here the id narrows both parts of the
  // request, the sub-categories and the tracks.
  const state = MainState(album, id);
  return (
    <MusicListPage
      album={album}
      state={state}
      layout="rows"
      skeleton={plainSkeleton}
      bare
      sideMenu
      emptyPicture
    >
      {({ categories }) => (
        <CategoryStrip
          categories={categories}
          routeTo={categoryRouteWithImageFlag}
          more={routeOf('this', 'sub_category_list', id, title)}
          look="pictures"
        />
      )}
    </MusicListPage>
  );
}
