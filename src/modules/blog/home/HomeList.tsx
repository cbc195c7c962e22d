/*
 * Lays out the home page as one long list from the single reply of MainState. Categories come
 * first, then TopBand with the top posts, then all posts under a heading that is left out with
 * them when there are none.
 */
import { SectionHeading } from '@/components/list/SectionHeading';
import { BlogCategoryStrip } from '../parts/BlogCategoryStrip';
import { BlogPage } from '../parts/BlogPage';
import { PostList } from '../parts/PostList';
import { TopBand } from '../parts/TopBand';
import type { Blog } from '../record';
import { MainState } from '../states';
import { HomeEmptyText } from './HomeEmptyText';

/** The categories, the top posts and then all posts, in one list. */
export function HomeList({ blog }: { blog: Blog }) {
  // Of nine top posts the band gets four, while HomeEmptyText gets the uncut lists.
  return (
    <BlogPage blog={blog} kind="main" title={blog.title} state={MainState(blog)}>
      {({ categories, topicPost, posts }) => (
        <>
          <BlogCategoryStrip
            blog={blog}
            categories={categories}
            more="this/category_list"
            moreInverted
            itemWidth={120}
          />
          <TopBand blog={blog} posts={topicPost.slice(0, 4)} />
          {posts.length > 0 && (
            <>
              <SectionHeading title={blog.texts.latestPosts} />
              <PostList posts={posts} />
            </>
          )}
          <HomeEmptyText blog={blog} lists={[categories, topicPost, posts]} />
        </>
      )}
    </BlogPage>
  );
}
