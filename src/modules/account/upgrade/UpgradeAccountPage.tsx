import { useEffect } from 'react';
import { KivButton } from '@/components/button/KivButton';
import { KivCard, KivPanel } from '@/components/card/KivCard';
import { KivText } from '@/components/card/KivText';
import { StateStatusBuilder } from '@/components/status/StateStatusBuilder';
import { StaticTabs } from '@/components/tabs/StaticTabs';
import { useSubject } from '@/core/state/subject';
import { EmptyText } from '@/features/page/EmptyText';
import { AccountPage } from '../AccountPage';
import { SignedInOnly } from '../SignedInOnly';
import { default_LoginRegister_upgrade_account_structure1 as skeleton } from '../skeletons';
import { InvoiceCard, PackageCard } from './cards';
import { retryPaidUpgrades } from './retryPaidUpgrades';
import styles from './upgrade.module.css';
import { tabs, upgradeState } from './upgradeState';

export default function UpgradeAccountPage() {
  return (
    <SignedInOnly>
      <UpgradeAccount />
    </SignedInOnly>
  );
}

function UpgradeAccount() {
  const state = upgradeState();
  const tab = useSubject(state.tab);
  useEffect(() => {
    retryPaidUpgrades();
    return () => state.tab.add(tabs.packages);
  }, [state]);
  const shown = tab === tabs.packages ? state.packages : state.invoices;
  return (
    <AccountPage skeleton={skeleton} onRefresh={() => shown.getWithCurrentState()}>
      <div className={styles.page}>
        <UnconfirmedPayment />
        <KivCard padding={8} className={styles.tabs}>
          <StaticTabs
            selected={tab}
            onSelect={(index) => state.tab.add(index)}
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

/** Stays in view until the panel has confirmed, so that nobody pays twice. */
function UnconfirmedPayment() {
  const { status, message } = useSubject(upgradeState().check);
  if (!message) return null;
  return (
    <KivPanel padding={0}>
      <div className={styles.notice} role="status">
        <KivText look="title">پرداخت شما هنوز تایید نشده است</KivText>
        <KivText>{message}</KivText>
      </div>
      <KivButton wide busy={status === 'loading'} onTap={retryPaidUpgrades}>
        تلاش دوباره
      </KivButton>
    </KivPanel>
  );
}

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
  return (
    <StateStatusBuilder controller={upgradeState().invoices}>
      {({ factors }) => (
        <div className={styles.list}>
          {factors.length === 0 && <EmptyText>هیچ فاکتور پرداخت شده ای یافت نشد</EmptyText>}
          {factors.map((factor) => (
            <InvoiceCard key={`${factor.tracking_code} ${factor.date_added}`} factor={factor} />
          ))}
        </div>
      )}
    </StateStatusBuilder>
  );
}
