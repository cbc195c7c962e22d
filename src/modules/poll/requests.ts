const shouldAppend = 'false';

/** The chosen answer's id by question id, in the order in which the questions were first answered. */
export type Choices = ReadonlyMap<string, string>;

export const questionsReq = { questions: { page: '1', limit: '20', shouldAppend }, shouldAppend };

export const settingsReq = { settings: 'all', shouldAppend };

export const resultsReq = { showResult: [], settings: '', shouldAppend };

export function AddVote(choices: Choices, userId: string) {
  const questionsAndAnswers = [...choices].map(([qid, aid]) => ({ qid, aid, shouldAppend }));
  return { addVote: { questionsAndAnswers, userId, shouldAppend }, ...resultsReq };
}
