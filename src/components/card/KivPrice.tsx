import styles from './KivPrice.module.css';
import { KivText } from './KivText';

interface KivPriceProps {
  /** Finished texts, their digits grouped by whoever gives them. */
  price: string;
  /** Empty when there is none. */
  discountPrice?: string;
  currency?: string;
  /** Stands instead of a price: "رایگان", "ناموجود". */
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
