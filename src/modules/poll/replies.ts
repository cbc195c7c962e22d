import * as v from 'valibot';
import { count, list, text } from '@/core/api/fields';

const Answers = v.object({ id: text, answer: text });
const Questions = v.object({ id: text, question: text, answers: list(Answers) });

export const MainData = v.object({ questions: list(Questions) });

export const SettingsData = v.object({ settings: v.object({ re_answer: text }) });

/** The reply also holds the results, but a fault in them must not undo an accepted vote. */
export const VoteResponse = v.object({ addVote: v.nullish(v.object({ status: text })) });

const ResultAnswers = v.object({ ...Answers.entries, answerRate: count });
const Results = v.object({ questionId: text, question: text, answers: list(ResultAnswers) });

export const ResultsData = v.object({ showResult: v.object({ results: v.array(Results) }) });
