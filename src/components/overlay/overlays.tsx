import type { ReactNode } from 'react';
import type { Design } from '@/core/design/design';
import { prefetchable } from '@/core/page/prefetch';
import type { ActionSheetEntry, ActionSheetProps } from './ActionSheet';
import type { EditSheetProps } from './EditSheet';
import type { KivDialogProps } from './KivDialog';
import { type Overlay, openLazyOverlay } from './openOverlay';
import type { KivPopupMenuItem } from './PopupMenu';

const loadActionSheet = prefetchable(() => import('./ActionSheet'));
const loadEditSheet = prefetchable(() => import('./EditSheet'));
const loadDialog = prefetchable(() => import('./KivDialog'));
const loadDialogLoading = prefetchable(() => import('./KivDialogLoading'));
const loadPopupMenu = prefetchable(() => import('./PopupMenu'));

/** Resolves with the chosen entry, or with undefined if the sheet is dismissed. */
export const openActionSheet = <Entry extends ActionSheetEntry>(
  design: Design,
  sheet: ActionSheetProps<Entry>,
): Promise<Entry | undefined> =>
  openLazyOverlay(design, loadActionSheet, ({ ActionSheet }, overlay: Overlay<Entry>) => (
    <ActionSheet {...sheet} overlay={overlay} />
  ));

/** Resolves with the edited value, or with undefined if the user doesn't confirm. */
export const openEditSheet = <Value,>(
  design: Design,
  sheet: EditSheetProps<Value>,
): Promise<Value | undefined> =>
  openLazyOverlay(design, loadEditSheet, ({ EditSheet }, overlay: Overlay<Value>) => (
    <EditSheet {...sheet} overlay={overlay} />
  ));

/** Resolves with the label of the pressed button, or with undefined if the dialog is dismissed. */
export const openDialog = (design: Design, dialog: KivDialogProps): Promise<string | undefined> =>
  openLazyOverlay(design, loadDialog, ({ KivDialog }, overlay: Overlay<string>) => (
    <KivDialog {...dialog} overlay={overlay} />
  ));

/** Opens an action menu beside `anchor` and, after it has closed, runs the chosen item. */
export async function openPopupMenu(
  design: Design,
  anchor: HTMLElement,
  items: KivPopupMenuItem[],
): Promise<void> {
  const chosen = await openLazyOverlay(
    design,
    loadPopupMenu,
    ({ PopupMenu }, overlay: Overlay<KivPopupMenuItem>) => (
      <PopupMenu {...{ anchor, items, overlay }} />
    ),
  );
  chosen?.onTap();
}

/** Shows a loading dialog during `work`. Resolves with its result after the dialog has closed. */
export async function waitFor<Result>(
  design: Design,
  message: ReactNode,
  work: Promise<Result>,
  progress?: ReactNode,
): Promise<Result> {
  await openLazyOverlay(
    design,
    loadDialogLoading,
    ({ KivDialogLoading }, overlay: Overlay<void>) => (
      <KivDialogLoading {...{ message, work, progress, overlay }} />
    ),
  );
  return work;
}
