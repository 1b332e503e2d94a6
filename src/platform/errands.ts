import {Platform} from 'react-native';

let open = 0;
let waiting: (() => void)[] = [];

/** An app shows only after its phone has told that another one lies over it. */
const grace = 1000;

/**
 * Lets what has waited go on. A touch of the app calls it too: none arrives while something lies over
 * the app, so whatever never answered holds nothing for ever.
 */
export const endWaiting = () => {
  const steps = waiting;
  waiting = [];
  steps.forEach(step => step());
};

/**
 * Runs a step that puts something over the app on the app's own wish: the camera, the gallery, the
 * phone's question for a permission. Whoever answers it has not left the app.
 */
export const asErrand = async <Result>(step: () => Promise<Result>): Promise<Result> => {
  open++;
  try {
    return await step();
  } finally {
    setTimeout(() => {
      open--;
      if (!isOnErrand()) {
        endWaiting();
      }
    }, grace);
  }
};

export const isOnErrand = () => open > 0;

/**
 * For a step that changes the screens by itself. An iPhone's pop-up that goes while the gallery or the
 * like lies over it closes only that, and stays unseen over the app: there the step waits.
 */
export const afterErrands = (step: () => void) => {
  if (isOnErrand() && Platform.OS === 'ios') {
    waiting = [...waiting, step];
  } else {
    step();
  }
};
