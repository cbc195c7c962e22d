import { type ReactNode, useState } from 'react';
import { SearchField } from '@/components/form/SearchField';
import { ReachEnd } from '@/components/status/ReachEnd';
import { StateStatusBuilder } from '@/components/status/StateStatusBuilder';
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
  const [text, setText] = useState('');
  const type = (typed: string) => {
    setText(typed);
    // Emptying the field clears the results.
    if (!typed) void search.submit({ text: '' });
  };
  const submit = () => {
    void search.submit({ text });
    // Retries the categories if they failed to load.
    void search.filter.categories.getFirstWithLoading();
  };
  return (
    <>
      <div className={styles.field}>
        <SearchField value={text} onChange={type} onSearch={submit} />
      </div>
      <CategoryFilter
        controller={search.filter.categories}
        layout={layout}
        chosen={query.category}
        onChoose={(category) => search.submit({ text, category })}
      />
      {query.text && (
        <>
          <StateStatusBuilder controller={search.results}>{children}</StateStatusBuilder>
          <ReachEnd controller={search.results} />
        </>
      )}
    </>
  );
}
