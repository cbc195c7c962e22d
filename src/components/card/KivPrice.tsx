import styles from './KivPrice.module.css';
import { KivText } from './KivText';

interface KivPriceProps {
  /** Already formatted, with digit grouping. */
  price: string;
  /** Empty when there is no discount. */
  discountPrice?: string;
  currency?: string;
  /** Shown instead of the price: "رایگان", "ناموجود". */
  instead?: string;
}

export function KivPrice({ price, discountPrice, currency = 'تومان', instead }: KivPriceProps) {
  if (instead)
    return (
      <span className={styles.price}>
        <KivText look="highlight">{instead}</KivText>
      </span>
    );
  return (
    <span className={styles.price}>
      {discountPrice && (
        <KivText look="highlight">
          <del>{price}</del>
        </KivText>
      )}
      <KivText>
        <b>{discountPrice || price}</b> {currency}
      </KivText>
    </span>
  );
}
