/*
 * Signs parents in, resets forgotten passwords and hands out further tokens to those who are
 * signed in. Each of the two reset paths has three steps: send a code, check it, set the password.
 * They share the store in codes, where a transaction number leads to its account and a right code
 * marks the account as proven; setting the password uses that proof up. Signed-in requests work on
 * the account of their session instead, and need no code.
 */
import type {ApiReply} from '../../src/contract/common';
import type {dashboardData} from '../../src/contract/home';
import type {Sent} from '../../src/contract/kinds';
import type {loginReply, SendOtpReply, VerifyUserReply} from '../../src/contract/signin';
import {done, filled, required, type Call, type Endpoints} from '../core/endpoints';
import {fileAt} from '../core/files';
import {refuse} from '../core/request';
import {
  kept,
  openSession,
  type Account,
  type School,
  type Session,
  type Student,
} from '../core/schools';
import {featuresOf} from '../data/features';

/** The record of the account's open student, with what the school enables and the children. */
export const studentRecord = (
  school: School,
  account: Account,
  student: Student,
): Sent<typeof dashboardData> => ({
  ...student,
  application_array: featuresOf(school.facts.slug, name => fileAt(`${name}.html`)),
  family_array:
    account.students.length < 2
      ? []
      : account.students.map(child => ({
          studentid: String(child.studentid),
          studentname: child.studentname,
          classname: child.classname,
          sectionname: child.sectionname,
          enrollmentno: child.enrollmentno,
          mobileno: child.mobileno,
          studentimage: child.studentimage,
        })),
});

/**
 * An unknown name and a wrong password get the same answer, so the reply does not tell which of
 * the two was wrong.
 */
const login = ({school, fields}: Call): Sent<typeof loginReply> => {
  const userName = filled(fields, 'username');
  const password = filled(fields, 'password');
  // A client describes its device either by deviceInfo or by both of the older fields; one of the
  // two alone is not enough.
  if (fields.deviceInfo === undefined) {
    required(fields, 'deviceid');
    required(fields, 'regid');
  }
  const account = school.accounts.find(each => each.userName === userName);
  if (!account || account.password !== password) {
    return refuse(422, 'These credentials do not match our records');
  }
  // The reply shows the first child, though the session is opened without naming one. An account
  // without children still gets a token, and data is then undefined.
  const [student] = account.students;
  return {
    ...done,
    token: openSession(school, account),
    usertypeName: account.usertypeName,
    pendingfee_login_block: 0,
    data: student && studentRecord(school, account, student),
  };
};

/** A further token of the same parent, opened at another child. */
const childToken = (school: School, {account}: Session, studentid: string): ApiReply => {
  // The search covers just the children of the session's own account, so a token can't be opened
  // at a child of another family. Ids are compared as text because the request sends text.
  const child = account.students.find(each => String(each.studentid) === studentid);
  return child
    ? {...done, token: openSession(school, account, child)}
    : refuse(400, 'This student does not belong to your family');
};

/**
 * Asks for eight characters and two letters, which need not be adjacent, plus whatever the
 * caller's pattern wants. That pattern must not have the g flag, because test would then remember
 * its position between calls.
 */
const hasStrength = (password: string, further: RegExp) =>
  password.length >= 8 && /[a-z].*[a-z]/i.test(password) && further.test(password);
