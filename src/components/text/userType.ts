import {useAppSelector} from '@/Store/hooks';
import type {RootState} from '@/Store/reducer';
import {store} from '@/Store/store';

const isTeacher = ({auth}: RootState) => auth.usertypeName === 'Teacher';
const isAdmin = ({auth}: RootState) => auth.usertypeName === 'Admin';

/** Whether the signed-in user is a teacher, for what a tap does; a component uses `useUserType`. */
export const getUserType = () => isTeacher(store.getState());
export const useUserType = () => useAppSelector(isTeacher);

/** Whether it is an employee: the students' pages ask nothing for one. */
export const useIsEmployee = () => useAppSelector(state => isTeacher(state) || isAdmin(state));

/** Whether the signed-in user is an administrator; a component uses `useIsUserTypeAdmin`. */
export const isUserTypeAdmin = () => isAdmin(store.getState());
export const useIsUserTypeAdmin = () => useAppSelector(isAdmin);
