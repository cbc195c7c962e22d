import type { ReactNode } from 'react';
import { useDesign } from '@/core/design/DesignContext';
import { cssRadius, designStyle } from '@/core/design/designStyle';
import type { Calendar } from './calendar';
import styles from './PickerFrame.module.css';

interface PickerFrameProps {
  calendar: Calendar;
  title: ReactNode;
  onClose: () => void;
  children: ReactNode;
}

/** The frame of a picker: a header with the current date and a close button, above the grid. */
export function PickerFrame({ calendar, title, onClose, children }: PickerFrameProps) {
  const { main, card } = useDesign();
  const look = { ...designStyle(main), borderRadius: cssRadius(card.borderRadius ?? 0) };
  return (
    <section className={styles.frame} style={look} dir={calendar.direction}>
      <header className={styles.header}>
        <h2 aria-live="polite">{title}</h2>
        <button type="button" onClick={onClose}>
          بستن
        </button>
      </header>
      {children}
    </section>
  );
}
