/*
 * Checks PollState in a browser against a faked panel and, except where a test breaks it, the real
 * vote store. A test sets the panel's answers, drives the poll through init(), the form and
 * save(), and then looks at the stage and the votes that arrived. The hooks replace and restore
 * the globals, so no test sees another's panel or clock.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { LoginController } from '@/core/session/loginRegister';
import { PollState } from './pollState';
import { dateNumber, polling } from './storedVote';

const question = (id: string) => ({ id, answers: [{ id: 'yes' }, { id: 'no' }] });

/** What the panel answers, and the votes it has received. */
let panel: { questions: unknown[]; settings: unknown; addVote: unknown };
let votes: { questionsAndAnswers: { qid: string; aid: string }[]; userId: string }[];
let id: string;

beforeEach(() => {
  // Votes are stored under the poll's id, so a new id keeps a vote from an earlier test out of
  // this one.
  id = crypto.randomUUID();
  votes = [];
  panel = {
    questions: [question('b'), question('a')],
    settings: { re_answer: '' },
    addVote: { status: 'success' },
  };
  // Every request gets the same full reply, and only one that carries addVote is recorded. The
  // panel is read at the time of the request, so a test can change its answers midway.
  vi.stubGlobal('fetch', async (_: string, { body }: RequestInit) => {
    const { addVote } = JSON.parse(body as string);
    if (addVote) votes.push(addVote);
    return Response.json({ ...panel, showResult: { results: [] } });
  });
  vi.spyOn(console, 'error').mockImplementation(() => {});
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

/**
 * Answers b before a, which is the order that the later checks on the sent vote rely on. The
 * questions are loaded before they're answered.
 */
async function answeredPoll(): Promise<PollState> {
  const poll = new PollState(id);
  await poll.init();
  await poll.questions.getWithLoading();
  poll.form.change({ b: 'yes' });
  poll.form.change({ a: 'yes' });
  return poll;
}

/**
 * Shortens the latest vote to pairs such as 'b:yes', or gives undefined when none has arrived.
 */
const lastVote = () => votes.at(-1)?.questionsAndAnswers.map(({ qid, aid }) => `${qid}:${aid}`);

// Dates are numbers made of year, month and day, so they compare in calendar order. A vote of
// 20240110 is before 20240205 and may be repeated; one of 20240210 is not. A vote of today stays
// final even with a date far ahead.
test.each([
  ['no re-answer date', 20240110, '', 'voted'],
  ['an unreadable re-answer date', 20240110, 'soon', 'voted'],
  ['a re-answer date after the vote', 20240110, '20240205', 'voting'],
  ['a re-answer date before the vote', 20240210, '20240205', 'voted'],
  ['a vote of today', dateNumber(new Date()), '29990101', 'voted'],
])('with %s, a device that has voted is in the right stage', async (_, date, re_answer, stage) => {
  await polling.put(id, date);
  panel.settings = { re_answer };
  const poll = new PollState(id);
  await poll.init();
  expect(poll.stage.value).toBe(stage);
});

test('a broken store neither blocks the vote nor undoes it', async () => {
  vi.spyOn(polling, 'get').mockRejectedValue(new Error('denied'));
  vi.spyOn(polling, 'put').mockRejectedValue(new Error('denied'));
  const poll = await answeredPoll();
  expect(await poll.save()).toBe('accepted');
  // The store still can't be read here, so the stage has to survive in the poll object itself.
  await poll.init();
  expect(poll.stage.value).toBe('voted');
});

test('a refused vote stores nothing and can be sent again, in the order first answered', async () => {
  panel.addVote = { status: 'error' };
  const poll = await answeredPoll();
  expect(await poll.save()).toBe('failed');
  expect(await polling.get(id)).toBeUndefined();
  panel.addVote = { status: 'success' };
  // Changing b again replaces its answer but keeps its place ahead of a.
  poll.form.change({ b: 'no' });
  expect(await poll.save()).toBe('accepted');
  expect(lastVote()).toEqual(['b:no', 'a:yes']);
});

test('answers that were not sent are dropped when their user leaves', async () => {
  await LoginController.add({ userId: 'u1', sessionKey: 'key' });
  const poll = await answeredPoll();
  await LoginController.remove();
  expect(poll.choices.size).toBe(0);
  // With the answers gone, the save is turned down as incomplete instead of sending them for the
  // next user.
  expect(await poll.save()).toBe('incomplete');
});

test('a permitted second vote carries only the current questions and the current user', async () => {
  await LoginController.add({ userId: 'u1', sessionKey: 'key' });
  const poll = await answeredPoll();
  await poll.save();
  await LoginController.remove();
  // Moves the clock two days on, so the stored vote lies before the re-answer date set next. Only
  // the date is faked; timers keep running.
  vi.setSystemTime(Date.now() + 2 * 86_400_000);
  panel.settings = { re_answer: String(dateNumber(new Date())) };
  panel.questions = [question('a'), question('c')];
  await poll.init();
  // The new questions may arrive after init() has resolved, so the test waits until c is among
  // them.
  await expect.poll(() => poll.questions.resData?.questions[1]?.id).toBe('c');
  expect(await poll.save()).toBe('incomplete');
  poll.form.change({ c: 'no' });
  expect(await poll.save()).toBe('accepted');
  // The answer to a is kept from the first vote, while b is left out because its question is gone.
  expect(lastVote()).toEqual(['a:yes', 'c:no']);
  expect(votes.map(({ userId }) => userId)).toEqual(['u1', '']);
});
