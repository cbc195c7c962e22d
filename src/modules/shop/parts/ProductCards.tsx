import { memo, type ReactNode } from 'react';
import { KivColumnCard } from '@/components/card/KivColumnCard';
import { KivPrice } from '@/components/card/KivPrice';
import { KivRowCard } from '@/components/card/KivRowCard';
import { KivText } from '@/components/card/KivText';
import { KivImageNetwork } from '@/components/image/KivImage';
import { LongList } from '@/components/list/LongList';
import { routeOf } from '@/core/router/routeParse';
import { usePageLink } from '@/core/router/useLink';
import { farsiCount } from '@/core/text/digits';
import { EmptyText } from '@/features/page/EmptyText';
import { currencyOf, insteadOfPrice } from '../price';
import type { Shop } from '../record';
import type { Product, Setting } from '../replies';
import styles from './ProductCards.module.css';

export interface Priced {
  shop: Shop;
  /** Names the currency. Without it, prices are in toman. */
  setting?: Setting;
}

interface ProductCardProps extends Priced {
  product: Product;
  /** Shown above the picture, such as an offer's countdown. */
  top?: ReactNode;
}

/** Passes the product along, so that its page can show it before the reply arrives. */
const useProductLink = (product: Product) =>
  usePageLink(routeOf('this', 'product', product.id), product);

function Price({ shop, setting, product }: ProductCardProps) {
  return (
    <KivPrice
      price={farsiCount(product.real_price)}
      discountPrice={product.discount_price ? farsiCount(product.discount_price) : ''}
      currency={currencyOf(setting)}
      instead={insteadOfPrice(shop, product)}
    />
  );
}

/** Memoised, so that a new page of a long grid renders only its own cards. */
export const ProductCard = memo(function ProductCard(props: ProductCardProps) {
  const { product, top } = props;
  const image = <KivImageNetwork src={product.image} />;
  return (
    <KivColumnCard image={image} top={top} padding={10} {...useProductLink(product)}>
      <KivText look="title" lines={2}>
        {product.title}
      </KivText>
      <Price {...props} />
    </KivColumnCard>
  );
});

const ProductRow = memo(function ProductRow(props: ProductCardProps) {
  const { product } = props;
  const image = <KivImageNetwork src={product.image} />;
  return (
    <KivRowCard image={image} height={100} padding={0} {...useProductLink(product)}>
      <KivText look="title" lines={1}>
        {product.title}
      </KivText>
      <Price {...props} />
    </KivRowCard>
  );
});

interface ProductListProps<Item> extends Priced {
  products: Item[];
  emptyText?: string;
}

const noProducts = 'هیچ محصولی وجود ندارد';

/** Product cards, two to a row. */
export function ProductGrid<Item extends Product>({
  products,
  emptyText = noProducts,
  top,
  ...priced
}: ProductListProps<Item> & { top?: (product: Item) => ReactNode }) {
  if (products.length === 0) return <EmptyText>{emptyText}</EmptyText>;
  return (
    <LongList items={products} className={styles.grid}>
      {(product) => <ProductCard {...priced} product={product} top={top?.(product)} />}
    </LongList>
  );
}

/** Product cards with the picture beside the text, one below the other. */
export function ProductRows({
  products,
  emptyText = noProducts,
  ...priced
}: ProductListProps<Product>) {
  if (products.length === 0) return <EmptyText>{emptyText}</EmptyText>;
  return (
    <LongList items={products} className={styles.rows}>
      {(product) => <ProductRow {...priced} product={product} />}
    </LongList>
  );
}
