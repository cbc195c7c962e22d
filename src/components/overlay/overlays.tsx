import type { ReactNode } from 'react';
import type { Design } from '@/core/design/design';
import { prefetchable } from '@/core/page/prefetch';
import type { ActionSheetEntry, ActionSheetProps } from './ActionSheet';
import type { EditSheetProps } from './EditSheet';
import type { KivDialogProps } from './KivDialog';
import { openOverlay } from './openOverlay';
import type { KivPopupMenuItem } from './PopupMenu';

const loadActionSheet = prefetchable(() => import('./ActionSheet'));
const loadEditSheet = prefetchable(() => import('./EditSheet'));
const loadDialog = prefetchable(() => import('./KivDialog'));
const loadDialogLoading = prefetchable(() => import('./KivDialogLoading'));
const loadPopupMenu = prefetchable(() => import('./PopupMenu'));

/** Resolves with the chosen entry, or with undefined if the sheet is dismissed. */
export async function openActionSheet<Entry extends ActionSheetEntry>(
  design: Design,
  sheet: ActionSheetProps<Entry>,
): Promise<Entry | undefined> {
  const { ActionSheet } = await loadActionSheet();
  return openOverlay<Entry>(design, (overlay) => <ActionSheet {...sheet} overlay={overlay} />);
}

/** Resolves with the edited value, or with undefined if the user doesn't confirm. */
export async function openEditSheet<Value>(
  design: Design,
  sheet: EditSheetProps<Value>,
): Promise<Value | undefined> {
  const { EditSheet } = await loadEditSheet();
  return openOverlay<Value>(design, (overlay) => <EditSheet {...sheet} overlay={overlay} />);
}

/** Resolves with the label of the pressed button, or with undefined if the dialog is dismissed. */
export async function openDialog(
  design: Design,
  dialog: KivDialogProps,
): Promise<string | undefined> {
  const { KivDialog } = await loadDialog();
  return openOverlay<string>(design, (overlay) => <KivDialog {...dialog} overlay={overlay} />);
}

/** Opens an action menu beside `anchor` and, after it has closed, runs the chosen item. */
export async function openPopupMenu(
  design: Design,
  anchor: HTMLElement,
  items: KivPopupMenuItem[],
): Promise<void> {
  const { PopupMenu } = await loadPopupMenu();
  const chosen = await openOverlay<KivPopupMenuItem>(design, (overlay) => (
    <PopupMenu {...{ anchor, items, overlay }} />
  ));
  chosen?.onTap();
}

/** Shows a loading dialog during `work`. Resolves with its result after the dialog has closed. */
export async function waitFor<Result>(
  design: Design,
  message: ReactNode,
  work: Promise<Result>,
  progress?: ReactNode,
): Promise<Result> {
  const { KivDialogLoading } = await loadDialogLoading();
  await openOverlay<void>(design, (overlay) => (
    <KivDialogLoading {...{ message, work, progress, overlay }} />
  ));
  return work;
}
