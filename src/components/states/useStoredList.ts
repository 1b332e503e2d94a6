import type {UnknownAction} from '@reduxjs/toolkit';
import {useState} from 'react';
import {useStore} from 'react-redux';

import {isSame} from '@/lib/isSame';
import {useAppSelector} from '@/Store/hooks';
import type {RootState} from '@/Store/reducer';

import {useLoad, type Dependency} from './useLoad';

type Rows<Row> = readonly Row[] | null | undefined;

type Options<Row, Reply> = {
  request: () => Promise<Reply>;
  /** The rows of a reply; where it has none, the stored ones stay. `?? []` lets it mean an empty list. */
  rowsOf: (reply: Reply) => Rows<Row>;
  stored: (state: RootState) => Rows<Row>;
  store: (rows: Row[]) => UnknownAction;
  /** the month, year or kind that is asked for */
  deps?: readonly Dependency[];
  /**
   * Whether the rows of the present `deps` are the stored ones. By default they are those of the choice
   * that the screen opened with; any other choice shows only what was loaded for it.
   */
  keeps?: boolean;
  /** for whatever else of a reply belongs into a slice */
  onReply?: (reply: Reply) => void;
};

/**
 * `useLoad` for a list that a slice keeps. Without a connection or after a failure the stored rows stand
 * under a line that says so: `<ListBody {...useStoredList({...})} renderRow={...} empty={...} />`.
 * `reload` with `isAnew` hides them while it runs.
 */
export const useStoredList = <Row, Reply>({
  request,
  rowsOf,
  stored,
  store,
  deps = [],
  keeps,
  onReply,
}: Options<Row, Reply>) => {
  const {dispatch, getState} = useStore<RootState>();
  const choice = JSON.stringify(deps);
  const [firstChoice] = useState(choice);
  const isStored = keeps ?? choice === firstChoice;
  const storedRows = useAppSelector(stored);
  const {data, ...load} = useLoad(request, deps, reply => {
    const rows = rowsOf(reply);
    // A reply without news neither renders the rows again nor writes the phone's store.
    if (isStored && rows && !isSame(rows, stored(getState()))) {
      dispatch(store([...rows]));
    }
    onReply?.(reply);
  });
  const rows = (load.isAnew ? undefined : isStored ? storedRows : data && rowsOf(data)) ?? [];
  return {...load, rows, hasRows: rows.length > 0};
};
