/*
 * Puts the app's root together: the page stack within the user's scope and the side menu's
 * entries. A waiting or failed page takes its background from the route alone, so the colour is
 * known even if the page's own code never arrives.
 */
import '@/components/global.css';
import './column.css';
import { StrictMode } from 'react';
import { PageStackView } from '@/core/navigation/PageStackView';
import { pageStack } from '@/core/router/kivRouter';
import { UserScope } from '@/core/session/UserScope';
import { FailedPage, WaitingPage } from '@/skeletons/placeholders';
import { SideMenuEntries } from '@/skeletons/SideMenuEntries';
import { groundOf } from './catalogue/grounds';
import { sideMenuEntries } from './catalogue/sideMenuEntries';

export const App = () => (
  <StrictMode>
    <SideMenuEntries value={sideMenuEntries}>
      <UserScope>
        <PageStackView
          stack={pageStack}
          waiting={(route) => <WaitingPage ground={groundOf(route)} />}
          failed={(retry, route) => <FailedPage ground={groundOf(route)} onRetry={retry} />}
        />
      </UserScope>
    </SideMenuEntries>
  </StrictMode>
);
