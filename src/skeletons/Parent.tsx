import { faBars } from '@fortawesome/free-solid-svg-icons/faBars';
import { createContext, type ReactNode, use } from 'react';
import { KivIconButton } from '@/components/button/KivIconButton';
import { assetUrl } from '@/components/image/assetUrl';
import { followEdgeSwipe } from '@/components/input/edgeSwipe';
import { openLazyOverlay } from '@/components/overlay/openOverlay';
import { FixedAppBar } from '@/components/page/FixedAppBar';
import { PullToRefresh } from '@/components/page/PullToRefresh';
import { useSnackBarLook } from '@/components/status/showSnackBar';
import { DesignContext } from '@/core/design/DesignContext';
import { cssColor } from '@/core/design/designStyle';
import { onSurface } from '@/core/design/surface';
import { prefetchable } from '@/core/page/prefetch';
import { PageFoot } from './PageFoot';
import styles from './Parent.module.css';
import type { Frame, Skeleton } from './skeleton';

const loadSideMenu = prefetchable(() => import('./SideMenu'));
const OpenMenu = createContext(() => {});

export interface ParentProps {
  skeleton: Skeleton;
  title?: ReactNode;
  /** Leaves the title to screen readers. By default, the design decides. */
  hideTitle?: boolean;
  /** Hides the app bar. */
  bare?: boolean;
  /** Whether a swipe from the edge opens the side menu. Off by default on a bare page. */
  sideMenu?: boolean;
  /** The app bar's icon buttons. The menu button by default, null for none. */
  actions?: ReactNode;
  /** An icon button next to the back arrow. */
  besideBack?: ReactNode;
  /** Enables pull to refresh. Returns whether the refresh succeeded. */
  onRefresh?: () => Promise<boolean>;
  /** Floats over the content, in the bottom right corner. Hidden while the keyboard is open. */
  floatingButton?: ReactNode;
  /** Stays below the scrolling content. Hidden while the keyboard is open. */
  bottomBar?: ReactNode;
  /** Keeps the bottom bar while the keyboard is open, because the user types for it. */
  barWhileTyping?: boolean;
  children: ReactNode;
}

/** The scaffold of every page: its design, the app bar, the scrolling content and the side menu. */
export function Parent({
  skeleton,
  title,
  hideTitle = skeleton.design.navBar.titleType !== 'inherit',
  bare,
  sideMenu = !bare,
  actions = sideMenu && <MenuButton />,
  besideBack,
  onRefresh,
  floatingButton,
  bottomBar,
  barWhileTyping,
  children,
}: ParentProps) {
  const { design, frame } = skeleton;
  useSnackBarLook(design);
  const openMenu = () =>
    void openLazyOverlay(design, loadSideMenu, ({ SideMenu }, { close }) => (
      <SideMenu frame={frame} close={close} />
    ));
  return (
    <DesignContext value={design}>
      <OpenMenu value={openMenu}>
        <div
          className={styles.page}
          data-bare={bare}
          style={background(frame)}
          onPointerDown={(event) => sideMenu && followEdgeSwipe(event, openMenu)}
        >
          {!bare && (
            <DesignContext value={onSurface(design, frame.barColor)}>
              <FixedAppBar
                title={title}
                hideTitle={hideTitle}
                actions={actions}
                besideBack={besideBack}
                centerTitle={!frame.titleAtStart}
                backgroundColor={frame.barColor}
                elevation={frame.barElevation}
              />
            </DesignContext>
          )}
          {onRefresh ? (
            <PullToRefresh className={styles.body} onRefresh={onRefresh}>
              {children}
            </PullToRefresh>
          ) : (
            <main className={styles.body}>{children}</main>
          )}
          {(floatingButton || bottomBar) && (
            <PageFoot {...{ floatingButton, bottomBar, barWhileTyping }} />
          )}
        </div>
      </OpenMenu>
    </DesignContext>
  );
}

export function MenuButton() {
  return <KivIconButton icon={faBars} label="منو" onClick={use(OpenMenu)} />;
}

function background({ backgroundColor, backgroundPicture }: Frame) {
  const picture = backgroundPicture && `url(${assetUrl(backgroundPicture)})`;
  return { backgroundColor: cssColor(backgroundColor), backgroundImage: picture };
}
