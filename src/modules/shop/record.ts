import type { ModuleInstance } from '@/core/router/moduleTemplate';
import type { Gateways } from '@/features/payment/chooseGateway';
import type { Skeleton } from '@/skeletons/skeleton';

/** The pages with a look of their own; all others, and the lists in tabs, have the "default" one. */
type StyledPage =
  | 'default'
  | 'main'
  | 'category'
  | 'categoryList'
  | 'lastProducts'
  | 'special'
  | 'search'
  | 'product'
  | 'productDesc'
  | 'comment'
  | 'addComment'
  | 'cart';

/** One shop of the catalogue. It can be passed wherever a panel module is expected. */
export interface Shop extends ModuleInstance {
  type: 'Shopping' | 'VideoShop';
  title: string;
  /** Goods have stock, variants and postage. Videos can be free and are bought only once. */
  sells: 'goods' | 'videos';
  skeletons: Record<StyledPage, Skeleton>;
  /** The ways to pay. Their merchant codes belong on the panel, not in the app. */
  gateways: Gateways;
  /** The heading of the special offers. */
  specialTitle: string;
  slideshowHeight: number;
  /** The advertisements on the home page have dots. */
  adsDots: boolean;
  /** From `moreFrom` sub-categories on, a category page shows the first `shown` and a "more" button. */
  subCategoryChips: { moreFrom: number; shown: number };
  /** Its comment lists offer neither votes nor a way to write. */
  commentsReadOnly: boolean;
  layouts: {
    /** The top-level categories: names under their pictures, or over them. */
    categoryList: 'cards' | 'buttons';
    /** Where the comment form has its send button. */
    addComment: 'foot' | 'bar';
  };
  /** Where the panel expects different requests from the two shops. */
  requests: {
    searchLimit: number;
    searchCategoriesEndpoint: 'categories' | 'shopGeneral';
    settingWithLastProducts: boolean;
    settingWithSpecial: 'always' | 'whenOfferEnds';
    parentWithSubCategories: boolean;
  };
}
