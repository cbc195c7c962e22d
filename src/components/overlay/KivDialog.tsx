import { KivButton } from '../button/KivButton';
import { DialogCard } from './DialogCard';
import styles from './KivDialog.module.css';
import type { Overlay } from './openOverlay';

export interface KivDialogProps {
  title?: string;
  message?: string;
  /** Labels, from right to left. The last one is the primary action. */
  buttons: string[];
}

/** A message with buttons. Closes with the label of the pressed button. */
export function KivDialog({
  buttons,
  overlay,
  ...texts
}: KivDialogProps & { overlay: Overlay<string> }) {
  return (
    <DialogCard {...texts} overlay={overlay}>
      <div className={styles.buttons}>
        {buttons.map((text) => (
          <KivButton
            key={text}
            look={text === buttons.at(-1) ? 'raised' : 'link'}
            onTap={() => overlay.close(text)}
          >
            {text}
          </KivButton>
        ))}
      </div>
    </DialogCard>
  );
}
