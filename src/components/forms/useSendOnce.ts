import {useRef, useState} from 'react';

import {NotSent, wentWrong} from '@/components/states/failureText';
import {present} from '@/components/states/present';
import {useLoad, type Dependency, type Failure} from '@/components/states/useLoad';
import type {ApiReply} from '@/contract/common';
import {isSame} from '@/contract/isSame';
import {isOnline} from '@/platform/network';

import {leavesDoubt, settledAfter, waitUntil} from './settling';

type Rows<Row> = readonly (Row | null)[] | undefined;
type List<Args extends unknown[], Row> = {
  /** asks for the school's list */
  load: () => Promise<Rows<Row>>;
  /** whether a row says what was sent */
  isIt: (row: Row, ...args: Args) => boolean;
  /** A correction may arrive twice: it is just sent. */
  isEdit?: boolean;
};
/** `before` is that list as the page knows it when the user presses; nothing waits for it. */
type KnownList<Args extends unknown[], Row> = List<Args, Row> & {
  before: Rows<Row>;
  /** for a doubt that outlives its page */
  doubtRef?: Doubt<Args, Row>;
};
type Attempt<Args, Row> = {args: Args; before: Rows<Row>; settledAt: number};
/** What was sent last and is in doubt. */
export type Doubt<Args, Row> = {current?: Attempt<Args, Row>};

const yes: ApiReply = {success: true};

/** How long the school may take to say what it has, in ms. */
const patience = 10_000;

const checking = 'Checking whether your school has it...';
const hasOneLikeIt = 'Your school already has one like this. Press again to send another.';
const nobodyKnows =
  'Your school did not say whether it already has this, so it was not sent again. Please try again.';
/** Beside these a form can't say that nothing was sent. */
export const unsure: readonly string[] = [hasOneLikeIt, nobodyKnows];

/** The school's list now; undefined when its answer brings none. */
const ask = async <Row>(load: () => Promise<Rows<Row>>) => {
  const answer = await Promise.race([
    load().catch(({status}: Failure) => (status === undefined ? 'silence' : undefined)),
    waitUntil(Date.now() + patience).then(() => 'silence' as const),
  ]);
  if (answer === 'silence') {
    throw new NotSent(nobodyKnows);
  }
  return answer || undefined;
};

/**
 * A request that arrives once, also when its answer gets lost. What ended without a clear yes or no is in
 * doubt, and the school's list tells: after an empty answer at once, since some schools always answer so,
 * else when the user tries the same arguments again. A row more than before is a yes, without sending; a
 * row like it, where nobody knows what was there before, is left to the user. `send` has to get as
 * arguments all that the user entered.
 */
export const useSendOnce = <Args extends unknown[], Reply extends ApiReply | undefined, Row>(
  send: (...args: Args) => Promise<Reply>,
  {before, load, isIt, isEdit, doubtRef}: KnownList<Args, Row>,
) => {
  const ownRef = useRef<Attempt<Args, Row>>(undefined);
  const doubt: Doubt<Args, Row> = doubtRef ?? ownRef;
  const [isChecking, setIsChecking] = useState(false);

  const look = async (attempt: Attempt<Args, Row>) => {
    const count = (rows: Rows<Row>) =>
      present(rows).filter(row => isIt(row, ...attempt.args)).length;
    await waitUntil(attempt.settledAt);
    const rows = await ask(load);
    const earlier = attempt.before;
    attempt.before = rows ?? earlier;
    if (!earlier && count(rows)) {
      throw new NotSent(hasOneLikeIt);
    }
    return count(rows) > count(earlier);
  };
  /** Whether the school has what is in doubt. */
  const hasArrived = async (attempt: Attempt<Args, Row>) => {
    setIsChecking(true);
    const isThere = await look(attempt).finally(() => setIsChecking(false));
    doubt.current = isThere ? undefined : attempt;
    return isThere;
  };

  const sendOnce = async (...args: Args): Promise<Reply | ApiReply> => {
    if (isEdit) {
      return send(...args);
    }
    const earlier = isSame(doubt.current?.args, args) ? doubt.current : undefined;
    if (earlier && (await hasArrived(earlier))) {
      return yes;
    }
    const attempt = earlier ?? {args, before, settledAt: 0};
    // Whoever comes back to other entries that are in doubt must not send those twice.
    const others = earlier ? undefined : doubt.current;
    const sentAt = Date.now();
    const wasOnline = isOnline();
    const reply = await send(...args).catch(async (failure: unknown) => {
      // Without a connection nothing has left the phone.
      if (await wasOnline) {
        doubt.current = leavesDoubt(failure)
          ? {...attempt, settledAt: settledAfter(sentAt)}
          : others;
      }
      throw failure;
    });
    if (!reply) {
      doubt.current = attempt;
      if (await hasArrived(attempt)) {
        return yes;
      }
      throw new NotSent(wentWrong);
    }
    doubt.current = others;
    return reply;
  };
  return {send: sendOnce, busyTitle: isChecking ? checking : undefined};
};

export type GrowingList<Args extends unknown[], Row> = List<Args, Row> & {
  /** what the list depends on */
  deps?: readonly Dependency[];
};

/** The same for a form that adds a row to a list: it asks for that list as it opens. */
export const useAddOnce = <Args extends unknown[], Reply extends ApiReply | undefined, Row>(
  send: (...args: Args) => Promise<Reply>,
  {deps, ...list}: GrowingList<Args, Row>,
) => {
  const {data: before} = useLoad(async () => (list.isEdit ? undefined : list.load()), deps);
  return useSendOnce(send, {...list, before});
};
