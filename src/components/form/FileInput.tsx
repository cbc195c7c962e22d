import type { ChangeEvent, InputHTMLAttributes } from 'react';
import styles from './FileInput.module.css';

const sizeLimit = 2 * 1_048_576;

interface FileInputProps extends Omit<InputHTMLAttributes<HTMLInputElement>, 'onChange'> {
  /** Without the dot. */
  extensions?: readonly string[];
  onChoose: (file: File) => void;
  /** Called with an error message for the user. */
  onRefuse: (message: string) => void;
}

/** A hidden file input with a size limit. Place it in a `<label>`, which opens the file chooser. */
export function FileInput({ extensions, onChoose, onRefuse, ...input }: FileInputProps) {
  const take = ({ target }: ChangeEvent<HTMLInputElement>) => {
    const file = target.files?.[0];
    // Reset, so that choosing the same file again fires a change event.
    target.value = '';
    if (!file) return;
    if (file.size > sizeLimit) onRefuse('حجم فایل بیش از حد مجاز است');
    else onChoose(file);
  };
  const accept = extensions?.map((extension) => `.${extension}`).join();
  return <input {...input} type="file" className={styles.input} accept={accept} onChange={take} />;
}
