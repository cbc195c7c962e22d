import '@/components/global.css';
import { StrictMode } from 'react';
import { createRoot } from 'react-dom/client';
import { startDevice } from '@/core/device/device';
import { PageStackView } from '@/core/navigation/PageStackView';
import { KivRouter, pageStack } from '@/core/router/kivRouter';
import { restoreSession } from '@/core/session/sessionCheck';
import { preferences } from '@/core/storage/preferences';
import { FailedPage, WaitingPage } from '@/skeletons/placeholders';
import { openSheet, tellWhatIsToCome, templates } from './templates';

const home = 'module/xn_28_291141383960_leucc9gwbe0c9x6c0a1brcf/main';
const introduction = 'module/xn_wgbpzn29d/main';

void restoreSession();
void startDevice();
KivRouter.setup({ templates, openSheet, notFound: tellWhatIsToCome });
pageStack.start(preferences.get('intro_slider') ? home : introduction);

createRoot(document.getElementById('app') as HTMLElement).render(
  <StrictMode>
    <PageStackView
      stack={pageStack}
      waiting={<WaitingPage />}
      failed={(retry) => <FailedPage onRetry={retry} />}
    />
  </StrictMode>,
);
