import dayjs from 'dayjs';

import type {Id} from '@/contract/common';
import {serverDay} from '@/lib/dates';

import {fetchTeacherEconnectDetails, fetchUpcomingTeacherEconnectDetails} from './sessionService';

/** An employee's sessions from tomorrow on; undefined where an answer says nothing of them. */
export const upcomingSessions = async (employeeid: Id) => {
  const tomorrow = serverDay(dayjs().add(1, 'day'));
  const {data} = await fetchUpcomingTeacherEconnectDetails(employeeid, tomorrow);
  return data?.upcoming_e_connect_teacher_array;
};

/** The same with those of today; undefined where one of the two is missing. */
export const plannedSessions = async (employeeid: Id) => {
  const [{data}, upcoming] = await Promise.all([
    fetchTeacherEconnectDetails(employeeid, serverDay(dayjs())),
    upcomingSessions(employeeid),
  ]);
  const now = data?.e_connect_teacher_array;
  return now && upcoming && [...now, ...upcoming];
};
