import { createContext, type ReactNode, use } from 'react';
import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import styles from './Form.module.css';
import { FormField } from './FormField';
import { type FormOptions, useForm } from './useForm';

interface FormProps<Name extends string> extends FormOptions<Name> {
  /** For a submit button that stands elsewhere on the page. */
  id?: string;
  /** The submit button, and what else stands below the fields. */
  children?: ReactNode;
}

const Sending = createContext(false);

/** True while the form around is being sent. */
export const useSending = (): boolean => use(Sending);

/** Draws the fields, checks them when the user submits, and leads to the first that is wrong. */
export function Form<Name extends string>({ id, children, ...options }: FormProps<Name>) {
  const { fields } = options;
  const { field: look } = useDesign();
  const { values, errors, sending, change, submit } = useForm(options);
  return (
    <form id={id} className={styles.form} style={designStyle(look)} noValidate onSubmit={submit}>
      {fields.map((field, index) => (
        <FormField
          key={field.name}
          field={field}
          value={values[field.name]}
          error={errors[field.name]}
          last={index === fields.length - 1}
          onChange={(entry) => change(field.name, entry)}
        />
      ))}
      <Sending value={sending}>{children}</Sending>
    </form>
  );
}
