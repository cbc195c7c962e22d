import { type ComponentProps, memo } from 'react';
import { KivColumnCard } from '@/components/card/KivColumnCard';
import { KivRowCard } from '@/components/card/KivRowCard';
import { KivText } from '@/components/card/KivText';
import { KivImageNetwork } from '@/components/image/KivImage';
import { routeOf } from '@/core/router/routeParse';
import { usePageLink } from '@/core/router/useLink';
import type { BlogPostRes } from '../replies';

/** Links to a post and passes along the list's data, which the page shows until its reply arrives. */
export const usePostLink = (post: BlogPostRes) =>
  usePageLink(routeOf('this', 'post', post.id), post);

/** Memoised, so that loading another page doesn't re-render the existing rows. */
export const PostRow = memo(({ post }: { post: BlogPostRes }) => {
  const link = usePostLink(post);
  return (
    <KivRowCard image={<KivImageNetwork src={post.cover} />} height={140} {...link}>
      <KivText look="highlight" lines={1}>
        {post.category[0]}
      </KivText>
      <KivText look="title" lines={2}>
        {post.title}
      </KivText>
      <KivText lines={2}>{post.excerpt_desc}</KivText>
      <KivText look="subtitle" lines={1}>
        {post.date}
      </KivText>
    </KivRowCard>
  );
});

interface PostColumnProps extends Partial<ComponentProps<typeof KivColumnCard>> {
  post: BlogPostRes;
  /** The maximum number of lines for the title and for the excerpt. */
  lines?: number;
}

export function PostColumn({ post, lines = 2, ...card }: PostColumnProps) {
  const link = usePostLink(post);
  return (
    <KivColumnCard image={<KivImageNetwork src={post.cover} />} {...card} {...link}>
      <KivText look="title" lines={lines}>
        {post.title}
      </KivText>
      <KivText look="subtitle" lines={lines}>
        {post.excerpt_desc}
      </KivText>
      <KivText look="highlight" lines={1}>
        {post.date}
      </KivText>
    </KivColumnCard>
  );
}
