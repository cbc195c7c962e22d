import type { ChangeEvent, InputHTMLAttributes } from 'react';
import styles from './FileInput.module.css';

const sizeLimit = 2 * 1_048_576;

interface FileInputProps extends Omit<InputHTMLAttributes<HTMLInputElement>, 'onChange'> {
  /** Without the dot. */
  extensions?: readonly string[];
  onChoose: (file: File) => void;
  /** Gets the reason, in words for the user. */
  onRefuse: (message: string) => void;
}

/**
 * The phone's own file chooser (`SingleFilePickerController`). It stands unseen in a `<label>`,
 * whose tap opens it.
 */
export function FileInput({ extensions, onChoose, onRefuse, ...input }: FileInputProps) {
  const take = ({ target }: ChangeEvent<HTMLInputElement>) => {
    const file = target.files?.[0];
    // So that the same file can be chosen again.
    target.value = '';
    if (!file) return;
    if (file.size > sizeLimit) onRefuse('حجم فایل بیش از حد مجاز است');
    else onChoose(file);
  };
  const accept = extensions?.map((extension) => `.${extension}`).join();
  return <input {...input} type="file" className={styles.input} accept={accept} onChange={take} />;
}
