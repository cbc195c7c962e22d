import '@/components/global.css';
import { StrictMode } from 'react';
import { PageStackView } from '@/core/navigation/PageStackView';
import { pageStack } from '@/core/router/kivRouter';
import { FailedPage, WaitingPage } from '@/skeletons/placeholders';

export const homePage = 'module/xn_28_291141383960_leucc9gwbe0c9x6c0a1brcf/main';

/** Everything that is on the screen. */
export const App = () => (
  <StrictMode>
    <PageStackView
      stack={pageStack}
      waiting={<WaitingPage />}
      failed={(retry) => <FailedPage onRetry={retry} />}
    />
  </StrictMode>
);
