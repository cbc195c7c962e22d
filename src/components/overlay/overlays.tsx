import type { ReactNode } from 'react';
import type { Design } from '@/core/design/design';
import { ahead } from '@/core/page/loadAhead';
import type { ActionSheetEntry, ActionSheetProps } from './ActionSheet';
import type { EditSheetProps } from './EditSheet';
import type { KivDialogProps } from './KivDialog';
import { openOverlay } from './openOverlay';

const loadActionSheet = ahead(() => import('./ActionSheet'));
const loadEditSheet = ahead(() => import('./EditSheet'));
const loadDialog = ahead(() => import('./KivDialog'));
const loadDialogLoading = ahead(() => import('./KivDialogLoading'));

/** Lets the user choose: completes with the entry, or with nothing when the sheet is left. */
export async function openActionSheet<Entry extends ActionSheetEntry>(
  design: Design,
  sheet: ActionSheetProps<Entry>,
): Promise<Entry | undefined> {
  const { ActionSheet } = await loadActionSheet();
  return openOverlay<Entry>(design, (overlay) => <ActionSheet {...sheet} overlay={overlay} />);
}

/** Lets the user change a value: completes with the new one when the user confirms it. */
export async function openEditSheet<Value>(
  design: Design,
  sheet: EditSheetProps<Value>,
): Promise<Value | undefined> {
  const { EditSheet } = await loadEditSheet();
  return openOverlay<Value>(design, (overlay) => <EditSheet {...sheet} overlay={overlay} />);
}

/** Tells or asks something: completes with the text of the button that was pressed, if one was. */
export async function openDialog(
  design: Design,
  dialog: KivDialogProps,
): Promise<string | undefined> {
  const { KivDialog } = await loadDialog();
  return openOverlay<string>(design, (overlay) => <KivDialog {...dialog} overlay={overlay} />);
}

/** Asks the user to wait for some work, and gives its result once the dialog is closed. */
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
