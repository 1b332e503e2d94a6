/*
 * Keeps the three lists of online classes fresh. Two requests fill the `econnect` slice, one of
 * them with today's, later and past classes together, and the rows are read back from that slice.
 */
import {useLoad} from '@/components/states/useLoad';
import {usePolling} from '@/components/states/usePolling';
import {serverDay} from '@/lib/dates';
import {useAppDispatch, useAppSelector} from '@/Store/hooks';
import {econnect} from '@/Store/slices/econnect';

import {fetchEconnect, fetchUpcommingEconnect} from './econnectService';

const {
  setEconnectTodayData,
  setEconnectUpcommingData,
  setEconnectCompletedData,
  setUpcomingEconnect,
} = econnect.actions;

/** Today's, the coming and the past classes, anew every 15 seconds, also after a failure. */
export const useLiveClasses = () => {
  const dispatch = useAppDispatch();
  const held = useAppSelector(state => state.econnect);

  // The data is set aside because the rows come from the slice; only the load state is passed on.
  const {data: _, ...today} = useLoad(
    () => fetchEconnect(serverDay(new Date())),
    [],
    ({data}) => {
      const lists = data?.student_live_classes;
      dispatch(setEconnectTodayData(lists?.live_classes ?? []));
      dispatch(setEconnectUpcommingData(lists?.upcomming_live_classes ?? []));
      // Copied first, because `reverse` would turn the reply's own array around.
      dispatch(setEconnectCompletedData([...(lists?.past_live_classes ?? [])].reverse()));
    },
  );
  const {data: __, ...upcoming} = useLoad(
    () => fetchUpcommingEconnect(serverDay(new Date())),
    [],
    ({data}) => dispatch(setUpcomingEconnect(data?.upcomming_live_classes ?? [])),
  );
  // The pause is null while either load is busy, so a slow reply does not meet a second request.
  usePolling(
    () => Promise.all([today, upcoming].map(load => load.reload({isQuiet: true}))),
    today.busy || upcoming.busy ? null : 15_000,
  );

  // In the order of the tabs. The first and third share one load, so they are busy or fail
  // together.
  return [
    {...today, rows: [...held.econnectTodayData, ...held.econnectUpcommingData]},
    {...upcoming, rows: held.upcomingEconnectData},
    {...today, rows: held.econnectCompletedData},
  ];
};
