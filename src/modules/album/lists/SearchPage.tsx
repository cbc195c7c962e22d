/*
 * Shows a search whose results are a paged list of tracks. The results' controller is also the
 * source for playback, so playing a result can go on to later pages.
 */
import { useState } from 'react';
import type { PageProps } from '@/core/router/moduleTemplate';
import { SearchView } from '@/features/search/SearchView';
import { Parent } from '@/skeletons/Parent';
import { BottomGlobalPlayer } from '../player/BottomGlobalPlayer';
import { darkSkeleton } from '../skeletons';
import { newSearch } from '../states';
import { PagedMusics } from './PagedMusics';

export default function SearchPage({ instance: album }: PageProps) {
  // The lazy initializer keeps one search for as long as the page is mounted. Calling `newSearch`
  // on each render would replace the search and its results.
  const [search] = useState(() => newSearch(album));
  return (
    <Parent skeleton={darkSkeleton} title="جستجو" bottomBar={<BottomGlobalPlayer />}>
      <SearchView search={search} layout="grid">
        {({ allMusic }) => (
          <PagedMusics album={album} source={search.results} musics={allMusic} layout="rows" />
        )}
      </SearchView>
    </Parent>
  );
}
