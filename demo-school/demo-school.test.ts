/** @jest-environment node */
import dayjs from 'dayjs';

import type {ApiReply} from '../src/contract/common';
import type {DashboardData} from '../src/contract/home';
import type {CircularReply, InboxReply, OutboxReply} from '../src/contract/messages';
import type {LookupReply} from '../src/contract/school';
import type {LoginReply, SendOtpReply, VerifyUserReply} from '../src/contract/signin';
import {withNulls, withoutLists} from './core/trouble';
import {ledgersOf, openOf} from './core/ledger';
import {settleAmount} from './core/orders';
import {startDemoSchool, type DemoSchool} from './server';

/**
 * One server runs for all the tests here, started once and reset before each of them. The tests
 * count on that: one changes the student's password and others check the exact number of mix-ups,
 * so leftovers of an earlier test would break them.
 */
let demo: DemoSchool;
beforeAll(async () => {
  demo = await startDemoSchool();
});
afterAll(() => demo.stop());
beforeEach(() => demo.reset());

/**
 * Sends one request and hands back the status without judging it, so tests can expect refusals; a
 * broken connection rejects. `Reply` is a mere cast, so a wrong shape shows up only in the
 * expectations.
 */
const send = async <Reply = ApiReply>(
  method: string,
  address: string,
  {body, token}: {body?: object; token?: string} = {},
) => {
  // A form has to go without a content type set here, because fetch adds the multipart boundary
  // itself and the parts could not be told apart without it.
  const form = body instanceof FormData;
  const reply = await fetch(address, {
    method,
    headers: {
      'connection-type': method === 'GET' ? '_read' : '_write',
      ...(body && !form ? {'content-type': 'application/json'} : {}),
      ...(token ? {authorization: `Bearer ${token}`} : {}),
    },
    body: form ? body : body && JSON.stringify(body),
  });
  // Read as text first, since JSON.parse throws on an empty body; that case becomes undefined,
  // which the trouble test expects.
  const text = await reply.text();
  return {status: reply.status, body: (text ? JSON.parse(text) : undefined) as Reply};
};

const lookUp = async (body: object) => {
  const reply = await send<LookupReply>('POST', `${demo.url}/api/schools`, {body});
  return reply.body.data?.domains ?? [];
};

const signIn = async (domain: string, username = 'student', password = 'demo1234') =>
  send<LoginReply>('POST', `${domain}/api/mobile/login`, {
    body: {username, password, deviceInfo: ''},
  });

const greenValley = async () => (await lookUp({school_code: 'demo'}))[0]!.domain;

// Whether a word matches depends on `type`: `demo` finds one school without a type and none with
// type 2, where a host name does find one. With type 3, a whole address leads to three schools.
test.each([
  [{school_code: 'demo'}, 1],
  [{school_code: 'group'}, 3],
  [{school_code: 'city'}, 8],
  [{school_group_id: 'group'}, 3],
  [{school_code: 'www.greenvalley.example', type: '2'}, 1],
  [{school_code: 'https://riverside.example/', type: '3'}, 3],
  [{school_code: 'demo', type: '2'}, 0],
  [{school_code: ''}, 0],
  [{school_code: 'nowhere'}, 0],
])('%j leads to %i schools', async (wanted, count) => {
  expect(await lookUp(wanted)).toHaveLength(count);
});

// Here 0 means an empty list of children and undefined no list at all; toBe tells them apart. Each
// user is tried at twelve schools: 1 + 3 + 8.
test.each([
  ['student', 'Student', 0],
  ['parent', 'Parent', 3],
  ['family', 'Parent', 6],
  ['single', 'Parent', 0],
  ['teacher', 'Teacher', undefined],
])('%s signs in as %s at every school', async (user, role, children) => {
  for (const code of ['demo', 'group', 'city']) {
    for (const {domain} of await lookUp({school_code: code})) {
      const {body} = await signIn(domain, user);
      expect(body).toMatchObject({usertypeName: role, token: expect.any(String)});
      expect(body.data?.family_array?.length).toBe(children);
    }
  }
});

test('a token of one school is refused by another, and the mix-up is remembered', async () => {
  const [own, other] = [await greenValley(), (await lookUp({school_code: 'group'}))[0]!.domain];
  const [mine, theirs] = [(await signIn(own)).body, (await signIn(other)).body];
  // Both schools give the same student id, so the id alone could not show that a token was used at
  // the wrong school.
  expect(mine.data?.studentid).toBe(theirs.data?.studentid);

  const path = '/api/mobile/studentdashboarddata';
  const {token} = mine;
  expect((await send('GET', own + path, {token})).status).toBe(200);
  expect(demo.mixups()).toEqual([]);
  expect((await send('GET', other + path, {token})).status).toBe(401);
  expect(demo.mixups()).toMatchObject([{school: 'riverside-baner', tokenOf: 'greenvalley'}]);

  await send('POST', `${own}/api/mobile/logout`, {token, body: {studentprofileid: '', regid: ''}});
  expect((await send('GET', own + path, {token})).status).toBe(401);
});

