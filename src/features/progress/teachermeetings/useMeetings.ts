import {useState} from 'react';

import {useLoad} from '@/components/states/useLoad';
import {useToday} from '@/components/text/useToday';
import {formatDay, serverDay} from '@/lib/dates';
import {useAppDispatch, useAppSelector} from '@/Store/hooks';
import {useEmployee} from '@/Store/people';
import {ptm} from '@/Store/slices/ptm';

import {GetPTMList} from './teacherPtmService';

export const dayPattern = 'DD MMM, YY';

/**
 * The meetings of a day, at first of today. The phone keeps the last list with its day: without an
 * answer it stands there under its own date, until another day is chosen.
 */
export const useMeetings = () => {
  const dispatch = useAppDispatch();
  const {employeeId} = useEmployee();
  const stored = useAppSelector(state => state.ptm);
  const today = serverDay(useToday());
  const [picked, setPicked] = useState('');
  const day = picked || today;
  const label = formatDay(day, dayPattern);

  const {data, ...load} = useLoad(
    () => GetPTMList('', day, employeeId),
    [day, employeeId],
    reply => {
      dispatch(ptm.actions.setPtmDataintoDB(reply.data?.ptmlist ?? []));
      dispatch(ptm.actions.setPtmDateintoDB(label));
    },
  );
  const isStored =
    !data &&
    load.failure !== undefined &&
    stored.ptmData.length > 0 &&
    (!picked || stored.ptmDate === label);
  return {
    load,
    meetings: isStored ? stored.ptmData : (data?.data?.ptmlist ?? []),
    /** whose meetings these are */
    shownDay: isStored ? stored.ptmDate : day,
    /** '' is today, whatever day that will be */
    show: (next: string) => {
      setPicked(next);
      if ((next || today) === day) {
        void load.reload();
      }
    },
  };
};
