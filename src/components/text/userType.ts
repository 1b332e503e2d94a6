import {store} from '@/Store/store';

/** Whether the signed-in user is a teacher. */
export const getUserType = () => store.getState().auth.usertypeName === 'Teacher';

/** Whether the signed-in user is an administrator. */
export const isUserTypeAdmin = () => store.getState().auth.usertypeName === 'Admin';
