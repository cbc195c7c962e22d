/*
 * Shows one button for the chosen variant of a product, which either adds it or opens the cart.
 * Three sources decide its state: the cart, the product and the newer video check. It hides when
 * the product isn't for sale.
 */
import { faCartPlus, faCartShopping } from '@fortawesome/free-solid-svg-icons';
import { KivButton } from '@/components/button/KivButton';
import { useDesign } from '@/core/design/DesignContext';
import { useLink } from '@/core/router/useLink';
import { useSubject } from '@/core/state/subject';
import { useShopCart } from '../cart/shopCart';
import { videoCheck } from '../videos/videoCheck';
import styles from './AddToCartButton.module.css';
import { addToCart, isForSale } from './addToCart';
import type { LoadedProductView } from './productView';

/** Adds the chosen variant to the cart. Once it is there, the button leads to the cart. */
export function AddToCartButton(view: LoadedProductView) {
  const { shop, product, variant } = view;
  const { fab, main } = useDesign();
  const link = useLink();
  const { status, lines, shopCartItemCount } = useShopCart(shop.id);
  // The video check runs at every visit, so it is newer than the product.
  const checked = useSubject(videoCheck(shop, product.id).subject).resData?.product;
  // While the cart loads, it isn't known whether the variant is in it, so no button shows that
  // might add it again.
  if (!isForSale(shop, checked ?? product) || status === 'loading') return null;
  // Both parts must match: the same product in another variant is a different line, and can still
  // be added.
  const isInCart = lines.some(
    ({ id, propertyKey }) => id === product.id && propertyKey === variant.propertiesString,
  );
  const inCartLook = { backgroundColor: main.secondaryColor, textColor: main.onSecondaryColor };
  return (
    <div className={styles.bar}>
      <KivButton
        wide
        options={isInCart ? { ...fab, ...inCartLook } : fab}
        icon={isInCart ? faCartShopping : faCartPlus}
        onTap={() => (isInCart ? link('this/shop_cart') : addToCart(view, shopCartItemCount))}
      >
        {isInCart ? 'مشاهده در سبد خرید' : 'افزودن به سبد خرید'}
      </KivButton>
    </div>
  );
}
