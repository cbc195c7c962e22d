/*
 * Lets the user choose or remove one file. The form owns the entry and passes it back as text in
 * `value`, while the message about a refused file lives in this component. A choice and a removal
 * both go through `change`, which clears that message before the form is told.
 */
import { faFile, faTrash } from '@fortawesome/free-solid-svg-icons';
import { useId, useState } from 'react';
import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import { KivIcon } from '../image/KivIcon';
import { FieldError, type FieldProps, labelOf } from './FieldFrame';
import { FileInput } from './FileInput';
import styles from './KivSingleFilePicker.module.css';

/** A file field: shows the chosen file's name and a button to remove it. */
export function KivSingleFilePicker({ field, value, onChange, error }: FieldProps) {
  const { button } = useDesign();
  const id = useId();
  // Set by `onRefuse` alone, without a call of `onChange`, so a refused file leaves the form's
  // earlier entry in place.
  const [refusal, setRefusal] = useState<string>();
  // A refusal hides the form's own error until the next choice or removal, as it concerns what the
  // user did last.
  const problem = refusal ?? error;
  const change = (entry: File | '') => {
    setRefusal(undefined);
    onChange(entry);
  };
  // Only the part after the last slash is shown: "files/cv/a.pdf" appears as "a.pdf", and a plain
  // name stays whole. The remove button sits outside the label, so that pressing it doesn't open
  // the file chooser as well.
  return (
    <div>
      <div className={styles.card} data-invalid={problem !== undefined}>
        <label className={styles.choose} htmlFor={id}>
          <KivIcon icon={faFile} className={styles.icon} />
          <span className={styles.texts}>
            {labelOf(field)}
            {value && <small dir="auto">{value.split('/').at(-1)}</small>}
          </span>
          <FileInput
            id={id}
            name={field.name}
            aria-describedby={problem && `${id}-error`}
            extensions={field.allowedExtension}
            disabled={field.readOnly}
            onChoose={change}
            onRefuse={setRefusal}
          />
        </label>
        {value && (
          <button
            type="button"
            className={styles.remove}
            style={designStyle(button)}
            disabled={field.readOnly}
            aria-label={`حذف ${field.label}`}
            onClick={() => change('')}
          >
            <KivIcon icon={faTrash} />
          </button>
        )}
      </div>
      {problem && <FieldError id={`${id}-error`}>{problem}</FieldError>}
    </div>
  );
}
