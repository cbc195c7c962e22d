import { faEllipsisVertical } from '@fortawesome/free-solid-svg-icons';
import { Suspense, useState } from 'react';
import { lazyView } from '@/core/page/lazyView';
import { KivIconButton } from '../button/KivIconButton';
import type { KivPopupMenuItem } from './PopupMenu';

const PopupMenu = lazyView(() => import('./PopupMenu'));

interface KivPopupMenuButtonProps {
  /** The button's accessible name, e.g. "گزینه‌های آهنگ". */
  label: string;
  items: KivPopupMenuItem[];
}

/**
 * A three-dot button that opens an action menu. The menu is mounted only while it is open, because
 * a list may have hundreds of these buttons.
 */
export function KivPopupMenuButton({ label, items }: KivPopupMenuButtonProps) {
  const [anchor, setAnchor] = useState<HTMLElement>();
  return (
    <>
      <KivIconButton
        icon={faEllipsisVertical}
        label={label}
        aria-haspopup="menu"
        aria-expanded={anchor !== undefined}
        onClick={({ currentTarget }) => setAnchor(currentTarget)}
      />
      {anchor && (
        <Suspense>
          <PopupMenu anchor={anchor} items={items} onClosed={() => setAnchor(undefined)} />
        </Suspense>
      )}
    </>
  );
}
