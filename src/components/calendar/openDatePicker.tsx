import type { Design } from '@/core/design/design';
import { DialogCard } from '../overlay/DialogCard';
import { openOverlay } from '../overlay/openOverlay';
import { DatePicker, type DatePickerProps } from './DatePicker';
import styles from './openDatePicker.module.css';

/** Opens the date picker in a dialog. */
export const openDatePicker = (design: Design, picker: Omit<DatePickerProps, 'onClose'>) =>
  openOverlay(design, (overlay) => (
    <DialogCard className={styles.dialog} label="انتخاب تاریخ" overlay={overlay}>
      <DatePicker {...picker} onClose={overlay.close} />
    </DialogCard>
  ));
