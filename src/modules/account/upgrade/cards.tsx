/*
 * Draws the cards of the upgrade page, one for a package with its buy button and one for a paid
 * invoice. Both turn their data into labelled texts for `Table`, which drops the empty ones, so
 * the cards need no checks for missing values.
 */
import { KivButton } from '@/components/button/KivButton';
import { KivPanel } from '@/components/card/KivCard';
import { KivText } from '@/components/card/KivText';
import { KivImageNetwork } from '@/components/image/KivImage';
import { useDesign } from '@/core/design/DesignContext';
import { usePending } from '@/core/page/usePending';
import { useSubject } from '@/core/state/subject';
import { isPaying } from '@/features/payment/pay';
import { buyPackage } from './buyPackage';
import type { Factor, Package } from './replies';
import styles from './upgrade.module.css';

export function PackageCard({ offer }: { offer: Package }) {
  const design = useDesign();
  // All package cards watch this one subject, so a payment begun on one card makes every buy
  // button busy. `isBuying` covers this card's own purchase, including the dialogs before the
  // payment.
  const isBankBusy = useSubject(isPaying);
  const [isBuying, buy] = usePending();
  // The labels are object keys, so they must differ within a card, and the rows appear in the
  // order written here.
  const rows = {
    'اعتبار: ': withUnit(offer.days, 'روز'),
    'قیمت: ': withUnit(offer.price, 'تومان'),
    'توضیحات: ': offer.description,
  };
  return (
    <KivPanel padding={0}>
      <KivImageNetwork src={offer.role_image} height={150} />
      <Table title={offer.name} rows={rows} />
      <KivButton
        wide
        busy={isBankBusy || isBuying}
        onTap={() => buy(() => buyPackage(design, offer))}
      >
        خرید
      </KivButton>
    </KivPanel>
  );
}

export function InvoiceCard({ factor }: { factor: Factor }) {
  const rows = {
    'قیمت: ': withUnit(factor.price, 'تومان'),
    'درگاه: ': factor.gateway_name,
    'کد پیگیری: ': factor.tracking_code,
    'تاریخ پرداخت: ': factor.date_added,
  };
  return (
    <KivPanel padding={0}>
      <Table title={factor.products.roleName} rows={rows} />
    </KivPanel>
  );
}

/**
 * 30 days become `30 روز`, and a zero still counts as an amount. Null and undefined give an empty
 * text, which makes `Table` leave out the row.
 */
const withUnit = (amount: number | null | undefined, unit: string): string =>
  typeof amount === 'number' ? `${amount} ${unit}` : '';

/** A title above labelled values. A row without a value is left out. */
function Table({ title, rows }: { title: string; rows: Record<string, string> }) {
  const filled = Object.entries(rows).filter(([, value]) => value);
  return (
    <div className={styles.table}>
      <div className={styles.title}>
        <KivText look="title" lines={2}>
          {title}
        </KivText>
      </div>
      {filled.map(([label, value]) => (
        <div key={label} className={styles.row}>
          <KivText look="subtitle">{label}</KivText>
          <KivText lines={3}>{value}</KivText>
        </div>
      ))}
    </div>
  );
}
