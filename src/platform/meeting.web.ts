import type {Meeting} from './meeting';

/** The kit exists on phones only: a browser opens the meeting's web address. */
export const hasMeetingKit = () => false;
export const startMeetingKit = () => undefined;
export const joinMeeting = (_: Meeting) => Promise.reject(new Error('phones only'));
