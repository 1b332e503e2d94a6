import {useRef} from 'react';

import {present} from '@/components/states/present';
import {useLoad, type Dependency} from '@/components/states/useLoad';
import type {ApiReply} from '@/contract/common';
import {isSame} from '@/contract/isSame';

import {leavesDoubt, settledAfter, waitUntil} from './settling';

type Rows<Row> = readonly (Row | null)[] | undefined;
type List<Args extends unknown[], Row> = {
  /** asks for the school's list */
  load: () => Promise<Rows<Row>>;
  /** whether a row says what was sent */
  isIt: (row: Row, ...args: Args) => boolean;
};
/** `before` is that list as it was loaded before the sending; without it everything is sent again. */
type KnownList<Args extends unknown[], Row> = List<Args, Row> & {before: Rows<Row>};
type Attempt<Args, Row> = {args: Args; before?: Rows<Row>; settledAt: number};

/**
 * A request that arrives once, also when its answer gets lost: the next try of the same arguments looks
 * first whether the school has a row more of it than before, and then gives a yes without sending.
 * `send` has to get as arguments all that the user entered.
 */
export const useSendOnce = <Args extends unknown[], Reply extends ApiReply | undefined, Row>(
  send: (...args: Args) => Promise<Reply>,
  {before, load, isIt}: KnownList<Args, Row>,
) => {
  /** the last one that may have arrived all the same */
  const failed = useRef<Attempt<Args, Row>>(undefined);

  return async (...args: Args): Promise<Reply | ApiReply> => {
    const earlier = isSame(failed.current?.args, args) ? failed.current : undefined;
    if (earlier?.before) {
      const count = (rows: Rows<Row>) => present(rows).filter(row => isIt(row, ...args)).length;
      await waitUntil(earlier.settledAt);
      if (count(await load()) > count(earlier.before)) {
        failed.current = undefined;
        return {success: true};
      }
    }
    const attempt = {args, before: earlier?.before ?? before, settledAt: 0};
    const sentAt = Date.now();
    failed.current = attempt;
    try {
      const reply = await send(...args);
      if (reply) {
        failed.current = reply.success === false ? earlier : undefined;
      }
      return reply;
    } catch (failure) {
      attempt.settledAt = settledAfter(sentAt);
      if (!leavesDoubt(failure)) {
        failed.current = earlier;
      }
      throw failure;
    }
  };
};

export type GrowingList<Args extends unknown[], Row> = List<Args, Row> & {
  /** A correction may arrive twice. */
  isEdit?: boolean;
  /** what the list depends on */
  deps?: readonly Dependency[];
};

/** The same for a form that adds a row to a list: it asks for that list as it opens. */
export const useAddOnce = <Args extends unknown[], Reply extends ApiReply | undefined, Row>(
  send: (...args: Args) => Promise<Reply>,
  {isEdit = false, deps, ...list}: GrowingList<Args, Row>,
) => {
  const {data: before} = useLoad(
    async () => (isEdit ? undefined : present(await list.load())),
    deps,
  );
  return useSendOnce(send, {...list, before});
};
