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
  /** Of a chosen file, its name. */
  value: string;
  onChange: (entry: string | File) => void;
  error?: string;
  /** No field follows: the keyboard's action ends the form instead of going on. */
  last?: boolean;
}

/** What ties a control to its label and its error. */
export interface ControlProps {
  id: string;
  name: string;
  'aria-describedby'?: string;
}

interface FieldFrameProps extends Pick<FieldProps, 'field' | 'value' | 'error'> {
  /** Before the text. */
  icon?: IconDefinition;
  /** A tap opens something to choose from. */
  opens?: boolean;
  children: (control: ControlProps) => ReactNode;
}

/** What all fields share: an outline that holds the label, and the error below it. */
export function FieldFrame(props: FieldFrameProps) {
  const { field, value, error, icon, opens, children } = props;
  const id = useId();
  const label = labelOf(field);
  return (
    <div
      className={styles.field}
      data-filled={value !== ''}
      data-locked={field.readOnly}
      data-wrong={error !== undefined}
    >
      <div className={styles.box}>
        {children({ id, name: field.name, 'aria-describedby': error && `${id}-error` })}
        {icon && <KivIcon icon={icon} className={styles.icon} />}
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

/** The icon marks it as an error where the design's colours don't. */
export function FieldError({ id, children }: { id: string; children: string }) {
  return (
    <p id={id} className={styles.error}>
      <KivIcon icon={faCircleExclamation} />
      {children}
    </p>
  );
}
