import type {MasterData} from '@/contract/campus';
import {masterDataList} from '@/services/masterData';
import {useAppDispatch, useAppSelector} from '@/Store/hooks';
import {library} from '@/Store/slices/library';

import {present} from './present';
import {useLoad} from './useLoad';

/** Whatever chooses from these lists reads every row. */
const cleaned = (lists: MasterData): MasterData =>
  Object.fromEntries(
    Object.entries(lists).map(([name, rows]) => [name, Array.isArray(rows) ? present(rows) : rows]),
  );

/** The student's choice lists: those stored earlier, until newer ones have come. */
export const useMasterData = () => {
  const dispatch = useAppDispatch();
  const {failure, reload} = useLoad(masterDataList, [], reply => {
    if (reply.data) {
      dispatch(library.actions.setMasterData(cleaned(reply.data)));
    }
  });
  const stored = useAppSelector(state => state.library.masterData.payload);
  const masterData: MasterData = stored ?? {};
  return {masterData, failure, reload};
};
