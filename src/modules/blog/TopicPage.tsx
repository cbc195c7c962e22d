/*
 * Shows a blog's top posts under a menu button. The list is read from topicPost rather than posts,
 * and its first entry is treated as a lead only under the 'leadPost' layout.
 */
import type { PageProps } from '@/core/router/moduleTemplate';
import { MenuButton } from '@/skeletons/Parent';
import { BlogPage } from './parts/BlogPage';
import { PostList } from './parts/PostList';
import type { Blog } from './record';
import { TopicState } from './states';

/** The posts that the editors have marked as top posts. */
export default function TopicPage({ instance: blog }: PageProps<Blog>) {
  const { texts, layouts } = blog;
  return (
    <BlogPage
      blog={blog}
      kind="topic"
      title={texts.topPosts}
      actions={<MenuButton />}
      state={TopicState(blog)}
    >
      {({ topicPost }) => <PostList posts={topicPost} lead={layouts.topic === 'leadPost'} />}
    </BlogPage>
  );
}
