import type {Id} from '@/contract/common';
import type {SchoolRecord} from '@/contract/school';

/** How many accounts a phone keeps. */
export const mostProfiles = 5;

/** One saved account on the phone. Its token and password never enter the persisted entry. */
export type LinkedProfile = {
  usertypeName: string;
  isActiveUser: boolean;
  classname?: string;
  enrollmentno?: Id;
  mobileno?: string;
  sectionname?: string;
  studentid: Id;
  studentimage?: string;
  studentname?: string;
  school_info: SchoolRecord;
  user_name: string;
  token?: string;
  user_password?: string;
};

/** A profile is its school and its student id: numbers repeat between schools. */
export const profileIdentity = (domain: string | undefined, studentid: Id | null | undefined) =>
  `${domain ?? ''} ${studentid ?? ''}`;

export const identityOf = (profile: LinkedProfile) =>
  profileIdentity(profile.school_info?.domain, profile.studentid);

/** Children of one family share their parent's sign-in. */
export const isSameAccount = (one: LinkedProfile, other: LinkedProfile) =>
  one.school_info.domain === other.school_info.domain &&
  one.user_name.toLowerCase() === other.user_name.toLowerCase();
