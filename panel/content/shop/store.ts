import type { ProductQuery } from '../../modules/shop.requests.ts';
import { Comments } from '../comments.ts';
import { findById } from '../ids.ts';
import { reviews } from './common.ts';
import type { Offer, Product, ShopCategory, Stock } from './types.ts';

const payable = ({ discount_price, real_price }: Offer) => discount_price || real_price;

/** The lower the rank, the earlier a product is listed. Without one, the newest come first. */
const ranks: Record<string, (product: Product) => number> = {
  bestsellers: ({ number_buy }) => -number_buy,
  popular: ({ rate }) => -Number(rate),
  cheap: payable,
  expensive: (product) => -payable(product),
  views: ({ number_buy, rate }) => -number_buy * Number(rate),
};

/** One shop of the sample panel. */
export class Store {
  readonly products: Product[];
  readonly comments: Comments;
  /** The ids of the products that each user has bought. */
  readonly purchased = new Map<string, Set<string>>();

  constructor(readonly stock: Stock) {
    this.products = stock.products.map(({ product }) => product);
    this.comments = new Comments(this.products, reviews);
  }

  product(id: string): Product {
    return findById(this.products, id);
  }

  /** A free product is never bought. */
  productFor(userId: string, id: string) {
    const userPurchasedItem = this.purchased.get(userId)?.has(id) ?? false;
    return { ...this.product(id), userPurchasedItem };
  }

  /** The price and stock of a product or of one variant; nothing for a variant that doesn't exist. */
  offerOf(id: string, variantKey = ''): Offer | undefined {
    const product = this.product(id);
    return product.property?.length ? product.property_of_product?.[variantKey] : product;
  }

  category(id: string): ShopCategory {
    return findById(this.stock.categories, id);
  }

  categoriesUnder(parent: string): ShopCategory[] {
    return this.stock.categories.filter((category) => category.parent === parent);
  }

  /** All pages of a query's result. */
  find({ catId = '', filter, search }: Partial<ProductQuery>): Product[] {
    const { min = 0, max = Number.POSITIVE_INFINITY } = filter?.price ?? {};
    const rank = ranks[filter?.sort ?? ''] ?? (() => 0);
    if (catId) this.category(catId);
    return this.stock.products
      .filter(({ category }) => !catId || category.id === catId || category.parent === catId)
      .map(({ product }) => product)
      .filter((product) => payable(product) >= min && payable(product) <= max)
      .filter(({ title }) => title.includes(search ?? ''))
      .sort((one, other) => rank(one) - rank(other));
  }

  categoriesWithProducts() {
    return this.categoriesUnder('')
      .map((category) => ({
        ...category,
        products: this.find({ catId: category.id }).slice(0, 6).map(withImage),
      }))
      .filter(({ products }) => products.length > 0);
  }

  /** An offer that ends starts over, so that there is always one to look at. */
  specialProducts() {
    const now = Math.floor(Date.now() / 1000);
    const discounted = this.products.filter((one) => one.discount_price > 0 && one.max_buy !== 0);
    const special = discounted.slice(0, 12).map((product, index) => {
      const period = (index + 1) * 17_000 + index * 137;
      return { ...summaryOf(product), timer: period - (now % period) };
    });
    return { special, special_cover: this.stock.specialCover };
  }
}

/** The product fields that lists contain. */
export function summaryOf(product: Product) {
  const { id, title, real_price, discount_price, max_buy, number_buy, image, cover } = product;
  return { id, title, real_price, discount_price, max_buy, number_buy, image, cover };
}

/** Under a category, both shops call the picture "image". */
function withImage(product: Product) {
  const { cover, ...summary } = summaryOf(product);
  return { ...summary, image: summary.image ?? cover };
}
