/*
 * Renders a cart icon button with a badge, both fed by the same `count`.
 */
import { faCartShopping } from '@fortawesome/free-solid-svg-icons';
import { farsiNumbers } from '@/core/text/digits';
import { KivIconButton } from './KivIconButton';
import styles from './KivShoppingCartIconButton.module.css';

interface KivShoppingCartIconButtonProps {
  count: number;
  onTap: () => void;
}

/** The cart button of a shop's app bar, with an item count badge. */
export function KivShoppingCartIconButton({ count, onTap }: KivShoppingCartIconButtonProps) {
  // The label already speaks the count, so the badge is hidden from screen readers to avoid
  // hearing it twice. A count of 0 still renders a badge.
  return (
    <span className={styles.cart}>
      <KivIconButton icon={faCartShopping} label={`سبد خرید، ${count} کالا`} onClick={onTap} />
      <span className={styles.count} aria-hidden="true">
        {farsiNumbers(count)}
      </span>
    </span>
  );
}
