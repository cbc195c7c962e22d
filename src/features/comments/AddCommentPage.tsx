import { useId } from 'react';
import { KivButton } from '@/components/button/KivButton';
import { Form } from '@/components/form/Form';
import type { DesignBox } from '@/core/design/design';
import { useUser } from '@/core/session/user';
import { Parent, type ParentProps } from '@/skeletons/Parent';
import styles from './AddCommentPage.module.css';
import { commentFields } from './commentFields';
import { RatingBox } from './RatingBox';
import { type AddCommentOptions, useAddComment } from './useAddComment';

interface AddCommentPageProps extends AddCommentOptions, Pick<ParentProps, 'skeleton'> {
  /** The page's title and the text of its send button. */
  title?: string;
  commentLabel?: string;
  /** In the bar, the send button replaces the menu button. */
  sendButton?: 'foot' | 'bar';
  /** The design group of the send button, if it isn't `design.button`. */
  sendOptions?: DesignBox;
}

/** The comment form, with an optional rating. It closes once the panel has stored both. */
export function AddCommentPage({
  skeleton,
  title = 'ایجاد نظر',
  commentLabel = 'متن نظر',
  sendButton = 'foot',
  sendOptions = skeleton.design.button,
  ...options
}: AddCommentPageProps) {
  const id = useId();
  const { fullname = '' } = useUser();
  const { form, sending, storedText, stars } = useAddComment(options);
  const fields = commentFields(fullname, {
    label: commentLabel,
    value: storedText,
    readOnly: storedText !== undefined,
    above: options.rating && <RatingBox title={options.rating.title} {...stars} />,
  });
  const inBar = sendButton === 'bar';
  const button = (
    <KivButton
      type="submit"
      form={id}
      look={inBar ? 'link' : 'raised'}
      options={sendOptions}
      wide={!inBar}
      busy={sending}
    >
      {title}
    </KivButton>
  );
  const foot = !inBar && <div className={styles.foot}>{button}</div>;
  return (
    <Parent
      skeleton={skeleton}
      title={title}
      actions={inBar ? button : undefined}
      bottomBar={foot}
      barWhileTyping
    >
      <div className={styles.form}>
        <Form id={id} fields={fields} {...form} />
      </div>
    </Parent>
  );
}
