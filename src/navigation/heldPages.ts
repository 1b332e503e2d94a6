/** What a page that holds something of the user's tells the navigation, by the key of its route. */

/** Pages with something that was entered and not sent, and how many of their pieces say so. */
const unsent = new Map<string, number>();

/** Counts for the page until the returned step has run. */
export const holdUnsent = (page: string) => {
  unsent.set(page, (unsent.get(page) ?? 0) + 1);
  return () => {
    const left = (unsent.get(page) ?? 0) - 1;
    if (left > 0) {
      unsent.set(page, left);
    } else {
      unsent.delete(page);
    }
  };
};

export const isUnsent = ({key}: {key: string}) => unsent.has(key);

/** how many tests and payments are under way */
let holds = 0;
let tellEnd: () => void = () => undefined;

/** One page of a test or payment may follow another a moment later, once its code has come. */
const succession = 1000;

/** Notifications wait until the returned step has run and no other page goes on with what this one began. */
export const holdNotifications = () => {
  holds++;
  return () =>
    void setTimeout(() => {
      holds--;
      tellEnd();
    }, succession);
};

export const mayInterrupt = () => holds === 0;

/** `step` opens what has waited. */
export const onHoldEnded = (step: () => void) => {
  tellEnd = step;
};
