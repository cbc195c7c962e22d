/*
 * Shows the sub-categories of the category whose id and title are the route's arguments, as low
 * cards in the shared grid.
 */
import type { PageProps } from '@/core/router/moduleTemplate';
import { SubCategoryListState } from '../states';
import { CategoryGridPage } from './CategoryGridPage';

export default function SubCategoryListPage({ instance: album, args }: PageProps) {
  const [id = '', title = ''] = args;
  const state = SubCategoryListState(album, id);
  return <CategoryGridPage album={album} title={title} state={state} look="lowCards" />;
}
