/*
 * Lets the user answer a poll once and then shows the results. The stage in PollState decides what
 * is drawn: a loader while 'checking', the questions while 'voting' or 'sending', and the results
 * once 'voted'. Answers go into the poll's form, and the button in the bottom bar submits them and
 * reports the outcome.
 */
import { faCheck } from '@fortawesome/free-solid-svg-icons';
import { useEffect } from 'react';
import { KivButton } from '@/components/button/KivButton';
import { KivRadioButtonList } from '@/components/form/KivRadioButtonList';
import { PreLoader } from '@/components/loader/PreLoader';
import { unsureText } from '@/core/api/panelWrite';
import { useDesign } from '@/core/design/DesignContext';
import type { PageProps } from '@/core/router/moduleTemplate';
import { useSubject } from '@/core/state/subject';
import { PageCenter, PageStatus } from '@/features/page/PageStatus';
import { Parent } from '@/skeletons/Parent';
import styles from './PollPage.module.css';
import { type PollState, pollState, type VoteOutcome } from './pollState';
import { default_Polling_structure2 } from './skeletons';

export default function PollPage({ instance }: PageProps) {
  const poll = pollState(instance);
  const stage = useSubject(poll.stage);
  // The void keeps the promise from being returned to React, which accepts only a cleanup function
  // from an effect.
  useEffect(() => void poll.init(), [poll]);
  // A refresh reloads just the list that belongs to the stage: the results after a vote, the
  // questions before it.
  const shown = stage === 'voted' ? poll.results : poll.questions;
  return (
    <Parent
      skeleton={default_Polling_structure2}
      title="نظرسنجی"
      onRefresh={() => shown.getWithCurrentState()}
      bottomBar={stage !== 'checking' && <VoteButton poll={poll} />}
    >
      {stage === 'checking' && (
        <PageCenter>
          <PreLoader padding={48} />
        </PageCenter>
      )}
      {(stage === 'voting' || stage === 'sending') && <VoteBoxes poll={poll} />}
      {stage === 'voted' && <VotedBoxes poll={poll} />}
    </Parent>
  );
}

/**
 * The questions with their selectable answers. In the tiles, id is the answer's; in onChange it's
 * the question's, under which the chosen answer is stored.
 */
function VoteBoxes({ poll }: { poll: PollState }) {
  // The value is dropped on purpose. The subscription renders the list again after a change, since
  // choices is read without one of its own.
  useSubject(poll.form.entries);
  const { form, choices } = poll;
  // Locks the answers while the vote is on its way, so the screen keeps matching what was sent.
  const sending = useSubject(poll.stage) === 'sending';
  return (
    <PageStatus state={poll.questions}>
      {({ questions }) => (
        <div className={styles.list}>
          {questions.map(({ id, question, answers }) => (
            <KivRadioButtonList
              key={id}
              title={question}
              tiles={answers.map(({ id, answer }) => ({ value: id, title: answer }))}
              value={choices.get(id)}
              disabled={sending}
              onChange={(answerId) => form.change({ [id]: answerId })}
            />
          ))}
        </div>
      )}
    </PageStatus>
  );
}

/**
 * The results with the user's own answers marked. The lists are disabled, and a question without a
 * known answer gets undefined, so nothing is selected in it.
 */
function VotedBoxes({ poll }: { poll: PollState }) {
  const choices = useSubject(poll.lastAnswers);
  return (
    <PageStatus state={poll.results}>
      {({ showResult }) => (
        <div className={styles.list}>
          {showResult.results.map(({ questionId, question, answers }) => (
            <KivRadioButtonList
              key={questionId}
              title={question}
              tiles={answers.map(({ id, answer, answerRate }) => ({
                value: id,
                title: answer,
                subtitle: `${answerRate}%`,
              }))}
              value={choices.get(questionId)}
              disabled
            />
          ))}
        </div>
      )}
    </PageStatus>
  );
}

/**
 * Typed by outcome, so a new VoteOutcome without a message fails to compile.
 */
const messages: Record<VoteOutcome, string> = {
  accepted: 'با تشکر نظر شما ثبت شد',
  incomplete: 'لطفا همه سوالات را پاسخ دهید',
  failed: 'خطا! لطفا دوباره تلاش کنید.',
  unsure: unsureText,
};

/**
 * Submits the form until the stage is 'voted', then only states that the vote has been given. It
 * isn't drawn while 'checking', when it's still unknown which of the two applies.
 */
function VoteButton({ poll }: { poll: PollState }) {
  const { fab } = useDesign();
  const stage = useSubject(poll.stage);
  // Translates the outcome for the form: 'incomplete' becomes { succeeded: false } with its
  // message. When save() gives no outcome, the form gets none either.
  const save = async () => {
    const outcome = await poll.save();
    return outcome && { succeeded: outcome === 'accepted', message: messages[outcome] };
  };
  return (
    <div className={styles.bar}>
      {stage === 'voted' ? (
        <KivButton wide options={fab} icon={faCheck}>
          نظر شما قبلا ثبت شده
        </KivButton>
      ) : (
        <KivButton wide busy={stage === 'sending'} onTap={() => poll.form.submit(save)}>
          ثبت نظرسنجی
        </KivButton>
      )}
    </div>
  );
}
