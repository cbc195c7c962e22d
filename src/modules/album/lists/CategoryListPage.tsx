/*
 * Hands the state of the album's category list and a fixed title to the shared category grid,
 * drawn as cards.
 */
import type { PageProps } from '@/core/router/moduleTemplate';
import { CategoryListState } from '../states';
import { CategoryGridPage } from './CategoryGridPage';

export default function CategoryListPage({ instance: album }: PageProps) {
  const state = CategoryListState(album);
  return <CategoryGridPage album={album} title="دسته ها" state={state} look="cards" />;
}
