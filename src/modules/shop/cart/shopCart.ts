import { useEffect } from 'react';
import * as v from 'valibot';
import { text } from '@/core/api/fields';
import { Box, useBox } from '@/core/storage/box';

/** One line of a cart. */
const ShopCart = v.object({
  /** The panel's id of the shop. */
  pageId: text,
  id: text,
  /** The chosen variant; empty for a product without variants. */
  propertyKey: text,
  properties: v.nullish(v.array(v.string()), []),
  title: text,
  imageType: v.fallback(v.picklist(['network', 'local']), 'network'),
  image: text,
  price: v.number(),
  /** The price of one unit after discount; 0 when there is none. */
  discountPrice: v.number(),
  count: v.number(),
  /** The purchase limit: -1 for none, 0 when sold out. */
  maxBuy: v.number(),
  /** When the line was added. */
  date: text,
  sku: text,
});
export type ShopCart = v.InferOutput<typeof ShopCart>;

/** Identifies a line. */
export type LineKey = Pick<ShopCart, 'pageId' | 'id' | 'propertyKey'>;

/** A product's current terms, as the panel reports them. */
export type CurrentOffer = Pick<ShopCart, 'price' | 'discountPrice' | 'maxBuy'>;

/** Holds the carts of both shops. */
export const shopCartBox = new Box('ShopCart', ShopCart);

export const keyOf = ({ pageId, id, propertyKey }: LineKey) => `${pageId}-${id}-${propertyKey}`;

const staleAfterHours = 72;
let opened: Promise<void> | undefined;

export const ShopCartController = {
  /** Opens the box. The first call of a launch empties it if it has gone stale. */
  openShopCartBox(): Promise<void> {
    opened ??= emptyIfStale().catch((error) => {
      opened = undefined;
      throw error;
    });
    return opened;
  },

  async getShopCartListItems(pageId: string): Promise<ShopCart[]> {
    await ShopCartController.openShopCartBox();
    return linesOf(pageId, await shopCartBox.read());
  },

  async addItemToShopCart(line: Omit<ShopCart, 'date'>): Promise<void> {
    await ShopCartController.openShopCartBox();
    await shopCartBox.put(keyOf(line), { ...line, date: new Date().toISOString() });
  },

  removeItemFromShopCart(line: LineKey): Promise<void> {
    return shopCartBox.delete(keyOf(line));
  },

  /** Takes the paid items out of the cart. Those that the user has added since stay. */
  async removePaidItems(line: LineKey & Pick<ShopCart, 'count'>): Promise<void> {
    await shopCartBox.change(keyOf(line), (stored) => {
      const count = (stored?.count ?? 0) - line.count;
      return stored && count > 0 ? { ...stored, count } : undefined;
    });
  },

  /** Keeps the count between 1 and the purchase limit, however fast the taps come. */
  async changeItemCount(line: LineKey, by: 1 | -1): Promise<void> {
    await shopCartBox.change(
      keyOf(line),
      (stored) => stored && { ...stored, count: allowedCount(stored.count + by, stored.maxBuy) },
    );
  },

  /** Brings a line up to date and returns whether it changed. Skips a product without a line. */
  async checkAndUpdateCurrentShopCartItem(line: LineKey, offer: CurrentOffer): Promise<boolean> {
    let changed = false;
    await shopCartBox.change(keyOf(line), (stored) => {
      if (!stored || !isOutdated(stored, offer)) return stored;
      changed = true;
      return { ...stored, ...offer, count: allowedCount(stored.count, offer.maxBuy) };
    });
    return changed;
  },
};

/** One shop's cart lines and the number of items in them; re-renders on every change. */
export function useShopCart(pageId: string) {
  useEffect(() => {
    // The box logs the failure and reports it through its status.
    ShopCartController.openShopCartBox().catch(() => {});
  }, []);
  const { status, records } = useBox(shopCartBox);
  const lines = linesOf(pageId, records);
  return { status, lines, shopCartItemCount: lines.reduce((sum, { count }) => sum + count, 0) };
}

/** One old line is enough, of whichever shop. Only whole hours count. */
export const isStale = (lines: Pick<ShopCart, 'date'>[], now = Date.now()): boolean =>
  lines.some(({ date }) => Math.floor((now - Date.parse(date)) / 3_600_000) > staleAfterHours);

async function emptyIfStale(): Promise<void> {
  const lines = [...(await shopCartBox.read()).values()];
  if (isStale(lines)) await shopCartBox.clear();
}

const linesOf = (pageId: string, records: ReadonlyMap<string, ShopCart>): ShopCart[] =>
  [...records.values()].filter((line) => line.pageId === pageId);

const isOutdated = (line: ShopCart, offer: CurrentOffer): boolean =>
  line.price !== offer.price ||
  line.discountPrice !== offer.discountPrice ||
  line.maxBuy !== offer.maxBuy;

/** A sold-out line has the count 0, and starts again at 1 when it is restocked. */
const allowedCount = (wanted: number, maxBuy: number): number =>
  Math.min(Math.max(wanted, 1), maxBuy < 0 ? Number.POSITIVE_INFINITY : Math.trunc(maxBuy));
