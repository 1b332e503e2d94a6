import type {DashboardData, FamilyMember} from '@/contract/home';
import type {SchoolRecord} from '@/contract/school';
import {identityOf, isSameAccount, mostProfiles, type LinkedProfile} from '@/Store/linkedProfile';

export const noRoom = 'Please remove already added user first';

/** A sign-in whose students are to be saved on the phone. */
export type SignedInAccount = {
  school: SchoolRecord;
  token: string;
  usertypeName: string;
  user_name: string;
  user_password: string;
};

const profileOf = (
  student: FamilyMember,
  {school, ...account}: SignedInAccount,
): LinkedProfile => ({
  ...account,
  isActiveUser: false,
  school_info: school,
  classname: student.classname,
  enrollmentno: student.enrollmentno,
  mobileno: student.mobileno,
  sectionname: student.sectionname,
  studentid: student.studentid,
  studentimage: student.studentimage,
  studentname: student.studentname,
});

/** A parent's children, or the one student whom the record describes. */
const studentsOf = (record: DashboardData, usertypeName: string): FamilyMember[] => {
  const children = usertypeName === 'Parent' ? (record.family_array ?? []) : [];
  return children.length ? children : [record];
};

/** The newest sign-in counts for all of the account's saved profiles: its password may be another one. */
export const withSignIn = (
  saved: LinkedProfile[],
  {school: school_info, user_name, token, user_password}: SignedInAccount,
) =>
  saved.map(profile =>
    isSameAccount(profile, {school_info, user_name}) ? {...profile, token, user_password} : profile,
  );

/** The saved profiles with an account's students behind them, each once; none when there is no room. */
export const withAccount = (
  saved: LinkedProfile[],
  record: DashboardData,
  account: SignedInAccount,
): LinkedProfile[] | undefined => {
  const students = studentsOf(record, account.usertypeName);
  if (saved.length + students.length > mostProfiles) {
    return undefined;
  }
  const profiles = new Map(saved.map(profile => [identityOf(profile), profile]));
  for (const student of students) {
    const profile = profileOf(student, account);
    if (!profiles.has(identityOf(profile))) {
      profiles.set(identityOf(profile), profile);
    }
  }
  return [...profiles.values()];
};