test("a parent's token opens one child at a time", async () => {
  const domain = await greenValley();
  const {token, data} = (await signIn(domain, 'parent')).body;
  const second = data!.family_array![1]!;
  // The switch hands out a new token for the second child. The first token stays with the first
  // child, so it gets 403 for the same report, and just this refusal is counted as a mix-up.
  const switched = await send('POST', `${domain}/api/mobile/familyUserSwitch`, {
    token,
    body: {family_user_student_id: second.studentid, deviceid: '', regid: ''},
  });
  const reports = `${domain}/api/mobile/otherReport?studentid=${second.studentid}`;
  expect((await send('GET', reports, {token: switched.body.token})).status).toBe(200);
  expect((await send('GET', reports, {token})).status).toBe(403);
  expect(demo.mixups()).toHaveLength(1);
});

test('a forgotten password is set anew with the code', async () => {
  const domain = await greenValley();
  const step = <Reply = ApiReply>(path: string, body: object) =>
    send<Reply>('POST', `${domain}/api/${path}`, {body});
  const who = {user_type: 'student', user_number: 'GV-1001'};

  expect((await step('verifyUser', {...who, dob: '16-06-2012'})).status).toBe(400);
  // Read from the demo's own data, so the test need not know how the date is worked out.
  const {dob} = demo.schools()[0]!.accounts[0]!.students[0]!.academic_obj;
  const user = await step<VerifyUserReply>('verifyUser', {...who, dob});
  const {userid} = user.body.data!;
  const wanted = {
    ...{user_type: 'Employee', userid},
    ...{new_password: 'river@2024', confirm_password: 'river@2024'},
  };
  // Too early: the user id is not enough until a code has been proved. The same body passes
  // further down.
  expect((await step('changeUserPassword', wanted)).status).toBe(403);

  const phone = {...who, mobileno: '9876543210'};
  const first = await step<SendOtpReply>('sendOtpAndVerifyMobile', phone);
  // The second sending replaces the first: the right code gets 400 with the first transaction
  // number. A wrong guess does not use up the second one, which still takes the right code
  // afterwards.
  const resent = await step<SendOtpReply>('sendOtpAndVerifyMobile', phone);
  const prove = (sent: typeof first, otp: string) =>
    step('verifyUserOtp', {transactionno: sent.body.data?.transactionno, otp});
  expect((await prove(first, '1234')).status).toBe(400);
  expect((await prove(resent, '4321')).status).toBe(400);
  expect((await prove(resent, '1234')).body.message).toBe('Successfully');

  expect((await step('changeUserPassword', wanted)).body.message).toBe('Successfully update');
  expect((await signIn(domain)).status).toBe(422);
  expect((await signIn(domain, 'student', 'river@2024')).status).toBe(200);
});

test('trouble meets the next requests to its path and then ends', async () => {
  const domain = await greenValley();
  const {token} = (await signIn(domain)).body;
  // `year` is declared further down. That works because this function is not called before `year`
  // has its value.
  const circulars = () =>
    send<CircularReply>('GET', `${domain}/api/mobile/studentcircular?academicyearid=${year}`, {
      token,
    });
  const year = (await signIn(domain)).body.data?.academicyearid;
  const path = 'api/mobile/studentcircular';

  // The path is taken with or without a leading slash. Each trouble is used up before the next is
  // set: two requests for `times: 2`, one where `times` is left out. The slow one with `all` comes
  // last, as it would not run out.
  await send('POST', `${demo.url}/_demo/trouble`, {
    body: {path: `/${path}`, kind: 'cut', times: 2},
  });
  await expect(circulars()).rejects.toThrow();
  await expect(circulars()).rejects.toThrow();
  demo.trouble({path, kind: 'status', status: 503, message: 'Back at noon'});
  expect(await circulars()).toEqual({status: 503, body: {message: 'Back at noon'}});
  demo.trouble({path, kind: 'empty'});
  expect(await circulars()).toEqual({status: 200, body: undefined});
  demo.trouble({path, kind: 'emptyList'});
  expect((await circulars()).body.data?.circular_array).toEqual([]);
  demo.trouble({path, kind: 'slow', ms: 150, times: 'all'});
  const begun = Date.now();
  expect((await circulars()).body.data?.circular_array!.length).toBeGreaterThan(30);
  // Five milliseconds less than asked for, because timers and the clock may round differently.
  expect(Date.now() - begun).toBeGreaterThanOrEqual(145);
});

test('lists are emptied and spoilt beside `data` as well', () => {
  const reply = {success: true, marks: [{id: 1, mark: 7}], data: {rows: [{id: 2}], count: 3}};
  expect(withoutLists(reply)).toEqual({success: true, marks: [], data: {rows: [], count: 3}});
  // Each list gets a null in front, and numbers other than ids turn into null: mark 7 and count 3
  // are lost, while both ids and `success` stay.
  expect(withNulls(reply)).toEqual({
    ...{success: true, marks: [null, {id: 1, mark: null}]},
    data: {rows: [null, {id: 2}], count: null},
  });
});

