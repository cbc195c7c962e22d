/*
 * Draws one message of a support conversation, with its text, writer, date and picture, and a
 * download button below when there is an attachment. Who wrote it decides the bubble's design.
 */
import { KivCard } from '@/components/card/KivCard';
import { KivText } from '@/components/card/KivText';
import { KivImageNetwork } from '@/components/image/KivImage';
import { AttachmentButton } from '@/components/transfer/AttachmentButton';
import { useDesign } from '@/core/design/DesignContext';
import { downloadOf } from '@/core/device/downloader';
import styles from './Message.module.css';
import type { Commonanswers } from './replies';

interface MessageProps {
  message: Commonanswers;
  /** Names the downloaded attachment. */
  id: string;
}

/** A chat bubble with its writer's picture: the user's on the right, the staff's on the left. */
export function Message({ message, id }: MessageProps) {
  const { card, panel } = useDesign();
  const { who_answer, answer, name, date, profile_image, attachment } = message;
  // Any value other than user counts as staff, an empty one included, and gets the panel design.
  const isOwn = who_answer === 'user';
  // The bdi element isolates the writer's name, so a left-to-right name can't reorder the dash and
  // date beside it. An empty attachment is falsy and draws no button.
  return (
    <li className={styles.message} data-own={isOwn}>
      <div className={styles.row}>
        <KivCard options={isOwn ? card : panel} className={styles.bubble}>
          <KivText>{answer}</KivText>
          <span className={styles.writer}>
            <bdi>{name === 'ADMIN' ? 'مدیر' : name}</bdi> - {date}
          </span>
        </KivCard>
        <KivImageNetwork src={profile_image} width={60} height={60} borderRadius={30} />
      </div>
      {attachment && <AttachmentButton download={downloadOf({ url: attachment, id })} />}
    </li>
  );
}
