const last = new Map<string, Promise<unknown>>();

/**
 * Requests that change a test go one after the other: an older text never arrives after a newer one,
 * and a test that is opened again waits for what its last opening still sends.
 */
export const turnsOf =
  (test: string) =>
  <Result>(step: () => Promise<Result>): Promise<Result> => {
    const turn = (last.get(test) ?? Promise.resolve()).then(step);
    last.set(
      test,
      turn.catch(() => undefined),
    );
    return turn;
  };
