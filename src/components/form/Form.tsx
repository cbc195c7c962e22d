import { createContext, type ReactNode, use } from 'react';
import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import styles from './Form.module.css';
import { FormField } from './FormField';
import { type FormOptions, useForm } from './useForm';

interface FormProps<Name extends string> extends FormOptions<Name> {
  /** For a submit button outside the form. */
  id?: string;
  /** Rendered below the fields, usually the submit button. */
  children?: ReactNode;
}

const Sending = createContext(false);

/** True while the enclosing form is being submitted. */
export const useSending = (): boolean => use(Sending);

/**
 * Renders the fields, validates them on submit and focuses the first invalid one. While the form is
 * being sent, all fields are read-only: an edit would be lost.
 */
export function Form<Name extends string>({ id, children, ...options }: FormProps<Name>) {
  const { fields } = options;
  const { field: look } = useDesign();
  const { values, errors, sending, change, submit, moveOn } = useForm(options);
  return (
    <form
      id={id}
      className={styles.form}
      style={designStyle(look)}
      noValidate
      onSubmit={submit}
      onKeyDown={moveOn}
    >
      {fields.map((field, index) => (
        <FormField
          key={field.name}
          field={sending ? { ...field, readOnly: true } : field}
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
