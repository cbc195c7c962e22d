/*
 * Renders options as native radio buttons or checkboxes, checked according to the parent's
 * `chosen` list. A click builds a new list and hands it to `onChange`; nothing is stored here, so
 * the marks follow only once the parent passes that list back.
 */
import { faCheck } from '@fortawesome/free-solid-svg-icons';
import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import { KivIcon } from '../image/KivIcon';
import styles from './Choices.module.css';
import type { FormFieldModel } from './formFieldModel';
import radio from './radio.module.css';

interface ChoicesProps {
  field: FormFieldModel;
  /** In the order of selection. */
  chosen: string[];
  onChange: (chosen: string[]) => void;
  /** Shows radio buttons instead of a check mark on the selected options. */
  circles?: boolean;
}

/** A field's options as a list. */
export function Choices({ field, chosen, onChange, circles }: ChoicesProps) {
  const design = useDesign();
  // The `field` group is spread last, so it wins where both groups set the same style.
  const look = { ...designStyle(design.main), ...designStyle(design.field) };
  const { name, fieldType, label, fieldOptions = [] } = field;
  const choose = (option: string) => {
    const others = fieldType === 'radio' ? [] : chosen.filter((other) => other !== option);
    // A new option goes to the end, which keeps the order of selection: with a and b chosen, c
    // gives a, b, c, while choosing a again leaves b. For a radio field `others` is empty, so the
    // result is just the chosen option.
    onChange(fieldType === 'checkbox' && chosen.includes(option) ? others : [...others, option]);
  };
  return (
    <fieldset className={styles.options} style={look} aria-label={label}>
      {fieldOptions.map((option) => (
        <label key={option}>
          <input
            type={fieldType}
            className={circles ? radio.circle : styles.hidden}
            name={name}
            checked={chosen.includes(option)}
            onChange={() => choose(option)}
          />
          <span>{option}</span>
          {!circles && <KivIcon icon={faCheck} />}
        </label>
      ))}
    </fieldset>
  );
}
