import type {Id} from '@/contract/common';

import {useAppSelector} from './hooks';
import type {RootState} from './reducer';

/** A record whose ids can be sent as they are: one that the school did not name is ''. */
const withIds = <Person extends object, Name extends keyof Person>(
  person: Person | null | undefined,
  ids: readonly Name[],
) =>
  ({
    ...person,
    ...Object.fromEntries(ids.map(id => [id, person?.[id] ?? ''])),
  }) as Person & Record<Name, Id>;

const studentIds = [
  'studentid',
  'studentprofileid',
  'academicyearid',
  'classid',
  'sectionid',
] as const;
const employeeIds = [
  'employeeId',
  'currentacademicyearid',
  'classsectionid',
  'departmentid',
] as const;

/** The signed-in student's record, or that of the child whom a parent has chosen. */
export const useStudent = () =>
  withIds(
    useAppSelector(state => state.dashboard.dashboardData),
    studentIds,
  );

/** The signed-in employee's master data. */
export const useEmployee = () =>
  withIds(
    useAppSelector(state => state.employeeData.employeeDataList),
    employeeIds,
  );

/** The student outside of a render: `studentOf(store.getState())`. */
export const studentOf = ({dashboard}: RootState) => withIds(dashboard.dashboardData, studentIds);
