import { createContext, type ReactNode, use } from 'react';
import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import styles from './Form.module.css';
import { FormField } from './FormField';
import { type FormOptions, useForm } from './useForm';

interface FormProps<Id extends string> extends FormOptions<Id> {
  /** For a submit button that stands elsewhere on the page. */
  id?: string;
  /** The submit button, and what else stands below the fields. */
  children?: ReactNode;
}

const Sending = createContext(false);

/** True while the form around is being sent. */
export const useSending = (): boolean => use(Sending);

/** Draws the fields, checks them when the user submits, and leads to the first that is wrong. */
export function Form<Id extends string>({ id, children, ...options }: FormProps<Id>) {
  const { fields } = options;
  const { field: look } = useDesign();
  const { values, errors, sending, change, submit } = useForm(options);
  return (
    <form id={id} className={styles.form} style={designStyle(look)} noValidate onSubmit={submit}>
      {fields.map((field, index) => (
        <FormField
          key={field.id}
          field={field}
          value={values[field.id]}
          error={errors[field.id]}
          last={index === fields.length - 1}
          onChange={(entry) => change(field.id, entry)}
        />
      ))}
      <Sending value={sending}>{children}</Sending>
    </form>
  );
}
