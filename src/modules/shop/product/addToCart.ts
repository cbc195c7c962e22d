/*
 * Tells whether a product is for sale and puts one piece of the chosen variant into the cart. The
 * cart limit of app-store payment is checked first, then the offer, and only then is the cart line
 * built and handed to ShopCartController. Success, refusal and a failed addition each end in a
 * snack bar.
 */
import { showSnackBar } from '@/components/status/showSnackBar';
import { faultText } from '@/core/device/fault';
import { storedImage } from '@/core/storage/records';
import { ShopCartController } from '../cart/shopCart';
import type { Shop } from '../record';
import { type Offer, type Product, usesAppStore } from '../replies';
import type { LoadedProductView } from './productView';

const onlyOne =
  'به دلیل استفاده از درگاه پرداخت های کافه بازار یا مایکت در این فروشگاه، امکان افزودن بیش از یک محصول به سبد خرید وجود ندارد';

/** False for sold-out goods, and for videos that are free or already bought. */
export const isForSale = (shop: Shop, product: Product): boolean =>
  shop.sells === 'goods'
    ? product.max_buy !== 0
    : product.real_price !== 0 && !product.userPurchasedItem;

/** Puts one of the chosen variant into the cart, or tells the user why it can't. */
export async function addToCart(view: LoadedProductView, itemsInCart: number): Promise<void> {
  const { offer } = view.variant;
  // One item already in the cart is enough to refuse; an empty cart passes.
  if (usesAppStore(view.setting) && itemsInCart > 0) return void showSnackBar(onlyOne);
  // A missing offer means that the shop lacks this combination, and a max_buy of 0 that it is sold
  // out. A value of -1 passes.
  if (!offer || offer.max_buy === 0)
    return void showSnackBar('کالایی با ویژگی های انتخابی شما موجود نیست', { duration: 2000 });
  try {
    // Awaited, so that the success message follows a finished addition and a rejection reaches the
    // catch.
    await ShopCartController.addItemToShopCart(cartLineOf(view, offer));
    showSnackBar('این محصول به سبد خرید شما اضافه شد', { lasting: true });
  } catch (error) {
    console.error("The product can't be added to the cart:", error);
    showSnackBar(faultText('محصول به سبد خرید اضافه نشد. لطفا دوباره تلاش کنید.', error));
  }
}

/**
 * Prices, limit and sku come from the variant's offer, not from the product, whose own price can
 * differ. A video is limited to one.
 */
const cartLineOf = ({ shop, product, variant }: LoadedProductView, offer: Offer) => ({
  pageId: shop.id,
  id: product.id,
  propertyKey: variant.propertiesString,
  properties: variant.propertiesName,
  title: product.title,
  ...storedImage(product.image),
  price: offer.real_price,
  discountPrice: offer.discount_price,
  count: 1,
  maxBuy: shop.sells === 'videos' ? 1 : offer.max_buy,
  sku: offer.sku,
});
