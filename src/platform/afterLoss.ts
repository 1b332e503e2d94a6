/** A connection that flickers is no reason to ask anybody again. */
const steady = 1000;

/** Hears whether there is a connection, and runs a step each time a lost one has been back for a moment. */
export const afterLoss = (step: () => void) => {
  let isLost = false;
  let timer: ReturnType<typeof setTimeout>;
  return {
    hear: (isThere: boolean) => {
      if (isThere === isLost) {
        isLost = !isThere;
        clearTimeout(timer);
        if (isThere) {
          timer = setTimeout(step, steady);
        }
      }
    },
    stop: () => clearTimeout(timer),
  };
};
