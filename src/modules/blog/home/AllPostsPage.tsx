import { SectionHeading } from '@/components/list/SectionHeading';
import type { PageProps } from '@/core/router/moduleTemplate';
import { BlogPage } from '../parts/BlogPage';
import { PostList } from '../parts/PostList';
import { TopBand } from '../parts/TopBand';
import type { Blog } from '../record';
import { blogState } from '../states';

/** All of a blog in one list: slides, top posts, then every post. */
export default function AllPostsPage({ instance: blog }: PageProps<Blog>) {
  return (
    <BlogPage blog={blog} kind="structure6_all_tab" state={blogState.allPosts(blog)} slideshow>
      {({ topicPost, posts }) => (
        <>
          <TopBand blog={blog} posts={topicPost} />
          {posts.length > 0 && <SectionHeading title={blog.texts.latestPosts} />}
          <PostList posts={posts} />
        </>
      )}
    </BlogPage>
  );
}
