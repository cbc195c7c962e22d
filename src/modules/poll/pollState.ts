import type * as v from 'valibot';
import { type FormState, formState } from '@/components/form/formState';
import { ApiMan } from '@/core/api/apiMan';
import { panelUrl } from '@/core/api/panelUrl';
import type { ModuleInstance } from '@/core/router/moduleTemplate';
import { withUser } from '@/core/session/user';
import { perInstance } from '@/core/state/globalState';
import { ApiBlocStateController } from '@/core/state/stateController';
import { BlocSubject } from '@/core/state/subject';
import { MainData, ResultsData, SettingsData, VoteResponse } from './replies';
import { AddVote, type Choices, questionsReq, resultsReq, settingsReq } from './requests';
import { dateNumber, mayVoteAgain, readChoices, readVoteDate, storeVote } from './storedVote';

type PollStage = 'checking' | 'voting' | 'sending' | 'voted';
export type VoteOutcome = 'accepted' | 'incomplete' | 'failed' | 'unsure';

/** The poll as this device sees it: the questions until it has voted, then the results. */
export class PollState {
  readonly stage = new BlocSubject<PollStage>('checking');
  /** Those of the vote that was given. A permitted second vote starts from them. */
  readonly lastAnswers = new BlocSubject<Choices>(new Map());
  readonly questions: ApiBlocStateController<v.InferOutput<typeof MainData>>;
  readonly results: ApiBlocStateController<v.InferOutput<typeof ResultsData>>;
  readonly #url: string;
  /** Also kept here, so that a vote that can't be stored still counts until the app closes. */
  #votedOn?: number;
  #reAnswer = 0;

  constructor(private readonly id: string) {
    const url = panelUrl({ type: 'Polling', id }, 'pollingGeneral');
    this.#url = url;
    this.questions = new ApiBlocStateController({
      apiSetuper: { url, schema: MainData },
      request: () => questionsReq,
    });
    this.results = new ApiBlocStateController({
      apiSetuper: { url, schema: ResultsData },
      request: () => resultsReq,
      // Others keep voting, so every visit asks again.
      hasData: () => false,
    });
  }

  /** Holds the answers that are chosen but not sent, until their user leaves. */
  get form(): FormState {
    return formState('نظرسنجی', this.id);
  }

  /** In the order in which the questions were first answered. */
  get choices(): Choices {
    const chosen = Object.entries(this.form.entries.value as Record<string, string>);
    return new Map([...this.lastAnswers.value, ...chosen]);
  }

  /** Decides between questions and results. Runs whenever the page is shown. */
  async init(): Promise<void> {
    const before = this.stage.value;
    if (before === 'voting' || before === 'sending') return;
    const voted = await this.#isVoted();
    if (this.stage.value !== before) return;
    if (voted && before === 'checking') this.lastAnswers.add(readChoices(this.id) ?? new Map());
    // A reopened poll may have new questions.
    if (!voted && this.questions.resData) void this.questions.getWithLoading();
    this.stage.add(voted ? 'voted' : 'voting');
  }

  /** Sends the vote. Returns nothing if there is nothing to vote on. */
  async save(): Promise<VoteOutcome | undefined> {
    const questions = this.questions.resData?.questions ?? [];
    if (this.stage.value !== 'voting' || questions.length === 0) return undefined;
    const choices = this.#currentChoices();
    if (choices.size < questions.length) return 'incomplete';
    this.stage.add('sending');
    const outcome = await this.#send(choices);
    if (outcome === 'accepted') await this.#accept(choices);
    this.stage.add(outcome === 'accepted' ? 'voted' : 'voting');
    return outcome;
  }

  async #isVoted(): Promise<boolean> {
    const reAnswer = this.#getReAnswer();
    this.#votedOn ??= await readVoteDate(this.id);
    // The questions of a first vote don't wait for the settings.
    if (this.#votedOn === undefined) return false;
    return !mayVoteAgain(this.#votedOn, await reAnswer, dateNumber(new Date()));
  }

  /** Returns the panel's re-answer date, or 0 if there is none. A known date isn't requested again. */
  async #getReAnswer(): Promise<number> {
    if (this.#reAnswer) return this.#reAnswer;
    const { resData } = await ApiMan.get({ url: this.#url, schema: SettingsData }, settingsReq);
    const date = Number(resData?.settings.re_answer);
    if (Number.isInteger(date)) this.#reAnswer = date;
    return this.#reAnswer;
  }

  /** Drops choices whose question or answer the panel has removed since they were made. */
  #currentChoices(): Choices {
    const isOffered = ([questionId, answerId]: [string, string]) =>
      this.questions.resData?.questions
        .find(({ id }) => id === questionId)
        ?.answers.some(({ id }) => id === answerId);
    return new Map([...this.choices].filter(isOffered));
  }

  async #send(choices: Choices): Promise<VoteOutcome> {
    const body = withUser(({ userId = '' }) => AddVote(choices, userId));
    const setup = { url: this.#url, schema: VoteResponse, isWrite: true };
    const { resData, unsure } = await ApiMan.get(setup, body);
    if (resData?.addVote?.status === 'success') return 'accepted';
    return unsure ? 'unsure' : 'failed';
  }

  async #accept(choices: Choices): Promise<void> {
    this.#votedOn = dateNumber(new Date());
    this.lastAnswers.add(choices);
    // The page requests the new results when it shows them.
    this.results.change({ status: 'loading', resData: undefined });
    await storeVote(this.id, this.#votedOn, choices);
  }
}

export const pollState = perInstance((poll: ModuleInstance) => new PollState(poll.id));
