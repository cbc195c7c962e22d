import { faCartShopping } from '@fortawesome/free-solid-svg-icons';
import { KivIconButton } from './KivIconButton';
import styles from './KivShoppingCartIconButton.module.css';

interface KivShoppingCartIconButtonProps {
  count: number;
  onTap: () => void;
}

/** The way to the cart in a shop's app bar, with the number of what lies in it. */
export function KivShoppingCartIconButton({ count, onTap }: KivShoppingCartIconButtonProps) {
  return (
    <span className={styles.cart}>
      <KivIconButton icon={faCartShopping} label={`سبد خرید، ${count} کالا`} onClick={onTap} />
      <span className={styles.count} aria-hidden="true">
        {count}
      </span>
    </span>
  );
}
