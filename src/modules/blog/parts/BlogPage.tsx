import { ContentPage, type ContentPageProps } from '@/features/page/ContentPage';
import { usePreparedPages } from '@/features/page/usePreparedPages';
import { type Blog, type BlogPageKind, blogPageKinds } from '../record';
import { SlidesState } from '../states';

interface BlogPageProps<Res> extends Omit<ContentPageProps<Res>, 'skeleton' | 'slides'> {
  blog: Blog;
  kind: BlogPageKind;
  /** Starts with the blog's slides. */
  slideshow?: boolean;
}

/** A content page in the blog's skeleton for its kind. Without a title it has no bar. */
export function BlogPage<Res>({ blog, kind, slideshow, ...page }: BlogPageProps<Res>) {
  usePreparedPages(blog, blogPageKinds);
  const slides = slideshow
    ? { controller: SlidesState(blog), height: blog.mediaHeight, captions: false }
    : undefined;
  const bare = page.title === undefined;
  return <ContentPage skeleton={blog.skeletons[kind]} slides={slides} bare={bare} {...page} />;
}
