import { useSubject } from '@/core/state/subject';
import { EmptyText } from '@/features/page/EmptyText';
import type { Blog } from '../record';
import { SlidesState } from '../states';

interface HomeEmptyTextProps {
  blog: Blog;
  /** The lists that the page shows besides the slides. */
  lists: unknown[][];
}

/** The text for a blog that has nothing to show, not even slides. */
export function HomeEmptyText({ blog, lists }: HomeEmptyTextProps) {
  const slides = useSubject(SlidesState(blog).subject).resData?.data ?? [];
  return [slides, ...lists].every(({ length }) => length === 0) && <EmptyText />;
}
