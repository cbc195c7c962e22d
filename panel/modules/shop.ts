/*
 * Serves a shop's pages, slides, comments and votes from the store it is given. The general
 * handler fills the sections named in the request, while the slideshows have their own check
 * because their body is not sent as JSON.
 */
import { type Store, summaryOf } from '../content/shop/store.ts';
import { type Endpoint, type Endpoints, expectPost, posted } from '../endpoint.ts';
import { Refusal } from '../refusal.ts';
import { AddCommentRequest, VoteRequest } from './blog.requests.ts';
import { page } from './requestParts.ts';
import { AddVoteRequest, ShopRequest } from './shop.requests.ts';
import type { Slide } from './slideshow.ts';

/** The endpoints of a shop's browsing pages. */
export function shopEndpoints(store: Store): Endpoints {
  const { top, banner, ads } = store.stock.slides;
  // One handler serves two endpoint names, so both accept the same requests.
  const general = posted(ShopRequest, (request) => answer(request, store));
  return {
    shopGeneral: general,
    categories: general,
    onlineSlideshow: plainSlideshow(top),
    onlineBannerSlideshow: plainSlideshow(banner),
    onlineAdsSlideshow: plainSlideshow(ads),
    'comments/add': posted(AddCommentRequest, ({ comment }) => store.comments.add(comment)),
    'comments/likeDislike': posted(VoteRequest, ({ likeDislike }) =>
      store.comments.vote(likeDislike),
    ),
    addVote: posted(AddVoteRequest, ({ vote }) => {
      // The product found is not used further and the rating is not stored.
      store.product(vote.productId);
      return { status: 'success' };
    }),
  };
}

/** The shops request their slides with the body "null", labelled as plain text. */
const plainSlideshow =
  (data: Slide[]): Endpoint =>
  (call) => {
    expectPost(call, /^text\/plain; charset=utf-8$/i);
    // The body is compared as text, without parsing, so even a space around "null" is refused.
    if (call.body.toString() !== 'null') throw new Refusal(400, 'body: null expected');
    return { status: true, data };
  };

/** Returns each requested section under the same key as in the request. */
function answer(request: ShopRequest, store: Store): Record<string, unknown> {
  const { specialProducts, setting, categories, oneCategory, products, freeProducts } = request;
  const { product, commentOfProduct: comments } = request;
  // Free products are picked before paging. If 35 products match and 4 are free, page 1 with limit
  // 10 shows those 4; paging first would scatter them over several short pages.
  const free = freeProducts && store.find(freeProducts).filter((one) => one.real_price === 0);
  // "categoriesWithProducts" depends on the "categories" section: it is filled only when that asks
  // for the top level with an empty parent id, and is otherwise an empty list, never undefined.
  // Products are shortened to summaries after paging, so only those on the page are converted.
  return {
    specialProducts: specialProducts && store.specialProducts(),
    setting: setting && store.stock.setting,
    categoriesWithProducts: categories?.parentCatId === '' ? store.categoriesWithProducts() : [],
    categories: categories && store.categoriesUnder(categories.parentCatId),
    oneCategory: oneCategory && store.category(oneCategory.catId),
    products: products && page(store.find(products), products).map(summaryOf),
    freeProducts: free && page(free, freeProducts).map(summaryOf),
    product: product && store.productFor(product.userId, product.productId),
    commentOfProduct: comments && page(store.comments.of(comments.productId), comments),
  };
}
