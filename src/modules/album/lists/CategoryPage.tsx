/*
 * Shows one category: an optional picture header, a strip of its sub-categories and its tracks as
 * rows. The route's arguments give the id and the title, while the header takes its name and image
 * from the reply.
 */
import { KivColumnCardOverlayCenterTitle } from '@/components/card/KivColumnCardOverlayCenterTitle';
import type { PageProps } from '@/core/router/moduleTemplate';
import { routeOf } from '@/core/router/routeParse';
import { CategoryStrip } from '@/features/categories/CategoryStrip';
import { categoryRouteWithImageFlag } from '@/features/categories/category';
import { CategoryState } from '../states';
import { MusicListPage } from './AlbumPage';

export default function CategoryPage({ instance: album, args }: PageProps) {
  const [id = '', title = '', headerFlag] = args;
  // Route arguments are text, so only exactly 'true' turns the header on. With 'false' or no flag
  // the page shows its ordinary title instead.
  const hasHeader = headerFlag === 'true';
  const state = CategoryState(album, id);
  return (
    <MusicListPage album={album} state={state} layout="rows" title={title} hideTitle={hasHeader}>
      {({ oneCategory: { name, image }, categories }) => (
        <>
          {hasHeader && <KivColumnCardOverlayCenterTitle title={name} image={image} />}
          <CategoryStrip
            categories={categories}
            routeTo={categoryRouteWithImageFlag}
            more={routeOf('this', 'sub_category_list', id, title)}
            look="squares"
          />
        </>
      )}
    </MusicListPage>
  );
}
