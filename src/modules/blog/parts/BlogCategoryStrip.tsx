/*
 * Wraps the shared CategoryStrip so that blog pages needn't repeat its route and text.
 */
import type { ComponentProps } from 'react';
import { CategoryStrip } from '@/features/categories/CategoryStrip';
import { categoryRoute } from '@/features/categories/category';
import type { Blog } from '../record';

/**
 * Callers can't pass these two; the other props are spread last and would override them.
 */
type StripProps = Omit<ComponentProps<typeof CategoryStrip>, 'routeTo' | 'moreText'>;

/** The category strip with a blog's routes and texts. */
export function BlogCategoryStrip({ blog, ...strip }: StripProps & { blog: Blog }) {
  return <CategoryStrip routeTo={categoryRoute} moreText={blog.texts.more} {...strip} />;
}
