import type {Id} from '@/contract/common';
import {id, nonZero, record, text, type Of} from '@/contract/kinds';
import {schoolRecord} from '@/contract/school';

/** How many accounts a phone keeps. */
export const mostProfiles = 5;

export const linkedProfile = record(
  {
    classname: text,
    enrollmentno: id,
    mobileno: text,
    sectionname: text,
    studentimage: text,
    studentname: text,
  },
  {
    usertypeName: text,
    isActiveUser: nonZero,
    studentid: id,
    school_info: schoolRecord,
    user_name: text,
  },
);
/** One saved account on the phone. Its token and password never enter the persisted entry. */
export interface LinkedProfile extends Of<typeof linkedProfile> {
  token?: string;
  user_password?: string;
}

/** A profile is its school and its student id: numbers repeat between schools. */
export const profileIdentity = (domain: string | undefined, studentid: Id | null | undefined) =>
  `${domain ?? ''} ${studentid ?? ''}`;

export const identityOf = (profile: LinkedProfile) =>
  profileIdentity(profile.school_info?.domain, profile.studentid);

type Account = Pick<LinkedProfile, 'school_info' | 'user_name'>;
const accountOf = ({school_info, user_name}: Account) =>
  `${school_info.domain} ${user_name.trim().toLowerCase()}`;

/** Children of one family share their parent's sign-in. */
export const isSameAccount = (one: Account, other: Account) => accountOf(one) === accountOf(other);