const special = /[!@#$%^&*()_+\-=[\]{};':\\|,.<>/?"]/;

/** Codes that were sent, by transaction number, and accounts whose code was right. */
const codes = kept(() => ({
  sent: new Map<string, Account>(),
  proven: new Set<number>(),
  next: 8801,
}));

/**
 * Spaces around the number and its case don't matter: ' ab12 ' finds 'AB12'. This works only while
 * the stored admission numbers are in capitals.
 */
const ownerOf = (school: School, number: string): {account: Account; student: Student} => {
  const wanted = number.trim().toUpperCase();
  for (const account of school.accounts) {
    const student = account.students.find(each => each.enrollmentno === wanted);
    if (student) {
      return {account, student};
    }
  }
  return refuse(400, 'No student has this admission number');
};

/**
 * Numbers run on from TXN8801 to TXN8802 and so forth, separately for each store that codes
 * returns.
 */
const sendCode = (school: School, account: Account): SendOtpReply => {
  const desk = codes(school);
  const transactionno = `TXN${desk.next++}`;
  // An account has at most one open transaction: the earlier one is removed before the new one is
  // stored, so asking for a second code makes the first number useless.
  const earlier = [...desk.sent].find(([, owner]) => owner === account);
  desk.sent.delete(earlier?.[0] ?? '');
  desk.sent.set(transactionno, account);
  return {...done, data: {transactionno}};
};

/**
 * An unknown transaction number and a wrong code are refused alike. The transaction stays in sent
 * after a right code, because updatepassword looks it up once more.
 */
const checkCode = (school: School, fields: Record<string, unknown>): Account => {
  const account = codes(school).sent.get(filled(fields, 'transactionno'));
  return account && required(fields, 'otp') === '1234'
    ? account
    : refuse(400, 'The code is not correct');
};

const isMobileNumber = (text: string) => /^\d{10}$/.test(text);

export const signin: Endpoints = {
  open: {
    'POST api/mobile/login': login,

    'POST api/verifyUser': ({school, fields}): VerifyUserReply => {
      required(fields, 'user_type');
      const {account, student} = ownerOf(school, filled(fields, 'user_number'));
      // The date is compared as text, so it must be written just as in the student's record.
      if (required(fields, 'dob') !== student.academic_obj.dob) {
        refuse(400, 'The date of birth does not match');
      }
      const {enrollmentno} = student;
      // The userid given here is what changeUserPassword expects later.
      return {...done, data: {user_number: enrollmentno, user_type: 'student', userid: account.id}};
    },
    'POST api/sendOtpAndVerifyMobile': ({school, fields}): SendOtpReply => {
      required(fields, 'user_type');
      const {account} = ownerOf(school, filled(fields, 'user_number'));
      // A malformed number is answered as an ordinary reply with success false, not as a refused
      // request.
      return isMobileNumber(filled(fields, 'mobileno'))
        ? sendCode(school, account)
        : {success: false, message: 'Enter a mobile number of ten digits'};
    },
    'POST api/verifyUserOtp': ({school, fields}): ApiReply => {
      codes(school).proven.add(checkCode(school, fields).id);
      return done;
    },
    'POST api/changeUserPassword': ({school, fields}): ApiReply => {
      const {proven} = codes(school);
      const userid = Number(filled(fields, 'userid'));
      // Requiring the proof inside the search makes an unknown user and an unproven one end in the
      // same refusal. A userid that is no number becomes NaN and matches nobody.
      const account = school.accounts.find(({id}) => id === userid && proven.has(id));
      const password = filled(fields, 'new_password');
      if (!account || required(fields, 'user_type') !== 'Employee') {
        return refuse(403, 'Verify the code first');
      }
      if (password !== required(fields, 'confirm_password') || !hasStrength(password, special)) {
        return refuse(400, 'password not match');
      }
      account.password = password;
      // One checked code is good for one change. The refusals above leave the proof in place, so a
      // rejected password can be followed by a better one without a new code.
      proven.delete(userid);
      return {success: true, message: 'Successfully update'};
    },

    'POST api/mobile/forgotpassword': ({school, fields}): SendOtpReply => {
      filled(fields, 'mobileno');
      return sendCode(school, ownerOf(school, filled(fields, 'enrollmentno')).account);
    },
    'POST api/mobile/checkotp': ({school, fields}): ApiReply => {
      codes(school).proven.add(checkCode(school, fields).id);
      return done;
    },
    'PUT api/mobile/updatepassword': ({school, fields}): ApiReply => {
      const {account} = ownerOf(school, filled(fields, 'enrollmentno'));
      const {proven, sent} = codes(school);
      const password = filled(fields, 'password');
      // Both must hold: the transaction belongs to the owner of this admission number, and that
      // owner's code was right.
      if (sent.get(filled(fields, 'transactionno')) !== account || !proven.has(account.id)) {
        refuse(400, 'Verify the code first');
      }
      // Milder than the other two password changes: any character that is not a letter will do, so
      // 'abcdefg1' passes here but fails against special.
      if (!hasStrength(password, /[^a-z]/i)) {
        refuse(400, 'This password is too weak');
      }
      account.password = password;
      proven.delete(account.id);
      return done;
    },
  },

  student: {
    'POST api/mobile/familyUserSwitch': ({school, session, fields}): ApiReply => {
      required(fields, 'deviceid');
      required(fields, 'regid');
      return childToken(school, session, filled(fields, 'family_user_student_id'));
    },
    'GET api/mobile/siblingStudentData': ({school, session, query}): ApiReply =>
      childToken(school, session, filled(query, 'studentid')),
    'POST api/mobile/refreshtoken': ({school, session, fields}): ApiReply => {
      required(fields, 'deviceId');
      // The new token stays at the same child, and the session that asked for it is not ended
      // here.
      return {...done, token: openSession(school, session.account, session.student)};
    },
    'POST api/mobile/logout': ({session, fields}): ApiReply => {
      required(fields, 'studentprofileid');
      required(fields, 'regid');
      // Marks this session alone; the account and its password stay as they are.
      session.ended = true;
      return done;
    },
    'POST api/mobile/changepassword': ({session, fields}): ApiReply => {
      const password = filled(fields, 'password');
      // The old password stands in for the code that the reset paths ask for.
      if (filled(fields, 'old_password') !== session.account.password) {
        refuse(400, 'Wrong Password');
      }
      if (!hasStrength(password, special)) {
        refuse(400, 'This password is too weak');
      }
      session.account.password = password;
      return done;
    },
  },
};
