/*
 * Renders the top of the product page from a single ProductView. The text from insteadOfPrice
 * decides first: if there is one, it takes the place of the price and no discount is worked out.
 * Otherwise the payable price is shown, preceded by the struck-out real price and the percentage
 * when something is taken off. The rating is for goods only, and the two action buttons wait for
 * the setting.
 */
import { faHeart, faStar } from '@fortawesome/free-solid-svg-icons';
import { KivText } from '@/components/card/KivText';
import { KivIcon } from '@/components/image/KivIcon';
import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import { farsiCount, farsiNumbers } from '@/core/text/digits';
import { BookmarkButton } from '@/features/itemActions/BookmarkButton';
import { ShareButton } from '@/features/itemActions/ShareButton';
import { insteadOfPrice, payable, percentOff, priceText } from '../price';
import styles from './ProductHeading.module.css';
import { bookmarkOf, sharedContent } from './productActions';
import type { ProductView } from './productView';

/** The title, the chosen variant's price, the rating, and the share and favourite buttons. */
export function ProductHeading(view: ProductView) {
  const { shop, product, setting } = view;
  const { main } = useDesign();
  // The bookmark record and the shared content are passed as functions, so rendering the heading
  // doesn't build them.
  return (
    <div className={styles.heading} style={designStyle(main)}>
      <h2>
        <KivText look="title">{product.title}</KivText>
      </h2>
      <div className={styles.row}>
        <Price {...view} />
        {shop.sells === 'goods' && product.rate && <Rating rate={product.rate} />}
        {/* A card's product lacks the description and pictures that these two need. */}
        {setting && (
          <span className={styles.actions}>
            <BookmarkButton
              pageId={shop.id}
              id={product.id}
              record={() => bookmarkOf(shop, product)}
              icon={faHeart}
            />
            <ShareButton content={() => sharedContent(shop, product)} />
          </span>
        )}
      </div>
    </div>
  );
}

function Price({ shop, setting, variant: { offer } }: ProductView) {
  const instead = insteadOfPrice(shop, offer);
  // Set only when a price may be shown, so the checks below need no second look at the replacement
  // text. An offer of 30,000 reduced to 20,000 gives 30,000 struck out, 33% and then 20,000.
  const priced = instead ? undefined : offer;
  // The live region lets a screen reader announce the new price after another variant is chosen.
  return (
    <div className={styles.price} aria-live="polite">
      {priced && percentOff(priced) > 0 && (
        <span className={styles.discount}>
          <KivText look="subtitle">
            <del>{farsiCount(priced.real_price)}</del>
          </KivText>
          <span className={styles.percent}>{farsiNumbers(percentOff(priced))}٪</span>
        </span>
      )}
      <KivText look={priced ? 'text' : 'subtitle'}>
        <b>{priced ? priceText(payable(priced), setting) : instead}</b>
      </KivText>
    </div>
  );
}

function Rating({ rate }: { rate: string }) {
  // The point becomes the Persian decimal separator, for the visible text and the spoken label
  // alike.
  const digits = farsiNumbers(rate).replace('.', '٫');
  return (
    <span className={styles.rating} role="img" aria-label={`امتیاز ${digits} از ۵`}>
      <KivIcon icon={faStar} size={14} />
      {digits}
    </span>
  );
}
