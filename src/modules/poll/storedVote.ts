import * as v from 'valibot';
import { Box } from '@/core/storage/box';
import { preferences } from '@/core/storage/preferences';
import type { Choices } from './requests';

/** The `dateNumber` of this device's last vote, by the poll's module id. */
export const polling = new Box('polling', v.number());

/** A local date as a number like 20240131. */
export const dateNumber = (date: Date): number =>
  date.getFullYear() * 10_000 + (date.getMonth() + 1) * 100 + date.getDate();

/** The panel reopens the poll for votes older than its `reAnswer` date, but never on the same day. */
export const mayVoteAgain = (votedOn: number, reAnswer: number, today: number): boolean =>
  reAnswer > votedOn && votedOn !== today;

/** An unreadable store counts as no vote; the box logs the reason. */
export const readVoteDate = (pollId: string): Promise<number | undefined> =>
  polling.get(pollId).catch(() => undefined);

export function readChoices(pollId: string): Choices | undefined {
  const schema = v.pipe(v.string(), v.parseJson(), v.record(v.string(), v.string()));
  const stored = v.safeParse(schema, preferences.get(`last_answers_${pollId}`));
  return stored.success ? new Map(Object.entries(stored.output)) : undefined;
}

/** Never throws: the panel has counted the vote, whether or not the device can remember it. */
export async function storeVote(pollId: string, date: number, choices: Choices): Promise<void> {
  preferences.set(`last_answers_${pollId}`, JSON.stringify(Object.fromEntries(choices)));
  await polling.put(pollId, date).catch((error) => {
    console.error("The vote can't be stored:", error);
  });
}
