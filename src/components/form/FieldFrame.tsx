import {
  faChevronDown,
  faCircleExclamation,
  type IconDefinition,
} from '@fortawesome/free-solid-svg-icons';
import { type ReactNode, useId } from 'react';
import { KivIcon } from '../image/KivIcon';
import styles from './FieldFrame.module.css';
import type { FormFieldModel } from './formFieldModel';

export interface FieldProps {
  field: FormFieldModel;
  /** For a file field, the file's name. */
  value: string;
  onChange: (entry: string | File) => void;
  error?: string;
  /** In the last field, the keyboard's action key is "done" instead of "next". */
  last?: boolean;
}

/** The attributes that link a control to its label and error message. */
export interface ControlProps {
  id: string;
  name: string;
  'aria-describedby'?: string;
}

interface FieldFrameProps extends Pick<FieldProps, 'field' | 'value' | 'error'> {
  /** Shown before the text, as a button that submits the form. */
  submitIcon?: IconDefinition;
  /** Shows a chevron, for fields that open a chooser. */
  opens?: boolean;
  children: (control: ControlProps) => ReactNode;
}

/** The frame of every field: outline, floating label and error message. */
export function FieldFrame(props: FieldFrameProps) {
  const { field, value, error, submitIcon, opens, children } = props;
  const id = useId();
  const label = labelOf(field);
  return (
    <div
      className={styles.field}
      data-filled={value !== ''}
      data-locked={field.readOnly}
      data-invalid={error !== undefined}
    >
      <div className={styles.box}>
        {children({ id, name: field.name, 'aria-describedby': error && `${id}-error` })}
        {submitIcon && (
          <button type="submit" className={styles.submit} aria-label={field.label}>
            <KivIcon icon={submitIcon} />
          </button>
        )}
        {opens && <KivIcon icon={faChevronDown} className={styles.chevron} />}
        <label className={styles.label} id={`${id}-label`} htmlFor={id}>
          {label}
        </label>
        <fieldset className={styles.outline} aria-hidden>
          <legend>{label}</legend>
        </fieldset>
      </div>
      {error && <FieldError id={`${id}-error`}>{error}</FieldError>}
    </div>
  );
}

export const labelOf = ({ label, fillType }: FormFieldModel): string =>
  fillType ? `${label} *` : label;

/** An error message. It has an icon because some designs' error colour isn't red. */
export function FieldError({ id, children }: { id: string; children: string }) {
  return (
    <p id={id} className={styles.error}>
      <KivIcon icon={faCircleExclamation} />
      {children}
    </p>
  );
}
