/*
 * Shows one comment as a card, with like and dislike buttons unless it is read-only. The card
 * keeps no copy of the counts or of the user's vote: both come in as props. A tap hands those
 * props to `voteComment`, which passes the changed comment to `onChange`, so the new numbers come
 * back through the list that owns the comment.
 */
import { faThumbsDown, faThumbsUp } from '@fortawesome/free-solid-svg-icons';
import { useState } from 'react';
import { BaseButton } from '@/components/button/BaseButton';
import { KivCard } from '@/components/card/KivCard';
import { KivText } from '@/components/card/KivText';
import { FormState } from '@/components/form/formState';
import { KivIcon } from '@/components/image/KivIcon';
import { KivImageNetwork } from '@/components/image/KivImage';
import { failureOf } from '@/core/api/panelWrite';
import { useSubject } from '@/core/state/subject';
import { farsiCount } from '@/core/text/digits';
import styles from './CommentCard.module.css';
import type { Vote } from './commentVotes';
import { type VotedComment, voteComment } from './voteComment';

export function CommentCard({ readOnly, ...props }: VotedComment & { readOnly?: boolean }) {
  const { username, date, text, profile_image } = props.comment;
  return (
    <KivCard padding={12} className={styles.card}>
      <KivImageNetwork src={profile_image} width={60} height={60} borderRadius={30} />
      <div className={styles.content}>
        <div className={styles.author}>
          <KivText look="title">{username}</KivText>
          <KivText look="subtitle">{date}</KivText>
        </div>
        <p className={styles.text}>
          <KivText>{text}</KivText>
        </p>
        {!readOnly && <CommentVotes {...props} />}
      </div>
    </KivCard>
  );
}

/**
 * `vote` also indexes the comment's counts, the user's own votes and the CSS module, so its values
 * must match those keys. `as const` keeps them literal types, as `voteComment` requires.
 */
const buttons = [
  { vote: 'like', label: 'پسندیدم', icon: faThumbsUp },
  { vote: 'dislike', label: 'نپسندیدم', icon: faThumbsDown },
] as const;

function CommentVotes(props: VotedComment) {
  const { comment, own } = props;
  // Late replies follow the rules of a form: the next user, for example, gets no message.
  const [form] = useState(() => new FormState('نظرات'));
  // Disables both buttons until the vote is settled. `voteComment` puts back the comment it was
  // given if the panel refuses, which would wipe out the counts of a second vote cast meanwhile.
  const sending = useSubject(form.sending);
  const give = (vote: Vote) =>
    form.submit(async () => {
      // `props` hold the state before the tap. With 4 likes, 2 dislikes and an own dislike, a tap
      // on like shows 5 and 1; with an own like, it shows 3 and 2.
      const outcome = await voteComment(props, vote);
      const message = failureOf(outcome, 'رای شما ثبت نشد. لطفا دوباره تلاش کنید.');
      return { succeeded: outcome.stored, message: outcome.stored ? '' : message };
    });
  return (
    <div className={styles.votes}>
      {buttons.map(({ vote, label, icon }) => (
        <BaseButton
          key={vote}
          className={styles[vote]}
          aria-label={`${label}: ${comment[vote]}`}
          aria-pressed={own[vote]}
          disabled={sending}
          onClick={() => give(vote)}
        >
          <KivIcon icon={icon} size={18} outline />
          {farsiCount(comment[vote])}
        </BaseButton>
      ))}
    </div>
  );
}
