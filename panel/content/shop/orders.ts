import { dated } from '../dates.ts';
import type { Store } from './store.ts';
import type { Product } from './types.ts';

/** Takes a tenth off the products' price, in either shop. */
export const sampleCode = 'NARVIL10';

export interface OrderLine {
  id: string;
  purchase_number: string;
  propertyOfProduct?: string;
}

type Invoice = ReturnType<Orders['quote']> & {
  factor_id: string;
  tracking_code: string;
  userId: string;
} & ReturnType<typeof dated>;

/** One shop's prices at the till, and the invoices of what has been paid. */
export class Orders {
  /** Newest first. */
  #invoices: Invoice[] = [];

  constructor(readonly store: Store) {}

  /** What the lines cost now. The panel computes this itself and trusts no amount from the app. */
  quote(lines: OrderLine[], code = '') {
    const products = lines.map((line) => this.#priced(line));
    const sum = (each: (product: (typeof products)[number]) => number) =>
      products.reduce((total, one) => total + each(one) * Number(one.purchase_number), 0);
    const rate = (name: string) => Number(this.store.stock.setting[name] ?? 0);
    const totalPrice = sum((one) => one.discount_price || one.real_price);
    const totalDiscount = code === sampleCode ? Math.trunc(totalPrice / 10) : 0;
    const postage = rate('flat_rate') + sum(() => rate('quantity_rate'));
    const tax = Math.trunc(totalPrice * (rate('tax_rate') / 100));
    const price = totalPrice + postage + tax - totalDiscount;
    return { products, totalPrice, totalDiscount, postage, tax, price };
  }

  /** Records a paid order: from now on the user has bought its products. */
  add(paid: Omit<Invoice, keyof ReturnType<typeof dated>>, date = new Date()): void {
    if (!paid.userId) return;
    this.#invoices.unshift({ ...paid, ...dated(date) });
    const bought = this.store.purchased.get(paid.userId) ?? [];
    const ids = paid.products.map(({ id }) => id);
    this.store.purchased.set(paid.userId, new Set([...ids, ...bought]));
  }

  /** Adds sample orders for a user: a paid one for each list of products, newest first. */
  addSamples(userId: string, orders: string[][]): this {
    for (const [index, ids] of [...orders.entries()].reverse()) {
      const lines = ids.map((id) => {
        const [propertyOfProduct] = Object.keys(this.store.product(id).property_of_product ?? {});
        return { id, purchase_number: '1', propertyOfProduct };
      });
      const factor_id = sampleFactorId(index + 1);
      const tracking_code = String(47_900_000 - index * 1291);
      const date = new Date(Date.now() - (3 + index * 11) * 86_400_000);
      this.add({ ...this.quote(lines), userId, factor_id, tracking_code }, date);
    }
    return this;
  }

  invoicesOf(userId: string): Invoice[] {
    return this.#invoices.filter((invoice) => invoice.userId === userId);
  }

  #priced({ id, purchase_number, propertyOfProduct: property = '' }: OrderLine) {
    const product = this.store.product(id);
    const offer = this.store.offerOf(id, property) ?? { ...product, max_buy: 0 };
    const { real_price, discount_price, max_buy = 1 } = offer;
    return {
      id,
      title: product.title,
      image: product.image ?? product.cover,
      purchase_number,
      property,
      propertyTxt: variantName(product, property),
      real_price,
      discount_price,
      max_buy,
      untilPrice: real_price,
      endPrice: discount_price,
    };
  }
}

/** The id of a sample invoice; number 1 is the newest. */
export const sampleFactorId = (number: number): string => `f1${String(number).padStart(22, '0')}`;

/** A variant key is "PROPERTY_POSITION", once for each property. */
function variantName({ property = [] }: Product, key: string): string {
  const positions = key.split('_').filter((_, index) => index % 2 === 1);
  const names = positions.map((position, index) => {
    const { color_details, details } = property[index] ?? {};
    return color_details?.[Number(position)]?.text ?? details?.[Number(position)];
  });
  return names.join(' - ');
}
