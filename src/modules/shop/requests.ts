import type { GenericSchema } from 'valibot';
import type { ApiManSetuper } from '@/core/api/apiMan';
import { type PanelModule, panelUrl } from '@/core/api/panelUrl';

/** The price range and the sort order that the user chose. They are always sent together. */
export interface Filter {
  price: { min: number; max: number };
  sort: string;
}

export interface Products {
  page: number;
  limit: number;
  /** All categories if not given. */
  catId?: string;
  filter?: Filter;
  search?: string;
}

/** The sections that a page requests from "shopGeneral". */
export interface ShopReqParts {
  specialProducts?: boolean;
  setting?: boolean;
  /** An empty id asks for the top level. */
  categories?: { parentCatId: string };
  oneCategory?: { catId: string };
  products?: Products;
  freeProducts?: Products;
  /** `userId` is empty when nobody is signed in. */
  product?: { productId: string; userId: string };
  commentOfProduct?: { page: number; limit: number; productId: string };
}

/** Builds the request body, with its keys in the order that the panel expects. */
export function ShopReq(parts: ShopReqParts) {
  return {
    specialProducts: parts.specialProducts ? {} : undefined,
    setting: parts.setting ? {} : undefined,
    categoriesWithProducts: {},
    categories: parts.categories,
    oneCategory: parts.oneCategory,
    products: parts.products && productsPart(parts.products),
    freeProducts: parts.freeProducts && productsPart(parts.freeProducts),
    product: parts.product,
    commentOfProduct: parts.commentOfProduct,
  };
}

/** `sort` never changes: the order that the user chose goes in `filter.sort`. */
function productsPart({ page, limit, catId = '', filter, search }: Products) {
  return { page, limit, catId, filter: filter ?? null, sort: { date: -1 }, search: search ?? null };
}

export const shopGeneral = <Res>(
  shop: PanelModule,
  schema: GenericSchema<unknown, Res>,
): ApiManSetuper<Res> => ({ url: panelUrl(shop, 'shopGeneral'), schema });
