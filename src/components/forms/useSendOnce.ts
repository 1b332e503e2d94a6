import {useRef, useState} from 'react';

import {useLoad, type Dependency} from '@/components/states/useLoad';
import type {ApiReply} from '@/contract/common';
import {NotSent, wentWrong} from '@/lib/failureText';
import {isSame} from '@/lib/isSame';
import {isOnline} from '@/platform/network';

import {asOneUser} from './asOneUser';
import {briefly, leavesDoubt, settledAfter, waitUntil} from './settling';

type Rows<Row> = readonly Row[] | undefined;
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
  /** for doubts that outlive their page */
  doubtsRef?: Doubts<Args, Row>;
};
type Attempt<Args, Row> = {
  args: Args;
  /** the school's list as it was without it, and since when that is known */
  before: Rows<Row>;
  listedAt: number;
  sentAt: number;
  /** when the school has surely ended it */
  settledAt: number;
  /** The user was told that the school may have it: the next press sends. */
  isWarned: boolean;
};
/** What was sent and may have arrived. */
export type Doubts<Args, Row> = {current: Set<Attempt<Args, Row>>};

const yes: ApiReply = {success: true};

/** How long the school may take to say what it has, in ms. */
export const answerTimeout = 10_000;

const checking = 'Checking whether your school has it...';
const hasOneLikeIt = 'Your school already has one like this. Press again to send another.';
const nobodyKnows =
  'Your school did not say whether it already has this. Press again to send it all the same.';

/**
 * A request that arrives once, also when its answer gets lost. What ended without a clear yes or no is in
 * doubt, and the school's list tells: after an empty answer at once, since some schools always answer so,
 * else when the user sends the same entries again.
 * - No new row is like them: they are sent again.
 * - A new row can be nothing else: that is a yes.
 * - The row may be an older one or come from other entries in doubt, or the list doesn't come: the user is
 *   told, and the next press sends.
 *
 * `send` has to get as arguments all that the user entered, and `isIt` goes by them alone.
 */
export const useSendOnce = <Args extends unknown[], Reply extends ApiReply | undefined, Row>(
  send: (...args: Args) => Promise<Reply>,
  {before, load, isIt, isEdit, doubtsRef}: KnownList<Args, Row>,
) => {
  const ownRef = useRef(new Set<Attempt<Args, Row>>());
  const doubts = doubtsRef ?? ownRef;
  const wasSent = useRef(false);
  const [isChecking, setIsChecking] = useState(false);

  /** Whether the school has what is in doubt: it throws where the user has to decide. */
  const hasArrived = async (attempt: Attempt<Args, Row>, checkUser: () => void) => {
    // What the list has got since then can come from any of these.
    const senders = [...doubts.current].filter(
      one => one === attempt || one.sentAt >= attempt.listedAt,
    );
    setIsChecking(true);
    await waitUntil(Math.max(...senders.map(({settledAt}) => settledAt)));
    const rows = await briefly(load(), answerTimeout).finally(() => setIsChecking(false));
    checkUser();
    if (!rows) {
      if (attempt.isWarned) {
        return false;
      }
      attempt.isWarned = true;
      throw new NotSent(nobodyKnows, 'unsure');
    }
    const earlier = attempt.before;
    attempt.before = rows;
    attempt.listedAt = Date.now();

    const hasMore = (isMeant: (row: Row) => boolean) =>
      rows.filter(isMeant).length > (earlier ?? []).filter(isMeant).length;
    if (!hasMore(row => isIt(row, ...attempt.args))) {
      return false;
    }
    const fitsNoOther = (row: Row) =>
      senders.every(one => isIt(row, ...one.args) === (one === attempt));
    if (!earlier || !hasMore(fitsNoOther)) {
      attempt.isWarned = true;
      throw new NotSent(hasOneLikeIt, 'unsure');
    }
    return true;
  };

  const deliver = async (args: Args, checkUser: () => void): Promise<Reply | ApiReply> => {
    const fresh = {args, before, listedAt: 0, sentAt: 0, settledAt: 0, isWarned: false};
    if (wasSent.current) {
      wasSent.current = false;
      // One like it in the list that the page began with may be the one that was sent, or an older one.
      const isListed = before?.some(row => isIt(row, ...args));
      doubts.current.add({...fresh, before: isListed ? undefined : before});
    }
    const known = [...doubts.current].find(one => isSame(one.args, args));
    if (known && (await hasArrived(known, checkUser))) {
      doubts.current.delete(known);
      return yes;
    }
    const attempt = known ?? fresh;
    // The list lacks it, so it never arrived. Where the user had to decide, the doubt outlives a refusal.
    if (!attempt.isWarned) {
      doubts.current.delete(attempt);
    }
    attempt.isWarned = false;
    attempt.sentAt = Date.now();
    const wasOnline = isOnline();
    const reply = await send(...args).catch(async (failure: unknown) => {
      // Without a connection nothing has left the phone.
      if (leavesDoubt(failure) && (await wasOnline)) {
        attempt.settledAt = settledAfter(attempt.sentAt);
        doubts.current.add(attempt);
      }
      throw failure;
    });
    if (!reply) {
      doubts.current.add(attempt);
      if (!(await hasArrived(attempt, checkUser))) {
        throw new NotSent(wentWrong, 'fault');
      }
    }
    if (reply?.success !== false) {
      doubts.current.delete(attempt);
    }
    return reply ?? yes;
  };

  const sendOnce = async (...args: Args) =>
    asOneUser<Reply | ApiReply>(checkUser => (isEdit ? send(...args) : deliver(args, checkUser)));
  return {
    send: sendOnce,
    busyTitle: isChecking ? checking : undefined,
    /** What comes next may have been sent before the app was ended. */
    doubtNext: () => {
      wasSent.current = true;
    },
  };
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
