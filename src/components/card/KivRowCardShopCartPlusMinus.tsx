/*
 * Lays out one cart item as a picture beside its texts, with the price and the stepper in a shared
 * foot. The props not picked out by name go to the stepper as one bundle, and its `limit` also
 * decides whether the out-of-stock text replaces the price.
 */
import type { ReactNode } from 'react';
import { KivPrice } from './KivPrice';
import { KivRowCard } from './KivRowCard';
import styles from './KivRowCardShopCartPlusMinus.module.css';
import { KivText } from './KivText';
import { PlusMinus, type PlusMinusProps } from './PlusMinus';

interface KivRowCardShopCartPlusMinusProps extends PlusMinusProps {
  image: ReactNode;
  title: string;
  /** The chosen options. */
  detail?: string;
  price: string;
  discountPrice?: string;
  currency?: string;
}

/** A cart row with a quantity stepper. */
export function KivRowCardShopCartPlusMinus({
  image,
  title,
  detail,
  price,
  discountPrice,
  currency,
  ...count
}: KivRowCardShopCartPlusMinusProps) {
  // The row gets no `onTap`, because the stepper's buttons lie inside its tap area.
  return (
    <KivRowCard image={image} imageWidth="30%" padding={0}>
      <KivText look="title" lines={2}>
        {title}
      </KivText>
      <KivText>{detail}</KivText>
      <span className={styles.foot}>
        <KivPrice
          price={price}
          discountPrice={discountPrice}
          currency={currency}
          instead={count.limit === 0 ? 'ناموجود' : undefined}
        />
        <PlusMinus {...count} />
      </span>
    </KivRowCard>
  );
}
