import {useLoad} from '@/components/states/useLoad';
import {useAppDispatch, useAppSelector} from '@/Store/hooks';
import {hostelInfo} from '@/Store/slices/hostelInfo';

import {hostelAttendanceRecord} from './hostelService';

/** Hostels, floors, frequencies and statuses. What one screen has loaded serves the next at once. */
export const useHostelMaster = () => {
  const dispatch = useAppDispatch();
  const [master] = useAppSelector(state => state.hostelInfo.hostelAccessData);
  const {data: _, ...load} = useLoad(hostelAttendanceRecord, [], ({data}) =>
    dispatch(hostelInfo.actions.setAttendanceAccessData(data ?? [])),
  );
  return {master, load};
};
