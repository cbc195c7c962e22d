import { faPaperclip, faPaperPlane, faTrash } from '@fortawesome/free-solid-svg-icons';
import type { FormEvent } from 'react';
import { KivIconButton } from '@/components/button/KivIconButton';
import { FileInput } from '@/components/form/FileInput';
import { KivIcon } from '@/components/image/KivIcon';
import { hideSnackBar, showSnackBar } from '@/components/status/showSnackBar';
import { ProgressRing } from '@/components/transfer/ProgressRing';
import { uploadFile } from '@/components/transfer/uploadFile';
import { useDesign } from '@/core/design/DesignContext';
import type { Design } from '@/core/design/design';
import { designStyle } from '@/core/design/designStyle';
import { useSubject } from '@/core/state/subject';
import styles from './ReplyBar.module.css';
import type { MessageListState } from './states';

const extensions = ['png', 'jpeg', 'jpg', 'pdf', 'zip', 'docx', 'txt'];

/** The attachment button, the reply field and the send button under a conversation. */
export function ReplyBar({ state }: { state: MessageListState }) {
  const design = useDesign();
  const { text, file } = useSubject(state.draft);
  const sending = useSubject(state.sending);
  const submit = (event: FormEvent) => {
    event.preventDefault();
    void send(state, design);
  };
  return (
    <form className={styles.bar} style={designStyle(design.field)} onSubmit={submit}>
      {file && <bdi className={styles.file}>{file.name}</bdi>}
      <ShowAttachmentIcon state={state} hasFile={file !== undefined} disabled={sending} />
      <input
        className={styles.field}
        placeholder="پاسخ شما"
        aria-label="پاسخ شما"
        enterKeyHint="send"
        autoComplete="off"
        value={text}
        readOnly={sending}
        onChange={({ target }) => state.edit({ text: target.value })}
      />
      {sending ? (
        <ProgressRing label="در حال ارسال" />
      ) : (
        <KivIconButton type="submit" icon={faPaperPlane} label="ارسال" />
      )}
    </form>
  );
}

async function send(state: MessageListState, design: Design): Promise<void> {
  // A stored answer has no message of its own, so an earlier failure would seem to be about it.
  hideSnackBar();
  const result = await state.reply((url, file) => uploadFile(design, url, file));
  if (!result) return;
  if (!result.accepted) showSnackBar(result.message);
  // Without this the answer would seem lost, and be sent again.
  else if (state.conversation.subject.value.status === 'error')
    showSnackBar('پاسخ شما ثبت شد. برای دیدن آن صفحه را به پایین بکشید.');
}

interface ShowAttachmentIconProps {
  state: MessageListState;
  hasFile: boolean;
  disabled: boolean;
}

/** Chooses a file, or removes the chosen one. */
function ShowAttachmentIcon({ state, hasFile, disabled }: ShowAttachmentIconProps) {
  const remove = () => state.edit({ file: undefined });
  if (hasFile)
    return <KivIconButton icon={faTrash} label="حذف ضمیمه" disabled={disabled} onClick={remove} />;
  return (
    // biome-ignore lint/a11y/noLabelWithoutControl: FileInput renders the input.
    <label className={styles.attach}>
      <KivIcon icon={faPaperclip} size={20} />
      <FileInput
        aria-label="افزودن ضمیمه"
        extensions={extensions}
        disabled={disabled}
        onChoose={(file) => state.edit({ file })}
        onRefuse={showSnackBar}
      />
    </label>
  );
}
