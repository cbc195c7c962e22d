/*
 * A search form with a single input in the common frame. The parent owns the text: each keystroke
 * goes out through `onChange` and comes back as `value`. `onSearch` therefore gets no argument,
 * and the parent searches for the text it already holds. Enter and the frame's submit icon both
 * lead to the form's submit handler.
 */
import { faMagnifyingGlass } from '@fortawesome/free-solid-svg-icons';
import { type FormEvent, useRef } from 'react';
import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import { FieldFrame } from './FieldFrame';
import type { FormFieldModel } from './formFieldModel';

interface SearchFieldProps {
  value: string;
  onChange: (text: string) => void;
  /** Called on submit, unless the text is empty. */
  onSearch: () => void;
}

/**
 * `FieldFrame` needs a field model even though no `Form` is involved. Nothing in it depends on
 * props, so one constant serves all renders.
 */
const field: FormFieldModel = { name: 'search', label: 'جستجو', fieldType: 'text', fillType: true };

/** The text field at the top of a search page. */
export function SearchField({ value, onChange, onSearch }: SearchFieldProps) {
  const design = useDesign();
  const input = useRef<HTMLInputElement>(null);
  const search = (event: FormEvent) => {
    // Without this the browser would send the form itself and reload the page.
    event.preventDefault();
    // An empty text keeps the focus, so the user can go on typing. The text isn't trimmed: a
    // single blank counts as input and is searched for.
    if (value === '') return;
    // Closes the on-screen keyboard to make room for the results.
    input.current?.blur();
    onSearch();
  };
  return (
    <search>
      <form style={designStyle(design.field)} onSubmit={search}>
        <FieldFrame field={field} value={value} submitIcon={faMagnifyingGlass}>
          {(control) => (
            <input
              {...control}
              ref={input}
              inputMode="search"
              value={value}
              enterKeyHint="search"
              autoComplete="off"
              dir="auto"
              onChange={({ target }) => onChange(target.value)}
            />
          )}
        </FieldFrame>
      </form>
    </search>
  );
}
