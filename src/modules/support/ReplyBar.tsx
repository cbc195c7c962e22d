/*
 * Lets the user answer a conversation with text and an optional file. The draft lives in the form
 * of the conversation's state rather than in this component, and each change is written back
 * there. The bar subscribes to the entries and to the sending flag, so typing, choosing a file and
 * sending all redraw it.
 */
import { faPaperclip, faPaperPlane, faTrash } from '@fortawesome/free-solid-svg-icons';
import type { FormEvent } from 'react';
import { KivIconButton } from '@/components/button/KivIconButton';
import { FileInput } from '@/components/form/FileInput';
import type { FormState } from '@/components/form/formState';
import { KivIcon } from '@/components/image/KivIcon';
import { hideSnackBar, showSnackBar } from '@/components/status/showSnackBar';
import { ProgressRing } from '@/components/transfer/ProgressRing';
import { uploadFile } from '@/components/transfer/uploadFile';
import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import { useSubject } from '@/core/state/subject';
import styles from './ReplyBar.module.css';
import type { MessageListState } from './states';

const extensions = ['png', 'jpeg', 'jpg', 'pdf', 'zip', 'docx', 'txt'];

/** The attachment button, the reply field and the send button under a conversation. */
export function ReplyBar({ state }: { state: MessageListState }) {
  const design = useDesign();
  const { form } = state;
  // An entry isn't necessarily a string, so the text is put into a template string wherever it is
  // used, and the file is tested with instanceof before its name is read.
  const { text = '', file } = useSubject(form.entries);
  const sending = useSubject(form.sending);
  const submit = (event: FormEvent) => {
    // Without this the browser would submit the form itself and load a new page.
    event.preventDefault();
    // Blank text isn't sent, even when a file is chosen: two spaces trim to an empty string, which
    // is falsy.
    if (sending || !`${text}`.trim()) return;
    // A stored answer has no message of its own, so an earlier failure would seem to be about it.
    hideSnackBar();
    // The upload is handed over as a callback, because it needs the design that the hook supplies
    // here.
    void form.submit(() => state.reply((url, file) => uploadFile(design, url, file)));
  };
  // While sending, the field is read-only rather than disabled, so it can keep the focus.
  return (
    <form className={styles.bar} style={designStyle(design.field)} onSubmit={submit}>
      {file instanceof File && <bdi className={styles.file}>{file.name}</bdi>}
      <ShowAttachmentIcon form={form} disabled={sending} />
      <input
        className={styles.field}
        placeholder="پاسخ شما"
        aria-label="پاسخ شما"
        enterKeyHint="send"
        autoComplete="off"
        value={`${text}`}
        readOnly={sending}
        onChange={({ target }) => form.change({ text: target.value })}
      />
      <KivIconButton
        type="submit"
        icon={faPaperPlane}
        label={sending ? 'در حال ارسال' : 'ارسال'}
        aria-busy={sending}
        disabled={sending}
      >
        {sending && <ProgressRing label="در حال ارسال" />}
      </KivIconButton>
    </form>
  );
}

interface ShowAttachmentIconProps {
  form: FormState;
  disabled: boolean;
}

/** Chooses a file, or removes the chosen one. */
function ShowAttachmentIcon({ form, disabled }: ShowAttachmentIconProps) {
  // An empty string marks that no file is chosen: it is falsy for the check below and isn't a
  // File, so the bar drops the name as well.
  const remove = () => form.change({ file: '' });
  // This reads the current value without subscribing. It stays up to date because ReplyBar
  // subscribes to the entries and renders this component again.
  if (form.entries.value.file)
    return <KivIconButton icon={faTrash} label="حذف ضمیمه" disabled={disabled} onClick={remove} />;
  // The label passes a tap on the icon to the input inside it. Removing a file mounts a new input,
  // so the same file can be chosen again.
  return (
    // biome-ignore lint/a11y/noLabelWithoutControl: FileInput renders the input.
    <label className={styles.attach}>
      <KivIcon icon={faPaperclip} size={20} />
      <FileInput
        aria-label="افزودن ضمیمه"
        extensions={extensions}
        disabled={disabled}
        onChoose={(file) => form.change({ file })}
        onRefuse={showSnackBar}
      />
    </label>
  );
}
