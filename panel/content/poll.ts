/*
 * Holds a poll whose vote counters are built from the samples, once per instance. Voting raises
 * those counters and the results are worked out from them on request, so a new instance starts
 * again from the sample numbers.
 */
import { Refusal } from '../refusal.ts';
import { findById, idOf } from './ids.ts';

/** Each question with its answers, and the votes that they start with. */
const samples: Record<string, Record<string, number>> = {
  'بیشتر سراغ کدام بخش برنامه می‌روید؟': {
    'موزیک ویدیوها': 46,
    'آلبوم موسیقی': 31,
    'فیلم و سریال': 19,
    فروشگاه: 4,
  },
  'هر چند وقت یک بار به برنامه سر می‌زنید؟': { 'هر روز': 58, 'هفته‌ای چند بار': 33, گاه‌به‌گاه: 9 },
  'دوست دارید در نسخه‌ی بعدی برنامه، پیش از هر چیز دیگری، چه چیزی بیشتر شود؟': {
    'اجراهای زنده و پشت صحنه‌ی کنسرت‌ها، همراه با گفت‌وگو با هنرمندان': 72,
    'آموزش موسیقی': 28,
    هیچ‌کدام: 0,
  },
};

/** The sample poll. It counts votes for as long as the panel runs. */
export class Poll {
  /**
   * An answer's id is hashed from its question's text, so rewording a question changes the ids of
   * its answers.
   */
  readonly questions = Object.entries(samples).map(([question, answers], number) => ({
    id: idOf('poll', 'question', number + 1),
    question,
    image: '',
    answers: Object.entries(answers).map(([answer, rate], index) => ({
      answer,
      rate,
      id: idOf('poll', question, index + 1),
    })),
  }));

  vote(choices: { qid: string; aid: string }[]): void {
    // All ids are resolved before any counter changes, so a refused vote counts nothing.
    const chosen = choices.map(({ qid, aid }) =>
      findById(findById(this.questions, qid).answers, aid),
    );
    const answered = new Set(choices.map(({ qid }) => qid));
    // A question answered twice makes the set smaller than the list; a question left out makes it
    // smaller than the poll.
    if (answered.size !== choices.length || answered.size !== this.questions.length)
      throw new Refusal(400, 'vote: exactly one answer for each question expected');
    for (const answer of chosen) answer.rate++;
  }

  results() {
    return this.questions.map(({ id: questionId, image, question, answers }) => {
      const rates = answers.reduce((sum, { rate }) => sum + rate, 0);
      const shares = answers.map(({ id, answer, rate }) => {
        // Each share is rounded by itself, so the sum can miss 100: votes of 47, 31, 19 and 4 give
        // shares of 47, 31, 19 and 4, which is 101.
        return { id, answer, answerRate: Math.round((100 * rate) / rates), questionId };
      });
      return { questionId, image, question, rates, answers: shares };
    });
  }
}
