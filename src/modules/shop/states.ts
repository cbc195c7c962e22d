import type { GenericSchema } from 'valibot';
import type { PanelModule } from '@/core/api/panelUrl';
import { withUser } from '@/core/session/user';
import { perInstance, perUser } from '@/core/state/globalState';
import { pagedBy, pageSize } from '@/core/state/paging';
import { ApiBlocStateController, type ControllerOptions } from '@/core/state/stateController';
import type { Shop } from './record';
import {
  CategoryListRes,
  FreeProductsRes,
  LastProductsRes,
  ShopCommentRes,
  ShopDescRes,
  ShopProductRes,
  type Special,
  SpecialProductsRes,
} from './replies';
import { ShopReq, type ShopReqParts, shopGeneral } from './requests';

type Rules<Res> = Pick<ControllerOptions<Res>, 'paging' | 'hasData' | 'refetchOnVisit'>;

/** A controller of the endpoint "shopGeneral". */
export function shopController<Res>(
  shop: PanelModule,
  schema: GenericSchema<unknown, Res>,
  parts: (page: number) => ShopReqParts,
  rules?: Rules<Res>,
) {
  const request = (page: number) => ShopReq(parts(page));
  return new ApiBlocStateController({ apiSetuper: shopGeneral(shop, schema), request, ...rules });
}

/** Offers expire, so every visit requests them again. If that fails, they are kept until one ends. */
export class SpecialState {
  readonly list: ApiBlocStateController<SpecialProductsRes>;
  #offerEnded = false;

  constructor(shop: Shop, withSetting: Shop['requests']['settingWithSpecial'] | 'never') {
    const parts = () => ({
      specialProducts: true,
      setting: withSetting === 'always' || (withSetting === 'whenOfferEnds' && this.#offerEnded),
    });
    this.list = shopController(shop, SpecialProductsRes, parts, {
      refetchOnVisit: true,
      hasData: ({ specialProducts }) => !specialProducts.special.some(hasEnded),
    });
  }

  /** Reloads the offers. Offers that end together share one request. */
  onOfferEnd(): void {
    this.#offerEnded = true;
    void this.list.getFirstWithLoading();
    this.#offerEnded = false;
  }
}

/** An offer that the panel sends as already ended doesn't count. */
const hasEnded = ({ timer, endsAt }: Special) => timer > 0 && endsAt <= Date.now();

/** The state of a shop's list pages: created on first use and kept while the app runs. */
export const shopState = {
  lastProducts: perInstance((shop: Shop) => {
    const setting = shop.requests.settingWithLastProducts;
    const parts = (page: number) => ({ setting, products: { page, limit: pageSize } });
    return shopController(shop, LastProductsRes, parts, {
      paging: pagedBy('products'),
    });
  }),

  freeProducts: perInstance((shop: Shop) => {
    const parts = (page: number) => ({ setting: true, freeProducts: { page, limit: pageSize } });
    return shopController(shop, FreeProductsRes, parts, {
      paging: pagedBy('freeProducts'),
    });
  }),

  special: perInstance((shop: Shop) => new SpecialState(shop, shop.requests.settingWithSpecial)),

  /** The categories under a parent; its id is empty for the top level. */
  categoryList: perInstance((shop: Shop, parentCatId: string) => {
    const withParent = parentCatId !== '' && shop.requests.parentWithSubCategories;
    const oneCategory = withParent ? { catId: parentCatId } : undefined;
    const parts = () => ({ categories: { parentCatId }, oneCategory });
    return shopController(shop, CategoryListRes, parts);
  }),

  /** A product without user data, for the description and technical details pages. */
  productDesc: perInstance((shop: Shop, productId: string) =>
    shopController(shop, ShopDescRes, () => ({ product: { productId, userId: '' } })),
  ),
};

export const productState = perUser((shop: Shop, id: string) =>
  productController(shop, id, ShopProductRes, () => ({ setting: true })),
);

/** A product's comments. The tab's request also asks for the setting; the page's doesn't. */
const commentsWith = ({ setting }: { setting: boolean }) =>
  perUser((shop: Shop, productId: string) => {
    const parts = (page: number) => ({
      setting,
      commentOfProduct: { page, limit: pageSize, productId },
    });
    return productController(shop, productId, ShopCommentRes, parts, {
      paging: pagedBy('commentOfProduct'),
    });
  });

export const commentsTabState = commentsWith({ setting: true });
export const commentState = commentsWith({ setting: false });
export type CommentState = ReturnType<typeof commentState>;

/** Requests a product on behalf of the user, so that the reply says whether they bought it. */
function productController<Res>(
  shop: Shop,
  productId: string,
  schema: GenericSchema<unknown, Res>,
  parts: (page: number) => ShopReqParts,
  rules?: Pick<Rules<Res>, 'paging'>,
) {
  return new ApiBlocStateController({
    apiSetuper: shopGeneral(shop, schema),
    request: (page) =>
      withUser(({ userId = '' }) => ShopReq({ ...parts(page), product: { productId, userId } })),
    ...rules,
  });
}
