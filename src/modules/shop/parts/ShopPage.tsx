import { KivShoppingCartIconButton } from '@/components/button/KivShoppingCartIconButton';
import { useLink } from '@/core/router/useLink';
import { ContentPage, type ContentPageProps } from '@/features/page/ContentPage';
import { usePreparedPages } from '@/features/page/usePreparedPages';
import type { Skeleton } from '@/skeletons/skeleton';
import { useShopCart } from '../cart/shopCart';
import type { Shop } from '../record';

/** Opens the shop's cart, and shows how many items it holds. */
function CartButton({ shop }: { shop: Shop }) {
  const link = useLink();
  const { shopCartItemCount } = useShopCart(shop.id);
  return (
    <KivShoppingCartIconButton count={shopCartItemCount} onTap={() => link('this/shop_cart')} />
  );
}

/** The props of `Parent` for a page with the cart button. */
export const shopFrame = (shop: Shop, skeleton: Skeleton, title: string) => ({
  skeleton,
  title,
  besideBack: <CartButton shop={shop} />,
});

const likelyNext = ['product', 'category', 'shop_cart'];

/** Prefetches the code of the pages that a list of products leads to. */
export const usePreparedShopPages = (shop: Shop) => usePreparedPages(shop, likelyNext);

/** A content page with the cart, search and menu buttons in its bar. */
export function ShopPage<Res>({
  shop,
  title,
  ...page
}: ContentPageProps<Res> & { shop: Shop; title: string }) {
  usePreparedShopPages(shop);
  return <ContentPage {...page} {...shopFrame(shop, page.skeleton, title)} />;
}
