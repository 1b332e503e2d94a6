import type {MasterData} from '@/contract/library';
import {masterDataList} from '@/services/masterData';
import {useAppDispatch, useAppSelector} from '@/Store/hooks';
import {library} from '@/Store/slices/library';

import {useLoad} from './useLoad';

/** The student's choice lists: those stored earlier, until newer ones have come. */
export const useMasterData = () => {
  const dispatch = useAppDispatch();
  const {data: _, ...load} = useLoad(masterDataList, [], reply => {
    if (reply.data) {
      dispatch(library.actions.setMasterData(reply.data));
    }
  });
  const stored = useAppSelector(state => state.library.masterData.payload);
  const masterData: MasterData = stored ?? {};
  return {masterData, load};
};
