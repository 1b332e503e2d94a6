import {Platform} from 'react-native';

type Dialog = {since: number};

let open: Dialog[] = [];
let waiting: (() => void)[] = [];

/** An app shows only after its phone has told that another one lies over it. */
const grace = 1000;

export const hasSystemDialog = () => open.length > 0;

/** Lets what has waited go on once nothing is left. */
const end = (isOver: (dialog: Dialog) => boolean) => {
  open = open.filter(dialog => !isOver(dialog));
  if (!hasSystemDialog()) {
    const steps = waiting;
    waiting = [];
    steps.forEach(step => step());
  }
};

/**
 * Runs a step that puts something over the app on the app's own wish: the camera, the gallery, the
 * phone's question for a permission. Whoever answers it has not left the app.
 */
export const withSystemDialog = async <Result>(step: () => Promise<Result>): Promise<Result> => {
  const dialog = {since: Date.now()};
  open = [...open, dialog];
  try {
    return await step();
  } finally {
    setTimeout(() => end(one => one === dialog), grace);
  }
};

/**
 * A touch tells that no dialog lies over the app, even if an iPhone's sheet never answered. One that was
 * just asked for may still open.
 */
export const noticeTouch = () => {
  if (hasSystemDialog() && Platform.OS === 'ios') {
    end(({since}) => Date.now() - since > grace);
  }
};

/**
 * For a step that changes the screens by itself. An iPhone's pop-up that goes while the gallery or the
 * like lies over it closes only that, and stays unseen over the app: there the step waits.
 */
export const afterSystemDialogs = (step: () => void) => {
  if (hasSystemDialog() && Platform.OS === 'ios') {
    waiting = [...waiting, step];
  } else {
    step();
  }
};
