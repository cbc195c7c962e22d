import { useBox } from './box';
import { boxes, type ShopCart } from './records';

/** A line of the cart: the shop's panel id, the product, the chosen property combination. */
export type CartPlace = [pageId: string, id: string, propertyKey: string];

/** What the panel says of a product now. */
export interface CurrentOffer {
  price: number;
  discountPrice: number;
  maxBuy: number;
  /** The count that the panel was asked for. */
  purchaseNumber: number;
}

const staleAfter = 72;
let opened: Promise<void> | undefined;

/** The carts of both shops, in one box. */
export const ShopCartController = {
  /** For a shop's page that opens. The first one of a launch empties a cart that has grown stale. */
  openShopCartBox(): Promise<void> {
    opened ??= emptyIfStale();
    return opened;
  },

  addItemToShopCart(line: Omit<ShopCart, 'date'>): Promise<void> {
    const date = new Date().toISOString();
    return boxes.shopCart.put(keyOf(line.pageId, line.id, line.propertyKey), { ...line, date });
  },

  removeItemFromShopCart(...place: CartPlace): Promise<void> {
    return boxes.shopCart.delete(keyOf(...place));
  },

  /** One more, or with -1 one less. The bounds are the page's business. */
  async changeItemCount(by: 1 | -1, ...place: CartPlace): Promise<void> {
    await changeLine(place, (line) => ({ ...line, count: line.count + by }));
  },

  /** Brings a line up to date; tells whether there was anything to change. */
  async checkAndUpdateCurrentShopCartItem(
    offer: CurrentOffer,
    ...place: CartPlace
  ): Promise<boolean> {
    let changed = false;
    await changeLine(place, (line) => {
      changed = isOutdated(line, offer);
      return changed ? reprice(line, offer) : line;
    });
    return changed;
  },
};

const keyOf = (...place: CartPlace) => place.join('-');

async function emptyIfStale(): Promise<void> {
  const lines = [...(await boxes.shopCart.open()).values()];
  if (isStale(lines)) await boxes.shopCart.clear();
}

/** One old line is enough, of whichever shop; only whole hours count. */
export const isStale = (lines: Pick<ShopCart, 'date'>[], now = Date.now()): boolean =>
  lines.some(({ date }) => Math.floor((now - Date.parse(date)) / 3_600_000) > staleAfter);

const changeLine = (place: CartPlace, make: (line: ShopCart) => ShopCart) =>
  boxes.shopCart.change(keyOf(...place), (line) => {
    if (!line) throw new Error(`Not in the cart: ${keyOf(...place)}`);
    return make(line);
  });

const isOutdated = (line: ShopCart, offer: CurrentOffer): boolean =>
  line.price !== offer.price ||
  line.discountPrice !== offer.discountPrice ||
  line.maxBuy !== offer.maxBuy;

function reprice(line: ShopCart, offer: CurrentOffer): ShopCart {
  const { purchaseNumber, ...current } = offer;
  const limit = Math.trunc(current.maxBuy);
  const tooMany = current.maxBuy !== -1 && purchaseNumber > limit;
  return { ...line, ...current, count: tooMany ? limit : line.count };
}

/** One shop's cart and what it costs. */
export function useShopCart(pageId: string) {
  const { status, records } = useBox(boxes.shopCart);
  const lines = [...records.values()].filter((line) => line.pageId === pageId);
  return { status, lines, ...cartTotals(lines) };
}

export function cartTotals(lines: ShopCart[]) {
  const sum = (value: (line: ShopCart) => number) =>
    lines.reduce((total, line) => total + value(line) * line.count, 0);
  const itemsPrice = sum(({ price }) => price);
  const itemsDiscountPrice = sum(({ price, discountPrice }) => discountPrice || price);
  return {
    shopCartItemCount: sum(() => 1),
    itemsPrice,
    /** What is to be paid. */
    itemsDiscountPrice,
    discountDifference: itemsPrice - itemsDiscountPrice,
  };
}
