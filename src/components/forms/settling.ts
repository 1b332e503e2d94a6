import {NotSent} from '@/lib/failureText';
import {RequestFailure} from '@/services/http/createClient';
import {appConfig} from '@/settings';

/** How long the school may still be at work on something that the phone has given up, in ms. */
const settling = 10_000;

/** When the school has surely finished with a request that was sent at `sentAt` and has just failed. */
export const settledAfter = (sentAt: number) =>
  Date.now() - sentAt >= appConfig.api.timeout ? Date.now() + settling : 0;

export const waitUntil = (time: number) =>
  new Promise(resolve => setTimeout(resolve, Math.max(time - Date.now(), 0)));

/** What a step gives; nothing if it fails or takes longer than `limit`, in ms. */
export const briefly = <Result>(step: Promise<Result>, limit: number) =>
  new Promise<Result | undefined>(resolve => {
    const giveUp = () => resolve(undefined);
    const timer = setTimeout(giveUp, limit);
    step.then(resolve, giveUp).finally(() => clearTimeout(timer));
  });

/** Thrown after an empty answer, when what the school holds told nothing either. */
export class Unconfirmed extends NotSent {
  constructor(message?: string) {
    super(message, 'fault');
  }
}

/** The school may have taken what was sent: it did not say so, or ran into trouble of its own. */
export const leavesDoubt = (failure: unknown) =>
  failure instanceof Unconfirmed ||
  (failure instanceof RequestFailure && (failure.status ?? 500) >= 500);
