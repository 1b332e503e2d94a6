let last: Promise<unknown> = Promise.resolve();

/**
 * Requests that change a paper go one after the other: an older text never arrives after a newer
 * one, and a paper that is opened again waits for what its last opening still sends.
 */
export const inTurn = <Result>(step: () => Promise<Result>): Promise<Result> => {
  const turn = last.then(step);
  last = turn.catch(() => undefined);
  return turn;
};
