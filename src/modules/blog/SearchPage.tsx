import { useState } from 'react';
import { SearchField } from '@/components/form/SearchField';
import { ReachEnd } from '@/components/status/ReachEnd';
import { StateStatusBuilder } from '@/components/status/StateStatusBuilder';
import type { PageProps } from '@/core/router/moduleTemplate';
import { useSubject } from '@/core/state/subject';
import { MenuButton, Parent } from '@/skeletons/Parent';
import { CategoryFilter } from './parts/CategoryFilter';
import { PostList } from './parts/PostList';
import { SectionHeading } from './parts/SectionHeading';
import type { Blog } from './record';
import styles from './SearchPage.module.css';
import { searchState } from './searchState';

export default function SearchPage({ instance: blog }: PageProps<Blog>) {
  const [search] = useState(() => searchState(blog));
  const question = useSubject(search.question);
  const [text, setText] = useState('');
  const type = (typed: string) => {
    setText(typed);
    // An emptied field takes its results away.
    if (!typed) void search.ask({ text: '' });
  };
  const submit = () => {
    void search.ask({ text });
    // Categories that didn't come get another chance.
    void search.categories.getFirstWithLoading();
  };
  return (
    <Parent skeleton={blog.skeletons.search} title="جستجو" actions={<MenuButton />}>
      <div className={styles.field}>
        <SearchField value={text} onChange={type} onSearch={submit} />
      </div>
      <CategoryFilter
        controller={search.categories}
        layout={blog.layouts.search}
        chosen={question.category}
        onChoose={(category) => search.ask({ text, category })}
      />
      {question.text && (
        <>
          <StateStatusBuilder controller={search.results}>
            {({ posts }) => (
              <>
                {posts.length > 0 && <SectionHeading title={blog.texts.latestPosts} />}
                <PostList posts={posts} />
              </>
            )}
          </StateStatusBuilder>
          <ReachEnd controller={search.results} />
        </>
      )}
    </Parent>
  );
}
