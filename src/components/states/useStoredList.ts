import type {UnknownAction} from '@reduxjs/toolkit';
import {useState} from 'react';

import {useAppDispatch, useAppSelector} from '@/Store/hooks';
import type {RootState} from '@/Store/reducer';

import {present} from './present';
import {useLoad, type Dependency} from './useLoad';

type Options<Row> = {
  /** What it gives replaces the stored rows; when it gives nothing, they stay. */
  request: () => Promise<readonly Row[] | null | undefined>;
  /** the stored rows */
  stored: (state: RootState) => readonly Row[] | null | undefined;
  store: (rows: Row[]) => UnknownAction;
  /** the month, year or kind that is asked for */
  deps?: readonly Dependency[];
  /**
   * Whether the rows of the present `deps` are the ones to be stored. By default these are the rows of
   * the choice that the screen opened with, and no other choice shows them.
   */
  keeps?: boolean;
};

/**
 * `useLoad` for a list that also stands without a connection:
 * `<ListBody {...useStoredList({request, stored, store})} renderRow={...} empty={...} />`.
 */
export const useStoredList = <Row>({request, stored, store, deps = [], keeps}: Options<Row>) => {
  const dispatch = useAppDispatch();
  const key = JSON.stringify(deps);
  const [firstKey] = useState(key);
  const isKept = keeps ?? key === firstKey;
  const storedRows = useAppSelector(stored);
  const {data, ...load} = useLoad(request, deps, reply => {
    if (reply && isKept) {
      dispatch(store([...reply]));
    }
  });
  const rows = present(isKept ? storedRows : data);
  return {...load, rows, hasRows: rows.length > 0};
};
