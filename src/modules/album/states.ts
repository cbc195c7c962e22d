/** The controllers of the album's pages. Each is created on first use. */
import * as v from 'valibot';
import { type PanelModule, panelUrl } from '@/core/api/panelUrl';
import type { ModuleInstance } from '@/core/router/moduleTemplate';
import { perInstance } from '@/core/state/globalState';
import { pagedBy } from '@/core/state/paging';
import { ApiBlocStateController, type ControllerOptions } from '@/core/state/stateController';
import { SearchFilter, type SearchQuery, SearchState } from '@/features/search/searchState';
import { CategoryListRes, CategoryPageRes, CommentsRes, MusicListRes } from './replies';
import { type AlbumMusicReq, toJson } from './requests';

type Schema<Res> = v.GenericSchema<unknown, Res>;
type PagedRequest = (page: number) => AlbumMusicReq;

export const panelModule = ({ id }: ModuleInstance): PanelModule => ({ type: 'AlbumMusic', id });

const callOf = <Res>(
  album: ModuleInstance,
  schema: Schema<Res>,
  request: PagedRequest,
): Pick<ControllerOptions<Res>, 'apiSetuper' | 'request'> => ({
  apiSetuper: { url: panelUrl(panelModule(album), 'albumMusicGeneral'), schema },
  request: (page) => toJson(request(page)),
});

/** A paged list of music. Every page repeats all sections of the first request. */
const musicList = <Res extends MusicListRes>(
  album: ModuleInstance,
  schema: Schema<Res>,
  request: PagedRequest,
) =>
  new ApiBlocStateController({
    ...callOf(album, schema, (page) => ({ setting: true, ...request(page) })),
    paging: pagedBy<'allMusic', Res>('allMusic'),
  });

const categoryList = (album: ModuleInstance, request: AlbumMusicReq) =>
  new ApiBlocStateController(callOf(album, CategoryListRes, () => request));

const inCategory = (id: string, page: number): AlbumMusicReq => ({
  categoriesOf: id,
  allMusics: { page, catId: id },
});

/** The home page uses the empty id, which stands for the top level; a category tab its own. */
export const MainState = perInstance((album: ModuleInstance, id: string) =>
  musicList(album, MusicListRes, (page) => inCategory(id, page)),
);

/** Shared by the all-musics page and the "all" tab, which send the same request. */
export const AllMusicsState = perInstance((album: ModuleInstance) =>
  musicList(album, MusicListRes, (page) => ({ allMusics: { page } })),
);

export const CategoryState = perInstance((album: ModuleInstance, id: string) =>
  musicList(album, CategoryPageRes, (page) => ({ ...inCategory(id, page), oneCategory: id })),
);

export const CategoryListState = perInstance((album: ModuleInstance) =>
  categoryList(album, { categoriesOf: '' }),
);

export const SubCategoryListState = perInstance((album: ModuleInstance, id: string) =>
  categoryList(album, { categoriesOf: id, oneCategory: id }),
);

export const CommentState = perInstance(
  (album: ModuleInstance, musicId: string) =>
    new ApiBlocStateController<CommentsRes>({
      ...callOf(album, CommentsRes, (page) => ({ commentOfMusic: { page, musicId } })),
      paging: pagedBy('commentOfMusic'),
    }),
);

const FilterCategories = v.pipe(
  CategoryListRes,
  v.transform(({ categories }) => categories),
);

/** Further pages keep the first one's query: the play list asks for them after the field is emptied. */
function searchResults(album: ModuleInstance, currentQuery: () => SearchQuery) {
  let query: SearchQuery;
  return musicList(album, MusicListRes, (page) => {
    if (page === 1) query = currentQuery();
    return { allMusics: { page, catId: query.category, search: query.text } };
  });
}

const filterState = perInstance(
  (album: ModuleInstance) =>
    new SearchFilter(callOf(album, FilterCategories, () => ({ categoriesOf: '' }))),
);

/** Creates the state of one visit to the search page. */
export const newSearch = (album: ModuleInstance) =>
  new SearchState<MusicListRes>(filterState(album), (query) => searchResults(album, query));
