/*
 * Decides what the cart of one shop shows: its lines through the render function, a loader, an
 * error with a retry, or a notice that the cart is empty.
 */
import { faCartShopping } from '@fortawesome/free-solid-svg-icons';
import type { ReactNode } from 'react';
import { PreLoader } from '@/components/loader/PreLoader';
import { KivErrorWithImage } from '@/components/status/KivErrorWithImage';
import { Notice } from '../parts/Notice';
import type { Shop } from '../record';
import type { Setting } from '../replies';
import { type ShopCart, ShopCartController, useShopCart } from './shopCart';
import { cartTexts } from './shopCartState';
import { reportFailure } from './useAction';

interface CartContentProps {
  shop: Shop;
  setting: Setting;
  children: (lines: ShopCart[]) => ReactNode;
}

/** Renders its children when the cart has lines, and otherwise says why it has none. */
export function CartContent({ shop, setting, children }: CartContentProps) {
  const { status, lines } = useShopCart(shop.id);
  // Tested before the status, so lines that are there stay on screen whatever status the box
  // reports.
  if (lines.length > 0) return children(lines);
  if (status === 'loading') return <PreLoader padding={48} />;
  if (status === 'error') {
    // A failed opening is forgotten by openShopCartBox, so this call starts a new one instead of
    // returning the old rejection.
    const retry = () => void ShopCartController.openShopCartBox().catch(reportFailure);
    return <KivErrorWithImage message={cartTexts.failed} onRetry={retry} />;
  }
  const image = setting.empty_shop_cart_image;
  return <Notice image={image} icon={faCartShopping} text="سبد خرید شما خالی است!" />;
}
