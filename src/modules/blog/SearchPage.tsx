/*
 * Runs the blog's search page: SearchView works on one search object and passes each reply to the
 * child function, which puts a heading above the posts only if there are some.
 */
import { useState } from 'react';
import { SectionHeading } from '@/components/list/SectionHeading';
import type { PageProps } from '@/core/router/moduleTemplate';
import { SearchView } from '@/features/search/SearchView';
import { Parent } from '@/skeletons/Parent';
import { blogSearch } from './blogSearch';
import { PostList } from './parts/PostList';
import type { Blog } from './record';

export default function SearchPage({ instance: blog }: PageProps<Blog>) {
  // The initializer runs once per mount, so re-renders keep the same search.
  const [search] = useState(() => blogSearch(blog));
  return (
    <Parent skeleton={blog.skeletons.search} title="جستجو">
      <SearchView search={search} layout={blog.layouts.search}>
        {({ posts }) => (
          <>
            {posts.length > 0 && <SectionHeading title={blog.texts.latestPosts} />}
            <PostList posts={posts} />
          </>
        )}
      </SearchView>
    </Parent>
  );
}
