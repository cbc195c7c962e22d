/*
 * Lists the latest posts of a blog. The controller goes to BlogPage, and the posts of its reply go
 * straight to PostList without a lead post.
 */
import type { PageProps } from '@/core/router/moduleTemplate';
import { BlogPage } from './parts/BlogPage';
import { PostList } from './parts/PostList';
import type { Blog } from './record';
import { LastPostState } from './states';

export default function LastPostPage({ instance: blog }: PageProps<Blog>) {
  const { latestPosts } = blog.texts;
  return (
    <BlogPage blog={blog} kind="last_post" title={latestPosts} state={LastPostState(blog)}>
      {({ posts }) => <PostList posts={posts} />}
    </BlogPage>
  );
}
