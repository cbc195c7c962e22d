import type { ReactNode } from 'react';
import { KivButton } from '../button/KivButton';
import { InkWrapper } from '../card/InkWrapper';
import { KivText } from '../card/KivText';
import styles from './ActionSheet.module.css';
import type { Overlay } from './openOverlay';
import { Sheet } from './Sheet';

export interface ActionSheetEntry {
  title: string;
  /** A picture that fills its place. */
  icon?: ReactNode;
}

export interface ActionSheetProps<Entry extends ActionSheetEntry> {
  title?: string;
  subtitle?: string;
  entries: Entry[];
  iconSize?: number;
  /** The part of the screen that it takes at first; without it, it is as high as its entries. */
  height?: number;
  /** What a tap does while the sheet stays; without it the sheet is closed with the entry. */
  onTap?: (entry: Entry) => void;
  /** A button below the entries that leaves the sheet. */
  cancel?: string;
}

/** What the user can choose from, one below the other. */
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
