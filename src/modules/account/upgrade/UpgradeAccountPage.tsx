/*
 * Shows a signed-in user the packages for sale and the invoices of earlier purchases in two tabs,
 * with a notice above them while a payment lacks the panel's confirmation. Both lists come from
 * the per-user controller in `upgradeState`. Opening the page asks the panel again about
 * unconfirmed payments, and a confirmation raises `hasNewInvoice`, which turns the page to the
 * purchases.
 */
import { useEffect, useState } from 'react';
import { KivButton } from '@/components/button/KivButton';
import { KivCard, KivPanel } from '@/components/card/KivCard';
import { KivText } from '@/components/card/KivText';
import { KivErrorWithImage } from '@/components/status/KivErrorWithImage';
import { StateStatusBuilder } from '@/components/status/StateStatusBuilder';
import { StaticTabs } from '@/components/tabs/StaticTabs';
import { useSubject } from '@/core/state/subject';
import { EmptyText } from '@/features/page/EmptyText';
import { AccountPage } from '../AccountPage';
import { SignedInOnly } from '../SignedInOnly';
import { default_LoginRegister_upgrade_account_structure1 as skeleton } from '../skeletons';
import { InvoiceCard, PackageCard } from './cards';
import { retryPaidUpgrades } from './retryPaidUpgrades';
import { unconfirmedText, useUnconfirmed } from './unconfirmed';
import styles from './upgrade.module.css';
import { upgradeState } from './upgradeState';

/**
 * These are positions in the `tabs` array given to `StaticTabs`, so the order there has to match.
 */
const tabs = { packages: 0, purchases: 1 };

export default function UpgradeAccountPage() {
  return (
    <SignedInOnly>
      <UpgradeAccount />
    </SignedInOnly>
  );
}

function UpgradeAccount() {
  const state = upgradeState();
  const [tab, setTab] = useTab();
  // A refresh reloads only the list of the open tab: on tab 1 it asks for the invoices and leaves
  // the packages as they are.
  const shown = tab === tabs.packages ? state.packages : state.invoices;
  return (
    <AccountPage skeleton={skeleton} onRefresh={() => shown.getWithCurrentState()}>
      <div className={styles.page}>
        <UnconfirmedPayment />
        <KivCard padding={8} className={styles.tabs}>
          <StaticTabs
            selected={tab}
            onSelect={setTab}
            look="underlined"
            tabs={[
              { title: 'پکیج‌ها', body: <PackagesTab /> },
              { title: 'خریدها', body: <PurchasedTab /> },
            ]}
          />
        </KivCard>
      </div>
    </AccountPage>
  );
}

/** Starts on the packages, and turns to the purchases when a payment has been confirmed. */
function useTab() {
  const [tab, setTab] = useState(tabs.packages);
  const { hasNewInvoice } = upgradeState();
  const isDue = useSubject(hasNewInvoice);
  // The flag lives in the per-user state, so a confirmation that came before this page was mounted
  // is still found on the first run.
  useEffect(() => {
    if (!isDue) return;
    setTab(tabs.purchases);
    // Lowering the flag lets the next confirmation raise it again. Left true, it would send the
    // user to the purchases at every later visit.
    hasNewInvoice.add(false);
  }, [isDue, hasNewInvoice]);
  return [tab, setTab] as const;
}

const checkingText = 'این پرداخت در حال بررسی است. لطفا دوباره پرداخت نکنید.';

/** Stays until the panel has confirmed, so that nobody pays twice by mistake. It blocks nothing. */
function UnconfirmedPayment() {
  // `void` makes the effect return undefined, because React would take a returned promise for a
  // cleanup function.
  useEffect(() => void retryPaidUpgrades(), []);
  const latest = useUnconfirmed();
  if (!latest) return null;
  const { isChecking } = latest;
  // The last answer is hidden during a new attempt, which is about to replace it. Before any
  // answer has come, `message` is undefined and its line is left out.
  const message = isChecking ? checkingText : latest.message;
  return (
    <KivPanel padding={0}>
      <div className={styles.notice} role="status">
        <KivText look="title">{unconfirmedText}</KivText>
        {message && <KivText>{message}</KivText>}
        <KivText>اگر مبلغ از حساب شما کم شده، به پشتیبانی پیام بدهید.</KivText>
      </div>
      <KivButton wide busy={isChecking} onTap={retryPaidUpgrades}>
        تلاش دوباره
      </KivButton>
    </KivPanel>
  );
}

/**
 * The key joins role and `sku`, so one role can be offered under two of them without a clash.
 */
function PackagesTab() {
  return (
    <StateStatusBuilder controller={upgradeState().packages}>
      {({ packages }) => (
        <div className={styles.list}>
          {packages.length === 0 && <EmptyText>پکیجی برای خرید وجود ندارد</EmptyText>}
          {packages.map((offer) => (
            <PackageCard key={`${offer.id} ${offer.sku}`} offer={offer} />
          ))}
        </div>
      )}
    </StateStatusBuilder>
  );
}

function PurchasedTab() {
  const { invoices } = upgradeState();
  return (
    <StateStatusBuilder controller={invoices}>
      {({ factors }) => (
        <div className={styles.list}>
          {factors.length === 0 && (
            <KivErrorWithImage
              message="هیچ فاکتور پرداخت شده ای یافت نشد"
              onRetry={() => void invoices.getWithLoading()}
            />
          )}
          {factors.map((factor) => (
            <InvoiceCard key={`${factor.tracking_code} ${factor.date_added}`} factor={factor} />
          ))}
        </div>
      )}
    </StateStatusBuilder>
  );
}
