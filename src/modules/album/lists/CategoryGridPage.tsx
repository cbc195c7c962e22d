/*
 * Lays out a reply's categories as a grid on an album page. The calling pages choose the state,
 * the title and the look, so they differ only in what they request and how a category is drawn.
 */
import type { ModuleInstance } from '@/core/router/moduleTemplate';
import type { ApiBlocStateController } from '@/core/state/stateController';
import { CategoryGrid, type CategoryGridProps } from '@/features/categories/CategoryGrid';
import { categoryRouteWithImageFlag } from '@/features/categories/category';
import type { CategoryListRes } from '../replies';
import { AlbumPage } from './AlbumPage';

interface CategoryGridPageProps extends Pick<CategoryGridProps, 'look'> {
  album: ModuleInstance;
  title: string;
  state: ApiBlocStateController<CategoryListRes>;
}

/**
 * Only `look` is for the grid. The rest goes to `AlbumPage` untouched, which also adds the player
 * bar.
 */
export function CategoryGridPage({ look, ...page }: CategoryGridPageProps) {
  return (
    <AlbumPage {...page}>
      {({ categories }) => (
        <CategoryGrid categories={categories} routeTo={categoryRouteWithImageFlag} look={look} />
      )}
    </AlbumPage>
  );
}
