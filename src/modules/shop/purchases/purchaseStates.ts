/*
 * Keeps the invoices and downloads of a signed-in customer as controllers held per user. A
 * controller ties a panel endpoint to a valibot schema for the reply and a builder for the
 * request. The two lists share one request builder and differ in the array that paging reads,
 * while a single invoice is asked for by its own id.
 */
import * as v from 'valibot';
import { count, list, text } from '@/core/api/fields';
import { panelUrl } from '@/core/api/panelUrl';
import { withUser } from '@/core/session/user';
import { perUser } from '@/core/state/globalState';
import { pagedBy, pageSize } from '@/core/state/paging';
import { ApiBlocStateController } from '@/core/state/stateController';
import type { Shop } from '../record';
import { Product } from '../replies';

/**
 * Shared by the list entry and the single invoice, so a field added here reaches both schemas.
 */
const InvoiceFields = v.object({
  factor_id: text,
  price: v.nullish(v.number()),
  tracking_code: text,
  date: text,
  date_gregorian: text,
});

/** An invoice in a list. `id` is what lists and paging know their items by. */
const SingleMyShoppingRes = v.pipe(
  InvoiceFields,
  v.transform((invoice) => ({ ...invoice, id: invoice.factor_id })),
);
export type SingleMyShoppingRes = v.InferOutput<typeof SingleMyShoppingRes>;

const SingleProductOfFactorRes = v.object({
  title: text,
  propertyTxt: text,
  untilPrice: count,
  /** 0 when there was no discount. */
  endPrice: count,
  image: text,
});
export type SingleProductOfFactorRes = v.InferOutput<typeof SingleProductOfFactorRes>;

/**
 * The spread comes first, because a later key wins: the stricter `factor_id` below replaces the
 * shared one.
 */
const ShopSingleFactorRes = v.object({
  ...InvoiceFields.entries,
  // Required, so that a refusal isn't shown as an empty invoice.
  factor_id: v.string(),
  postage: count,
  tax: count,
  products: list(SingleProductOfFactorRes),
});
export type ShopSingleFactorRes = v.InferOutput<typeof ShopSingleFactorRes>;

/**
 * The array's key is repeated in `pagedBy` below and must change together with it, as must
 * `downloadList`.
 */
const FactorsListPageRes = v.object({ previousPurchases: list(SingleMyShoppingRes) });
const DownloadsListPageRes = v.object({ downloadList: list(Product) });

/**
 * With no user id the request still goes out, with `userId` as ''.
 */
const ShopMyShoppingListReq = (page: number) =>
  withUser(({ userId = '' }) => ({ user: { userId, page, limit: pageSize } }));

// These are dropped when the user changes and after a payment.

export const factorsState = perUser(
  (shop: Shop) =>
    new ApiBlocStateController<v.InferOutput<typeof FactorsListPageRes>>({
      apiSetuper: { url: panelUrl(shop, 'previousPurchases'), schema: FactorsListPageRes },
      request: ShopMyShoppingListReq,
      paging: pagedBy('previousPurchases'),
      // The video shop requests its invoices at every visit.
      hasData: ({ previousPurchases }) => shop.sells === 'goods' && previousPurchases.length > 0,
    }),
);

export const downloadsState = perUser(
  (shop: Shop) =>
    new ApiBlocStateController<v.InferOutput<typeof DownloadsListPageRes>>({
      apiSetuper: { url: panelUrl(shop, 'getDownloadList'), schema: DownloadsListPageRes },
      request: ShopMyShoppingListReq,
      paging: pagedBy('downloadList'),
    }),
);

export const factorState = perUser(
  (shop: Shop, factorId: string) =>
    new ApiBlocStateController({
      apiSetuper: { url: panelUrl(shop, 'getFactor'), schema: ShopSingleFactorRes },
      request: () => withUser(({ userId = '' }) => ({ factor: { userId, factorId } })),
      // An invoice without a tracking code counts as having no data, even if it has products.
      hasData: ({ tracking_code }) => tracking_code !== '',
    }),
);
