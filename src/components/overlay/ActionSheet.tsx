import type { ReactNode } from 'react';
import { KivButton } from '../button/KivButton';
import { InkWrapper } from '../card/InkWrapper';
import { KivText } from '../card/KivText';
import styles from './ActionSheet.module.css';
import type { Overlay } from './openOverlay';
import { Sheet } from './Sheet';

export interface ActionSheetEntry {
  title: string;
  /** A picture; it is sized by `iconSize`. */
  icon?: ReactNode;
}

export interface ActionSheetProps<Entry extends ActionSheetEntry> {
  title?: string;
  subtitle?: string;
  entries: Entry[];
  iconSize?: number;
  /** The initial height as a fraction of the screen. Defaults to the content's height. */
  height?: number;
  /** Handles a tap and keeps the sheet open. By default a tap closes it with the entry. */
  onTap?: (entry: Entry) => void;
  /** The label of an optional cancel button below the entries. */
  cancel?: string;
}

/** A bottom sheet with a list of choices. */
export function ActionSheet<Entry extends ActionSheetEntry>({
  title,
  subtitle,
  entries,
  iconSize = 30,
  height,
  onTap,
  cancel,
  overlay,
}: ActionSheetProps<Entry> & { overlay: Overlay<Entry> }) {
  const header = (title || subtitle) && (
    <div className={styles.header}>
      <KivText look="title">{title}</KivText>
      <KivText>{subtitle}</KivText>
    </div>
  );
  return (
    <Sheet height={height} header={header} label={title} overlay={overlay}>
      {entries.map((entry) => (
        <InkWrapper
          key={entry.title}
          className={styles.row}
          onTap={() => (onTap ?? overlay.close)(entry)}
        >
          {entry.icon && (
            <span style={{ inlineSize: iconSize, blockSize: iconSize }}>{entry.icon}</span>
          )}
          {entry.title}
        </InkWrapper>
      ))}
      {cancel && (
        <KivButton look="link" wide onTap={() => overlay.close()}>
          {cancel}
        </KivButton>
      )}
    </Sheet>
  );
}