test('staff and students ask for the same chapters, and only students for their subjects', async () => {
  const domain = await greenValley();
  const tokens = await Promise.all(
    ['student', 'teacher'].map(async user => (await signIn(domain, user)).body.token),
  );
  // Promise.all keeps the order of the tokens, so the student's reply comes first and the
  // teacher's second.
  const ask = (path: string) =>
    Promise.all(tokens.map(token => send('GET', `${domain}/api/mobile/${path}`, {token})));
  const [student, teacher] = await ask('parentdesk');
  expect([student!.status, teacher!.status]).toEqual([200, 403]);
  const {classid} = demo.schools()[0]!.accounts[0]!.students[0]!;
  const [own, seen] = await ask(
    `studentlmssubjectchapter?subjectid=${Number(classid)}0&classid=${classid}`,
  );
  expect(own).toMatchObject({status: 200, body: {data: {chapterlist: expect.any(Array)}}});
  expect(seen).toEqual(own);
});

test('a sent mail is in the outbox with its file, and new ones reach the inbox', async () => {
  const domain = await greenValley();
  const {token, data} = (await signIn(domain)).body;
  const form = new FormData();
  const parts = {
    ...{studentid: data!.studentid, subject: 'Bus stop', message: 'Is it moved?\nThank you'},
    ...{communicationtypeid: 1, subjectid: 12, teachertype: 'Subject Teacher'},
  };
  Object.entries(parts).forEach(([name, value]) => form.append(name, String(value)));
  form.append('files', new Blob(['a map'], {type: 'text/plain'}), 'Way to school.txt');
  await send('POST', `${domain}/api/mobile/Compose`, {token, body: form});

  const outbox = await send<OutboxReply>('GET', `${domain}/api/mobile/studentoutbox`, {token});
  const [mail] = outbox.body.data!.communicationarray!;
  expect(mail).toMatchObject({
    subject: 'Bus stop',
    message_html: '<p>Is it moved?</p><p>Thank you</p>',
  });
  const [file] = mail!.image_array as {filename: string; servingUrl: string}[];
  expect(file!.filename).toBe('Way to school.txt');
  expect(await (await fetch(file!.servingUrl)).text()).toBe('a map');

  // The form still holds the parts sent before. A second subject now stands behind the file, and
  // such a form is refused.
  form.append('subject', 'out of order');
  expect((await send('POST', `${domain}/api/mobile/Compose`, {token, body: form})).status).toBe(
    400,
  );

  demo.mail({count: 2000});
  const inbox = await send<InboxReply>('GET', `${domain}/api/mobile/studentinbox`, {token});
  expect(inbox.body.data!.datamap!.length).toBeGreaterThan(2000);
});

test('any amount pays the dues of an earlier year first, with a receipt for each year', () => {
  const school = demo.schools().find(({facts}) => facts.slug === 'greenvalley')!;
  const family = school.accounts.find(({userName}) => userName === 'family')!;
  const ledgers = ledgersOf(family.students[3]!);
  const open = () => ledgers.map(openOf);
  const before = open();
  // The second ledger has to owe something, or the test could not show that it is paid before the
  // third.
  expect(before[1]).toBeGreaterThan(0);
  // `settleAmount` hands back a function, and the second pair of brackets runs it. With 5000 paise
  // open in the second ledger, 5100 are paid: 5000 close it and 100 go to the third.
  settleAmount(ledgers, before[1]! + 100, 'Online')();
  expect(open()).toEqual([0, 0, before[2]! - 100]);
  // The first ledger needs an earlier payment too, or reading `paise` would throw; its amount is
  // cut off before the comparison.
  expect(ledgers.map(({payments}) => payments.at(-1)!.paise).slice(1)).toEqual([before[1], 100]);
});

test("The school's times follow the phone's clock, into another school year too", async () => {
  const domain = await greenValley();
  const begins: (string | undefined)[] = [];
  // One minute before midnight and one after, where a wrong day would show. February still belongs
  // to the school year begun the year before, hence 2027-28. Each round signs in again after the
  // clock has changed, because the list of school years comes with that reply.
  for (const shown of ['2026-12-31T23:59:00', '2028-02-29T00:01:00']) {
    await send('POST', `${demo.url}/_demo/clock`, {body: {shown}});
    const {token, data} = (await signIn(domain)).body;
    const inbox = await send<InboxReply>('GET', `${domain}/api/mobile/studentinbox`, {token});
    const year = (data as DashboardData).academicyear_array?.find(({active}) => active);
    begins.push(year?.name, inbox.body.data!.datamap![0]!.date);
  }
  expect(begins).toEqual(['2026-27', '31-12-2026', '2027-28', '29-02-2028']);
  demo.clock(dayjs().format('YYYY-MM-DDTHH:mm:ss'));
});
