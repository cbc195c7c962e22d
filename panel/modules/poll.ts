/*
 * Runs one poll, whose votes are kept in a single Poll object for as long as the endpoints live.
 * One endpoint handles three kinds of request, told apart by the keys they contain.
 */
import * as v from 'valibot';
import { Poll } from '../content/poll.ts';
import { type Endpoints, posted } from '../endpoint.ts';

const shouldAppend = v.literal('false');

/**
 * The user id may be empty, but the key must be there.
 */
const Vote = v.strictObject({
  questionsAndAnswers: v.array(v.strictObject({ qid: v.string(), aid: v.string(), shouldAppend })),
  userId: v.pipe(v.string(), v.regex(/^([0-9a-f]{24})?$/, 'a user id or the empty text expected')),
  shouldAppend,
});

const PollRequest = v.union([
  v.strictObject({
    questions: v.strictObject({ page: v.literal('1'), limit: v.literal('20'), shouldAppend }),
    shouldAppend,
  }),
  v.strictObject({ settings: v.literal('all'), shouldAppend }),
  v.strictObject({
    addVote: v.optional(Vote),
    showResult: v.strictTuple([]),
    settings: v.literal(''),
    shouldAppend,
  }),
]);

/** No date is set from which a device may vote again. */
const settings = { re_answer: '' };

export function pollEndpoints(): Endpoints {
  const poll = new Poll();
  return {
    pollingGeneral: posted(PollRequest, (request) => {
      if ('questions' in request) return { questions: poll.questions };
      if (!('showResult' in request)) return { settings };
      // Votes are counted before the results are read, so the reply already includes them. Without
      // a vote, "addVote" is undefined and only the results and settings are filled.
      if (request.addVote) poll.vote(request.addVote.questionsAndAnswers);
      const addVote = request.addVote && { status: 'success' };
      return { addVote, showResult: { results: poll.results() }, settings };
    }),
  };
}
