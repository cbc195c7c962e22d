/*
 * Shows one invoice. The route's id selects the state, PageStatus passes the loaded reply to
 * Invoice, and that puts the amounts in a panel above a card for each product. PurchasesFrame
 * surrounds it all, so a signed-out user gets the login prompt in place of the invoice.
 */
import { KivPanel } from '@/components/card/KivCard';
import { KivPrice } from '@/components/card/KivPrice';
import { KivRowCard } from '@/components/card/KivRowCard';
import { KivText } from '@/components/card/KivText';
import { KivImageNetwork } from '@/components/image/KivImage';
import type { PageProps } from '@/core/router/moduleTemplate';
import { farsiCount } from '@/core/text/digits';
import { PageStatus } from '@/features/page/PageStatus';
import { type Fact, Facts } from '../parts/Facts';
import lists from '../parts/ProductCards.module.css';
import type { Shop } from '../record';
import { invoiceFacts } from './PurchaseLists';
import { PurchasesFrame } from './PurchasesFrame';
import {
  factorState,
  type ShopSingleFactorRes,
  type SingleProductOfFactorRes,
} from './purchaseStates';

export default function HistoryOnePurchasePage({
  instance: shop,
  args: [id = ''],
}: PageProps<Shop>) {
  // The frame gets no state here, so it sets no refresh action for a pull.
  return (
    <PurchasesFrame shop={shop}>
      <PageStatus state={factorState(shop, id)}>
        {(invoice) => <Invoice invoice={invoice} />}
      </PageStatus>
    </PurchasesFrame>
  );
}

function Invoice({ invoice }: { invoice: ShopSingleFactorRes }) {
  // Postage and tax of 0 become false, but a price of 0 is kept: only a null or undefined price
  // becomes false. The total comes last, after the lines shared with the invoice list.
  const facts: Fact[] = [
    ...invoiceFacts(invoice),
    { label: 'هزینه ارسال', value: invoice.postage || false },
    { label: 'مبلغ مالیات', value: invoice.tax || false },
    { label: 'قیمت قابل پرداخت', value: invoice.price ?? false, look: 'total' },
  ];
  return (
    <div className={lists.rows}>
      <KivPanel>
        <Facts facts={facts} />
      </KivPanel>
      {invoice.products.map((product, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: an invoice's lines have no ids and never change.
        <InvoiceLine key={index} {...product} />
      ))}
    </div>
  );
}

function InvoiceLine({
  title,
  propertyTxt,
  untilPrice,
  endPrice,
  image,
}: SingleProductOfFactorRes) {
  // An endPrice of 0 means that there is no reduced price. With an untilPrice of 30,000, an
  // endPrice of 20,000 is shown as the discount price, while 0 or 30,000 leaves that text empty.
  const isReduced = endPrice !== 0 && endPrice !== untilPrice;
  return (
    <KivRowCard image={<KivImageNetwork src={image} />} imageWidth="30%" padding={0}>
      <KivText look="title" lines={2}>
        {title}
      </KivText>
      <KivText>{propertyTxt}</KivText>
      <KivPrice
        price={farsiCount(untilPrice)}
        discountPrice={isReduced ? farsiCount(endPrice) : ''}
      />
    </KivRowCard>
  );
}
