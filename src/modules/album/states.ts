/** The controllers of the album's pages. Each is created on first use and cached in `GlobalState`. */
import * as v from 'valibot';
import { type PanelModule, panelUrl } from '@/core/api/panelUrl';
import type { ModuleInstance } from '@/core/router/moduleTemplate';
import { GlobalState } from '@/core/state/globalState';
import { ofEach } from '@/core/state/ofEach';
import { pagedBy } from '@/core/state/paging';
import { ApiBlocStateController, type ControllerOptions } from '@/core/state/stateController';
import { type SearchQuery, SearchState } from '@/features/search/searchState';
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
export const MainState = ofEach('main', (album: ModuleInstance, id) =>
  musicList(album, MusicListRes, (page) => inCategory(id, page)),
);

/** Shared by the all-musics page and the "all" tab, which send the same request. */
export const AllMusicsState = (album: ModuleInstance) =>
  GlobalState.get(album, 'all_musics', () =>
    musicList(album, MusicListRes, (page) => ({ allMusics: { page } })),
  );

export const CategoryState = ofEach('category', (album: ModuleInstance, id) =>
  musicList(album, CategoryPageRes, (page) => ({ ...inCategory(id, page), oneCategory: id })),
);

export const CategoryListState = (album: ModuleInstance) =>
  GlobalState.get(album, 'category_list', () => categoryList(album, { categoriesOf: '' }));

export const SubCategoryListState = ofEach('sub_category_list', (album: ModuleInstance, id) =>
  categoryList(album, { categoriesOf: id, oneCategory: id }),
);

export const CommentState = ofEach(
  'comment',
  (album: ModuleInstance, musicId) =>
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

/** Creates the state of one visit to the search page. */
export const newSearch = (album: ModuleInstance) =>
  new SearchState<MusicListRes>(album, {
    categories: callOf(album, FilterCategories, () => ({ categoriesOf: '' })),
    results: (query) => searchResults(album, query),
  });
