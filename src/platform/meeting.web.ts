import type {Meeting} from './meeting';

/** The SDK exists on phones only: a browser opens the meeting's web address. */
export const hasMeetingSdk = () => false;
export const startMeetingSdk = () => undefined;
export const joinMeeting = (_: Meeting) => Promise.reject(new Error('phones only'));
