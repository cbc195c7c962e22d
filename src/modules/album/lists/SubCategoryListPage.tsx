import type { PageProps } from '@/core/router/moduleTemplate';
import { SubCategoryListState } from '../states';
import { CategoryGridPage } from './CategoryGridPage';

export default function SubCategoryListPage({ instance: album, args }: PageProps) {
  const [id = '', title = ''] = args;
  return <CategoryGridPage album={album} title={title} state={SubCategoryListState(album, id)} />;
}
