import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {useStore} from 'react-redux';

import type {Failure} from '@/lib/failureText';
import {onReconnect} from '@/platform/network';
import {useAppSelector} from '@/Store/hooks';
import type {RootState} from '@/Store/reducer';

export type Reload = {
  /** shows no busy state: for what nobody asked for, such as coming back to the screen */
  isQuiet?: boolean;
  /** hides what was loaded earlier until the reply is there */
  isAnew?: boolean;
  /** does nothing for five minutes after a request, unless that has failed */
  ifOld?: boolean;
};

const old = 5 * 60_000;

export type Dependency = string | number | boolean | null | undefined;
type Held<Data> = {
  key: string;
  busy: boolean;
  /** while a `reload` with `isAnew` runs, for a screen that keeps its rows elsewhere */
  isAnew?: boolean;
  data?: Data;
  failure?: Failure;
};

/**
 * Runs a screen's request when it opens, whenever one of `deps` changes, when the stored lists were
 * dropped, and when the student begins a new school year. Only the latest request counts, and no reply to
 * a closed screen, to older `deps` or to an earlier student. What got no answer is asked again, quietly,
 * when a lost connection is back.
 */
export const useLoad = <Data>(
  request: () => Promise<Data>,
  deps: readonly Dependency[] = [],
  /** gets each reply that counts: put it into a slice here, never inside `request` */
  store?: (data: Data) => void,
) => {
  const {getState} = useStore<RootState>();
  const owner = useAppSelector(state => state.dashboard.dataOwner);
  // Each school year has a profile of its own, and a start shows the last known one until the school answers.
  const profile = useAppSelector(({dashboard}) =>
    String(dashboard.dashboardData?.studentprofileid ?? ''),
  );
  const drops = useAppSelector(state => state.startup.drops);
  const key = JSON.stringify([owner, ...deps]);
  const [held, setHeld] = useState<Held<Data>>({key, busy: true});
  const turn = useRef(0);
  const askedAt = useRef(0);

  /** Gives the reply, if it counts. */
  const reload = async ({isQuiet = false, isAnew = false, ifOld = false}: Reload = {}) => {
    if (ifOld && Math.abs(Date.now() - askedAt.current) < old) {
      return undefined;
    }
    askedAt.current = Date.now();
    const mine = ++turn.current;
    const counts = () => mine === turn.current && getState().dashboard.dataOwner === owner;
    if (!isQuiet) {
      setHeld(before => {
        const isSame = before.key === key;
        // A screen that has just opened is busy already: it does not render again.
        return before.busy && isSame && !isAnew
          ? before
          : {key, busy: true, isAnew, data: isSame && !isAnew ? before.data : undefined};
      });
    }
    try {
      const data = await request();
      if (counts()) {
        store?.(data);
        setHeld({key, busy: false, data});
        return data;
      }
    } catch (failure) {
      if (counts()) {
        askedAt.current = 0;
        setHeld(before => ({...before, busy: false, isAnew: false, failure: failure as Failure}));
      }
    }
    return undefined;
  };

  const start = useEffectEvent(() => void reload());
  const drop = useEffectEvent(() => void turn.current++);
  useEffect(() => {
    start();
    return () => drop();
  }, [key, profile, drops]);

  // Between a change of `deps` and the first step of its request nothing older may show.
  const {busy, isAnew, data, failure}: Held<Data> = held.key === key ? held : {key, busy: true};

  const askAgain = useEffectEvent(() => {
    if (failure && failure.status === undefined) {
      void reload({isQuiet: true});
    }
  });
  useEffect(() => onReconnect(() => askAgain()), []);
  return {data, busy, isAnew, failure, reload};
};
