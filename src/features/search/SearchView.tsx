import { type ReactNode, useState } from 'react';
import { SearchField } from '@/components/form/SearchField';
import { ReachEnd } from '@/components/status/ReachEnd';
import { LoadStatus } from '@/components/status/StateStatusBuilder';
import { useSubject } from '@/core/state/subject';
import { CategoryFilter, type CategoryFilterProps } from './CategoryFilter';
import styles from './SearchView.module.css';
import type { SearchState } from './searchState';

interface SearchViewProps<Res> {
  search: SearchState<Res>;
  layout?: CategoryFilterProps['layout'];
  /** Renders the results. */
  children: (resData: Res) => ReactNode;
}

/** The body of a search page: the field, the category filter and the paged results. */
export function SearchView<Res>({ search, layout = 'row', children }: SearchViewProps<Res>) {
  const query = useSubject(search.query);
  // Only the user starts a search, so this doesn't request missing results like `useController`.
  const { resData } = useSubject(search.results.subject);
  const [text, setText] = useState('');
  const submit = () => {
    void search.submit({ text });
    // Retries the categories if they failed to load.
    void search.filter.categories.getFirstWithLoading();
  };
  return (
    <>
      <div className={styles.field}>
        <SearchField value={text} onChange={setText} onSearch={submit} />
      </div>
      <CategoryFilter
        controller={search.filter.categories}
        layout={layout}
        chosen={query.category}
        onChoose={(category) => search.submit({ text, category })}
      />
      {text && query.text && (
        <>
          {resData === undefined ? (
            <LoadStatus controller={search.results} onRetry={submit} />
          ) : (
            children(resData)
          )}
          <ReachEnd controller={search.results} />
        </>
      )}
    </>
  );
}
