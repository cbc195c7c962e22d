/*
 * Shows the album's start page: a strip of categories above a paged grid of tracks, with a heart
 * beside the back button that opens the favourites. Strip, grid and the favourites' image all come
 * from the one reply of the main state.
 */
import { faHeart } from '@fortawesome/free-solid-svg-icons';
import { KivIconButton } from '@/components/button/KivIconButton';
import type { PageProps } from '@/core/router/moduleTemplate';
import { routeOf } from '@/core/router/routeParse';
import { useLink } from '@/core/router/useLink';
import { CategoryStrip } from '@/features/categories/CategoryStrip';
import { categoryRouteWithImageFlag } from '@/features/categories/category';
import { MainState } from '../states';
import { MusicListPage } from './AlbumPage';

export default function HomePage({ instance: album }: PageProps) {
  const state = MainState(album, '');
  const link = useLink();
  // Reads the image when the heart is tapped, not when it is rendered. Before a reply has arrived
  // there is no `resData`, so the route then gets an empty argument.
  const openFavorites = () =>
    link(routeOf('this', 'favorites', state.resData?.setting.favorites_image ?? ''));
  const heart = <KivIconButton icon={faHeart} label="علاقه مندی ها" onClick={openFavorites} />;
  return (
    <MusicListPage album={album} state={state} layout="grid" title="آلبوم موزیک" besideBack={heart}>
      {({ categories }) => (
        <CategoryStrip
          categories={categories}
          routeTo={categoryRouteWithImageFlag}
          more="this/category_list"
          look="squares"
        />
      )}
    </MusicListPage>
  );
}
