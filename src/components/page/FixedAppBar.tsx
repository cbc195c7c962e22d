import { faArrowLeft } from '@fortawesome/free-solid-svg-icons/faArrowLeft';
import { type ReactNode, use } from 'react';
import { readable } from '@/core/design/contrast';
import type { Color } from '@/core/design/design';
import { cssColor, cssShadow } from '@/core/design/designStyle';
import { CanGoBack } from '@/core/navigation/canGoBack';
import { pageStack } from '@/core/router/kivRouter';
import { KivIconButton } from '../button/KivIconButton';
import styles from './FixedAppBar.module.css';

interface FixedAppBarProps {
  /** A text, or a custom title row. */
  title?: ReactNode;
  /** Icon buttons from left to right; the last one is in the right-hand corner. */
  actions?: ReactNode;
  /** An icon button next to the back arrow, such as a shop's cart. */
  besideBack?: ReactNode;
  /** Leaves the title to screen readers. */
  hideTitle?: boolean;
  /** If false, the title is next to the actions. */
  centerTitle?: boolean;
  backgroundColor: Color;
  elevation?: number;
}

/** The app bar. Shows a back arrow on the left when there is a page to go back to. */
export function FixedAppBar({
  title,
  actions,
  besideBack,
  hideTitle,
  centerTitle = true,
  backgroundColor,
  elevation = 4,
}: FixedAppBarProps) {
  const canGoBack = use(CanGoBack);
  const look = {
    backgroundColor: cssColor(backgroundColor),
    color: cssColor(readable(0xffffffff, backgroundColor)),
    boxShadow: cssShadow(elevation),
  };
  return (
    <header className={styles.bar} style={look}>
      <div className={styles.actions}>{actions}</div>
      <div className={styles.title} data-center={centerTitle}>
        {title && typeof title === 'string' ? <h1 data-hidden={hideTitle}>{title}</h1> : title}
      </div>
      <div className={styles.back}>
        {besideBack}
        {canGoBack && (
          <KivIconButton icon={faArrowLeft} label="بازگشت" onClick={() => pageStack.pop()} />
        )}
      </div>
    </header>
  );
}
