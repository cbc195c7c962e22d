import { type ReactNode, useState } from 'react';
import { KivButton } from '../button/KivButton';
import { KivText } from '../card/KivText';
import styles from './EditSheet.module.css';
import type { Overlay } from './openOverlay';
import { Sheet } from './Sheet';

export interface EditSheetProps<Value> {
  title: string;
  /** The initial value. The sheet edits a draft and returns it only on confirmation. */
  value: Value;
  render: (value: Value, change: (value: Value) => void) => ReactNode;
  confirm?: string;
  cancel?: string;
}

/** A bottom sheet that edits a value, with confirm and cancel buttons. */
export function EditSheet<Value>({
  title,
  value: start,
  render,
  confirm = 'تایید',
  cancel = 'بستن',
  overlay,
}: EditSheetProps<Value> & { overlay: Overlay<Value> }) {
  const [value, setValue] = useState<Value>(start);
  const header = (
    <div className={styles.header}>
      <KivButton look="link" onTap={() => overlay.close(value)}>
        {confirm}
      </KivButton>
      <KivText look="title">{title}</KivText>
      <KivButton look="link" onTap={() => overlay.close()}>
        {cancel}
      </KivButton>
    </div>
  );
  return (
    <Sheet height={0.5} header={header} label={title} overlay={overlay}>
      <div className={styles.content}>{render(value, (next) => setValue(() => next))}</div>
    </Sheet>
  );
}
