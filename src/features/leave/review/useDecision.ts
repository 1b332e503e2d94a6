import {useStore} from 'react-redux';

import {leavesDoubt} from '@/components/forms/settling';
import {saysYes} from '@/components/forms/useSending';
import type {ApiReply} from '@/contract/common';
import type {DecisionId} from '@/contract/leave';
import {NotSent, wentWrong} from '@/lib/failureText';
import {isTextOf} from '@/lib/html/htmlText';
import {sameId} from '@/lib/sameId';
import {useAppSelector} from '@/Store/hooks';
import type {RootState} from '@/Store/reducer';

import type {DecidedLeave, LeaveList} from './leaveLists';
import {isUndecided} from './reviewedLeaves';

const statuses: Record<DecisionId, string> = {2: 'Approved', 3: 'Rejected'};

const done: ApiReply = {success: true};

/** A decision has left the phone, and the school has neither confirmed it nor told how the leave stands. */
type InDoubt = {isInDoubt?: boolean};

type Options<Leave, Reply> = {
  /** the leave as the page was opened with it */
  item: Leave;
  list: LeaveList<Leave, Reply>;
  send: (statusid: DecisionId, remarks: string) => Promise<ApiReply | undefined>;
  /** what the record of a leave holds of a decision */
  recorded: (statusid: DecisionId, status: string, remarks: string) => Partial<Leave>;
};

/**
 * The leave as the stored list has it by now, and the way to decide on it once. With the school's yes it
 * stands there as decided. Without one the school may have the decision all the same: its list has to tell
 * before anything is decided again.
 */
export const useDecision = <Leave extends DecidedLeave, Reply>({
  item,
  list: {request, rowsOf, stored, store},
  send,
  recorded,
}: Options<Leave, Reply>) => {
  const {dispatch, getState} = useStore<RootState>();
  const isIt = (leave: Leave) => sameId(leave.id, item.id);
  const leaves = () => stored(getState()) ?? [];
  const held = (): (Leave & InDoubt) | undefined => leaves().find(isIt);
  const change = (fields: Partial<Leave> & InDoubt) =>
    dispatch(store(leaves().map(leave => (isIt(leave) ? {...leave, ...fields} : leave))));

  /** asks the school for its list, and whether the leave stands there as decided here */
  const isHeldAs = async (decision: Partial<Leave>) => {
    const rows = rowsOf(await request());
    if (!rows) {
      throw new NotSent(wentWrong, 'fault');
    }
    dispatch(store([...rows]));
    const leave = (held() ?? {}) as Record<string, unknown>;
    return Object.entries(decision).every(([name, value]) =>
      isTextOf(String(leave[name] ?? ''), String(value)),
    );
  };

  /** What was refused may have been decided by somebody else: unseen, the list tells. */
  const lookAnew = async () => {
    const before = stored(getState());
    const rows = rowsOf(await request());
    if (rows && stored(getState()) === before) {
      dispatch(store([...rows]));
    }
  };
  const afterRefusal = () => void lookAnew().catch(() => undefined);

  const decide = async (statusid: DecisionId, remarks: string) => {
    const decision = recorded(statusid, statuses[statusid], remarks);
    if (held()?.isInDoubt && (await isHeldAs(decision))) {
      return done;
    }
    const leave = held();
    if (leave && !isUndecided(leave)) {
      throw new NotSent(`The school has this leave as “${leave.statusname}”.`);
    }
    change({isInDoubt: true} as Partial<Leave> & InDoubt);
    const reply = await send(statusid, remarks).catch((failure: unknown) => {
      if (!leavesDoubt(failure)) {
        afterRefusal();
      }
      throw failure;
    });
    if (reply?.success === false) {
      afterRefusal();
    }
    if (saysYes(reply)) {
      change({...decision, isInDoubt: false});
    }
    // An empty answer is neither yes nor no.
    return reply ?? ((await isHeldAs(decision)) ? done : undefined);
  };
  // One that was deleted meanwhile stands as it was; the school refuses to decide on it.
  return {leave: useAppSelector(stored)?.find(isIt) ?? item, decide};
};
