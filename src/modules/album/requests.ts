import { pageSize } from '@/core/state/paging';

/** The sections that a page wants in the reply. */
export interface AlbumMusicReq {
  setting?: true;
  /** The children of this category; an empty string means the top level. */
  categoriesOf?: string;
  oneCategory?: string;
  allMusics?: { page: number; catId?: string; search?: string };
  commentOfMusic?: { page: number; musicId: string };
}

/** Returns the request body with its keys in the panel's order. Unset sections are omitted. */
export function toJson(request: AlbumMusicReq) {
  const { setting, categoriesOf, oneCategory, allMusics, commentOfMusic: comments } = request;
  return {
    setting: setting && {},
    categories: categoriesOf === undefined ? undefined : { parentCatId: categoriesOf },
    oneCategory: oneCategory === undefined ? undefined : { catId: oneCategory },
    allMusic: allMusics && {
      page: allMusics.page,
      limit: pageSize,
      catId: allMusics.catId ?? '',
      sort: { date: -1 },
      search: allMusics.search ?? null,
    },
    commentOfMusic: comments && { page: comments.page, limit: pageSize, musicId: comments.musicId },
  };
}
