/** A running test before its paper has come. */
export const loading = {
  /** the seconds from which the countdown has begun; below 0 for who came too late */
  countdown: undefined as number | undefined,
  /** since when its time is over; from then on the school lacks its end, too */
  lateSince: undefined as number | undefined,
  /** the time is over, and the school does not have everything yet */
  isClosed: false,
  isSubmitted: false,
  /** why the last attempt to hand it in has failed */
  reason: '',
  /** it has failed only because the school refuses to end a test whose answers it has */
  hasArrived: false,
  /** nobody looks at it any more: the rest goes on behind other screens */
  hasLeft: false,
};

/** Where a running test stands. */
export type Phase = typeof loading;

/** Whether it takes answers. */
export const isOpen = ({countdown, isClosed, isSubmitted, hasLeft}: Phase) =>
  countdown !== undefined && !isClosed && !isSubmitted && !hasLeft;

/** Whether somebody waits for the school to take a closed test. */
export const isWaiting = ({isClosed, hasLeft}: Phase) => isClosed && !hasLeft;

/** Its time had run out before it was opened, and the school has given no more since. */
export const isTooLate = ({countdown = 0}: Phase) => countdown < 0;

export type PhaseEvent =
  | {type: 'started'; seconds: number; lateSince?: number}
  | {type: 'timeOver'; now: number}
  | {type: 'extended'; seconds: number}
  | {type: 'failed'; reason: string; hasArrived: boolean}
  | {type: 'submitted'}
  | {type: 'left'};

/** The phase after an event; the same one where the event comes too late to count. */
export const next = (phase: Phase, event: PhaseEvent): Phase => {
  const {countdown, lateSince, isSubmitted, hasLeft} = phase;
  switch (event.type) {
    case 'started': {
      const keptSince = event.seconds > 0 ? undefined : event.lateSince;
      return {...phase, countdown: event.seconds, lateSince: lateSince ?? keptSince};
    }
    case 'timeOver':
      return {...phase, isClosed: true, reason: '', lateSince: lateSince ?? event.now};
    case 'extended': {
      const isNews = countdown !== undefined && event.seconds > 0 && event.seconds !== countdown;
      return isNews && !isSubmitted && !hasLeft
        ? {...phase, isClosed: false, reason: '', lateSince: undefined, countdown: event.seconds}
        : phase;
    }
    case 'failed':
      return isWaiting(phase)
        ? {...phase, reason: event.reason, hasArrived: event.hasArrived}
        : phase;
    case 'submitted':
      return {...phase, isClosed: false, isSubmitted: true, reason: ''};
    case 'left':
      return {...phase, hasLeft: true};
  }
};
