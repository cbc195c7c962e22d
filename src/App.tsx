import '@/components/global.css';
import { StrictMode } from 'react';
import { PageStackView } from '@/core/navigation/PageStackView';
import { pageStack } from '@/core/router/kivRouter';
import { FailedPage, WaitingPage } from '@/skeletons/placeholders';
import { SideMenuEntries } from '@/skeletons/SideMenuEntries';
import { sideMenuEntries } from './catalogue/sideMenuEntries';

/** Everything that is on the screen. */
export const App = () => (
  <StrictMode>
    <SideMenuEntries value={sideMenuEntries}>
      <PageStackView
        stack={pageStack}
        waiting={<WaitingPage />}
        failed={(retry) => <FailedPage onRetry={retry} />}
      />
    </SideMenuEntries>
  </StrictMode>
);
