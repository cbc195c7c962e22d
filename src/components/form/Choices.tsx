import { faCheck } from '@fortawesome/free-solid-svg-icons';
import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import { KivIcon } from '../image/KivIcon';
import styles from './Choices.module.css';
import type { FormFieldModel } from './formFieldModel';

interface ChoicesProps {
  field: FormFieldModel;
  /** In the order of selection. */
  chosen: string[];
  onChange: (chosen: string[]) => void;
}

/** A field's options as a list, with a check mark on the selected ones. */
export function Choices({ field, chosen, onChange }: ChoicesProps) {
  const design = useDesign();
  const { name, fieldType, label, fieldOptions = [] } = field;
  const choose = (option: string) => {
    const others = fieldType === 'radio' ? [] : chosen.filter((other) => other !== option);
    onChange(fieldType === 'checkbox' && chosen.includes(option) ? others : [...others, option]);
  };
  return (
    <fieldset className={styles.options} style={designStyle(design.field)} aria-label={label}>
      {fieldOptions.map((option) => (
        <label key={option}>
          <span>{option}</span>
          <input
            type={fieldType}
            name={name}
            checked={chosen.includes(option)}
            onChange={() => choose(option)}
          />
          <KivIcon icon={faCheck} />
        </label>
      ))}
    </fieldset>
  );
}
