/*
 * Serves the music album's pages, comments and votes. One Album is created with the endpoints and
 * shared by them, so a comment added through one is there for the next general request. That
 * general request names the sections it wants, and answer fills just those.
 */
import * as v from 'valibot';
import { Album, setting as albumSetting } from '../content/album.ts';
import { findById } from '../content/ids.ts';
import { type Endpoints, posted } from '../endpoint.ts';
import { AddCommentRequest, VoteRequest } from './blog.requests.ts';
import {
  categorySections,
  count,
  id,
  idOrAll,
  page,
  rating,
  sortAndSearch,
  wanted,
} from './requestParts.ts';

/** Selects the sections of the reply. The keys must be in this order. */
const AlbumRequest = v.pipe(
  v.strictObject({
    setting: v.optional(wanted),
    ...categorySections,
    allMusic: v.optional(
      v.strictObject({ page: count, limit: count, catId: idOrAll, ...sortAndSearch }),
    ),
    commentOfMusic: v.optional(v.strictObject({ page: count, limit: count, musicId: id })),
  }),
  v.check(
    ({ setting, allMusic }) => !setting === !allMusic,
    '"setting" and "allMusic" go together',
  ),
);

/**
 * The rating is text in half steps from "0.5" to "5.0", with one decimal: "4.5" passes, "4" and
 * "5.5" do not.
 */
const AddVoteRequest = v.strictObject({ vote: v.strictObject({ musicId: id, vote: rating }) });

export function albumEndpoints(): Endpoints {
  const album = new Album();
  return {
    albumMusicGeneral: posted(AlbumRequest, (request) => answer(request, album)),
    'comments/add': posted(AddCommentRequest, ({ comment }) => album.comments.add(comment)),
    'comments/likeDislike': posted(VoteRequest, ({ likeDislike }) =>
      album.comments.vote(likeDislike),
    ),
    addVote: posted(AddVoteRequest, ({ vote }) => {
      findById(album.musics, vote.musicId);
      // The music found and the rating are not stored, so the reply is the same for each accepted
      // rating.
      return { status: 'success' };
    }),
  };
}

function answer(request: v.InferOutput<typeof AlbumRequest>, album: Album) {
  const { setting, categories, oneCategory, allMusic, commentOfMusic: comments } = request;
  // A requested section without parameters is an empty object, which is truthy, so "&&" goes on to
  // the content. A section not requested stays undefined. Lists are searched first and cut
  // afterwards: page 3 with limit 10 takes matches 20 to 29, counted from zero.
  return {
    setting: setting && albumSetting,
    categories: categories && album.categoriesUnder(categories.parentCatId),
    oneCategory: oneCategory && findById(album.categories, oneCategory.catId),
    allMusic: allMusic && page(album.find(allMusic.catId, allMusic.search), allMusic),
    commentOfMusic: comments && page(album.comments.of(comments.musicId), comments),
  };
}
