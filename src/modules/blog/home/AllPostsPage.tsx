/*
 * Fills the tab with all posts of a blog. BlogPage is asked for the slideshow and passes one reply
 * to the child function, which splits it into the band of top posts and the list below.
 */
import { SectionHeading } from '@/components/list/SectionHeading';
import type { PageProps } from '@/core/router/moduleTemplate';
import { BlogPage } from '../parts/BlogPage';
import { PostList } from '../parts/PostList';
import { TopBand } from '../parts/TopBand';
import type { Blog } from '../record';
import { AllPostsState } from '../states';
import { HomeEmptyText } from './HomeEmptyText';

/** The slides, the top posts and then all posts, in one list. */
export default function AllPostsPage({ instance: blog }: PageProps<Blog>) {
  // Heading and list appear together or not at all, and HomeEmptyText receives both lists.
  return (
    <BlogPage blog={blog} kind="structure6_all_tab" state={AllPostsState(blog)} slideshow>
      {({ topicPost, posts }) => (
        <>
          <TopBand blog={blog} posts={topicPost} />
          {posts.length > 0 && (
            <>
              <SectionHeading title={blog.texts.latestPosts} />
              <PostList posts={posts} />
            </>
          )}
          <HomeEmptyText blog={blog} lists={[topicPost, posts]} />
        </>
      )}
    </BlogPage>
  );
}
