/*
 * Shows an icon button that opens a popup menu anchored to itself. The flag from `usePending` is
 * passed on as `aria-expanded`.
 */
import { faEllipsisVertical } from '@fortawesome/free-solid-svg-icons';
import { useDesign } from '@/core/design/DesignContext';
import { usePending } from '@/core/page/usePending';
import { KivIconButton } from '../button/KivIconButton';
import { openPopupMenu } from '../overlay/overlays';
import type { KivPopupMenuItem } from '../overlay/PopupMenu';

interface KivPopupMenuButtonProps {
  /** The button's accessible name, e.g. "گزینه‌های آهنگ". */
  label: string;
  items: KivPopupMenuItem[];
}

/** A three-dot button that opens an action menu. */
export function KivPopupMenuButton({ label, items }: KivPopupMenuButtonProps) {
  // Read during rendering and handed over, because the click handler can't call a hook.
  const design = useDesign();
  const [isOpen, open] = usePending();
  // The clicked button, taken from `currentTarget`, becomes the menu's anchor.
  return (
    <KivIconButton
      icon={faEllipsisVertical}
      label={label}
      aria-haspopup="menu"
      aria-expanded={isOpen}
      onClick={({ currentTarget }) => open(() => openPopupMenu(design, currentTarget, items))}
    />
  );
}
