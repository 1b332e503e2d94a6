/*
 * Tests what the store keeps, drops and stores as accounts change and the app restarts. The first
 * tests run actions through the root reducer alone; the later ones open real stores one after
 * another over the same mocked storage, so that a second launch stands for a restart. The lists
 * live in the AsyncStorage entry `root`, whose values are JSON strings of their own, while tokens
 * and passwords live in SecureStore. Both have to agree after a restart, and much of the second
 * half makes one of them fail, stall or fall behind.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import {waitFor} from '@testing-library/react-native';
import * as SecureStore from 'expo-secure-store';
import {AppState} from 'react-native';

import type {DashboardData} from '@/contract/home';
import type {SchoolRecord} from '@/contract/school';

import {dropLists, enterAccount, leaveAccount, storeStudent} from './account';
import type {LinkedProfile} from './linkedProfile';
import {openStore} from './openStore';
import {initialState, reducer, type RootState} from './reducer';
import {auth} from './slices/auth';
import {circulars} from './slices/circulars';
import {complaintData} from './slices/complaintData';
import {dashboard} from './slices/dashboard';
import {eLearning} from './slices/eLearning';
import {events} from './slices/events';
import {fees} from './slices/fees';
import {library} from './slices/library';
import {mail} from './slices/mail';
import {myleaves} from './slices/myleaves';
import {quiz} from './slices/quiz';
import {smshistory} from './slices/smshistory';
import {studentTimeTable} from './slices/studentTimeTable';
import {stored} from './stored';
import {withinShare} from './storedSize';

const school = (domain: string): SchoolRecord => ({
  id: 1,
  domain,
  school_detail: {school_name: domain},
});
/**
 * Only the two ids are filled in, which is why the cast is needed; they carry the same number.
 */
const student = (studentid: number) => ({studentid, studentprofileid: studentid}) as DashboardData;
/**
 * The token is made from the domain, so a test can see from it which school's session is in use.
 * No profile starts as active, so a mark found later was set by the store.
 */
const profile = (domain: string, studentid: number): LinkedProfile => ({
  usertypeName: 'Student',
  isActiveUser: false,
  studentid,
  school_info: school(domain),
  user_name: 'asha',
  token: `token of ${domain}`,
  user_password: 'profile-secret',
});

/**
 * Folds the actions over the state in order, without a store, so nothing is written to storage.
 */
const reduce = (state: RootState, ...actions: {type: string}[]) => actions.reduce(reducer, state);
/**
 * The list holds the same number in two schools and two children in one school, so neither the
 * school nor the number alone picks out a profile.
 */
const enter = (domain: string, studentid: number) =>
  enterAccount({
    school: school(domain),
    token: `token of ${domain}`,
    student: student(studentid),
    userList: [profile('north', 7), profile('south', 7), profile('north', 8)],
  });

// Each case starts from `filled`, in which student 7 of `north` has a circular, alerts and a
// recently used service.
describe('entering an account', () => {
  const circular = {id: 1};
  const alerts = {alert_array: []};
  const tile = {app_id: 'fee', application_name: 'Fees', hidden: false, currentUserId: 7};
  const filled = reduce(
    initialState,
    enter('north', 7),
    circulars.actions.setCirculars([circular]),
    dashboard.actions.setAlerts(alerts),
    dashboard.actions.setRecentlyUsedServices(tile),
  );

  // The last column tells whether the lists survive. Number 7 in `south` must lose them although
  // the number is the same, so the owner has to be compared by school and student together.
  test.each([
    ['the same student', 'north', 7, true],
    ['the same number in another school', 'south', 7, false],
    ['a sibling', 'north', 8, false],
  ])('%s', (_, domain, studentid, keeps) => {
    // The student record is removed as well, so the store cannot learn the former owner from it
    // and must have remembered that owner separately.
    const signedOut = reduce(
      filled,
      auth.actions.logoutSuccess(),
      dashboard.actions.setDashboardData(null),
    );
    const state = reduce(signedOut, enter(domain, studentid));
    expect(state.circulars.circulars).toEqual(keeps ? [circular] : []);
    expect(state.dashboard.alerts).toEqual(keeps ? alerts : null);
    // Recently used services belong to the device and not to the student: they stay in all three
    // cases.
    expect(state.dashboard.recentlyUsedServices).toEqual([tile]);
    expect(state.auth).toMatchObject({isLoggedIn: true, token: `token of ${domain}`});
    expect(state.school.selectedSchool?.domain).toBe(domain);
    // Exactly one profile may be active. The school is compared too, since two profiles in the
    // list have the number 7.
    const active = state.dashboard.userList.filter(({isActiveUser}) => isActiveUser);
    expect(active.map(({school_info, studentid: id}) => [school_info.domain, id])).toEqual([
      [domain, studentid],
    ]);
  });

  test('leaving it takes everything along that the school sent about the student', () => {
    const state = reduce(filled, leaveAccount());
    expect(state.auth).toMatchObject({isLoggedIn: false, token: null});
    // The chosen school stays, so the next sign-in can start from it.
    expect(state.school).toEqual(filled.school);
    expect(state).toMatchObject({circulars: initialState.circulars, mail: initialState.mail});
    expect(state.dashboard).toEqual({...initialState.dashboard, recentlyUsedServices: [tile]});
  });

  // `storeStudent` alone changes the owner here, without a new sign-in. Student 7 again keeps the
  // circular; student 8 loses it but goes on with the same token.
  test('a record that the server sends for another student takes the lists along', () => {
    expect(reduce(filled, storeStudent(student(7))).circulars.circulars).toEqual([circular]);
    const state = reduce(filled, storeStudent(student(8)));
    expect(state.circulars.circulars).toEqual([]);
    expect(state.auth.token).toBe('token of north');
  });
});

test('the next employee of a school does not find the lists of the one before', () => {
  // An employee has no student id, so only the user name can tell two of them apart.
  const noStudent = {} as DashboardData;
  const enterAs = (userName: string) =>
    enterAccount({school: school('north'), token: 'token', student: noStudent, userName});
  const own = reduce(initialState, enterAs('meera'), myleaves.actions.setleaveHistory([{id: 1}]));
  // Storing a record without a student must not count as a change of owner, or `meera` would lose
  // her own leave history on the way back.
  const back = reduce(own, storeStudent(noStudent), auth.actions.logoutSuccess(), enterAs('meera'));
  expect(back.myleaves).toEqual(own.myleaves);
  expect(reduce(own, auth.actions.logoutSuccess(), enterAs('sanjay')).myleaves).toEqual(
    initialState.myleaves,
  );
});

test('recently used services move to the front and never exceed 51', () => {
  const tile = (name: number) => ({app_id: `${name}`, application_name: `${name}`, hidden: false});
  const opened = (state: RootState, name: number) =>
    reduce(state, dashboard.actions.setRecentlyUsedServices(tile(name)));
  // Sixty services are opened, nine more than the list may hold.
  const full = Array.from({length: 60}, (_, name) => name).reduce(opened, initialState);
  expect(full.dashboard.recentlyUsedServices).toHaveLength(51);
  // Service 40 is opened a second time. It moves ahead of 59 and 58, the last two opened before
  // it, and the set below shows that it was moved and not copied.
  const names = opened(full, 40).dashboard.recentlyUsedServices.map(({app_id}) => Number(app_id));
  expect(names.slice(0, 3)).toEqual([40, 59, 58]);
  expect(names).toHaveLength(51);
  expect(new Set(names).size).toBe(51);
});

// `dropLists` is checked on three slices that hold both server answers and choices of the user.
test('an answer that no screen can render goes, and the running test and what was chosen stay', () => {
  const chosen = [
    quiz.actions.setQuizAnswerData([7]),
    fees.actions.setSelectedFeeData({total: 100} as never),
    eLearning.actions.setSubjectid(3),
  ];
  // The casts let values through that have the wrong type for their fields, as a faulty answer
  // would bring them.
  const odd = [
    quiz.actions.setQuiz({lstLiveQuizes: '' as never}),
    fees.actions.setReceipts('' as never),
    eLearning.actions.setSubjects('' as never),
  ];
  const {
    quiz: test,
    fees: fee,
    eLearning: lesson,
  } = reduce(initialState, ...chosen, ...odd, dropLists());
  // The expected state never saw the odd answers, so one comparison shows both that they are gone
  // and that the choices were left alone.
  const expected = reduce(initialState, ...chosen);
  expect([test, fee, lesson]).toEqual([expected.quiz, expected.fees, expected.eLearning]);
});

test('slices that share a name or keep whole operations do not touch each other', () => {
  const state = reduce(
    initialState,
    library.actions.setMasterData({student_subject_array: []}),
    complaintData.actions.setTeacherComplaint([{id: 1}]),
  );
  // This field holds the whole action, type included, and not just its payload.
  expect(state.library.masterData).toEqual({
    type: 'library/setMasterData',
    payload: {student_subject_array: []},
  });
  // The comparison is by identity: a reducer that handled the complaint action and built an equal
  // copy would fail here.
  expect(state.remarks).toBe(initialState.remarks);
});

describe('restart', () => {
  // Opens a new store over whatever the storage holds now and resolves once the stored state has
  // been read back.
  const launch = async () => {
    // What the former run was writing arrives before.
    await new Promise(resolve => setImmediate(resolve));
    const {store, persistor} = openStore();
    await new Promise<void>(resolve => {
      // Called once by hand after subscribing, because the store may be ready already and would
      // then send no further notice. Resolving twice does no harm.
      const look = () => persistor.getState().bootstrapped && resolve();
      persistor.subscribe(look);
      look();
    });
    return {store, persistor};
  };

  // Follows one session through a stop and a start, then through the sign-out.
  test('brings the session back, keeps secrets out of the stored entry and ends busy views', async () => {
    const first = await launch();
    first.store.dispatch(enter('north', 7));
    first.store.dispatch(circulars.actions.setIsFileDownloading(true));
    first.store.dispatch(auth.actions.setPassword('my-secret'));
    first.store.dispatch(auth.actions.setIsLoginLoading(true));
    // The app closes right away.
    await new Promise(resolve => setImmediate(resolve));

    const entry = (await AsyncStorage.getItem('root')) ?? '';
    expect(entry).toContain('north');
    // The pattern covers both passwords, `my-secret` and `profile-secret`, and the tokens, which
    // begin with `token of`.
    expect(entry).not.toMatch(/secret|token of/);

    const {store} = await launch();
    const state = store.getState();
    // The token and the password were not in the entry, so they must have been joined to it again
    // from SecureStore. The login flag was true at the end and comes back false, since no request
    // outlives the app.
    expect(state.auth).toMatchObject({
      isLoggedIn: true,
      isLoginLoading: false,
      token: 'token of north',
      password: 'my-secret',
    });
    expect(state.circulars.isFileDownloading).toBe(false);
    expect(state.dashboard.userList[1]).toMatchObject({
      token: 'token of south',
      user_password: 'profile-secret',
    });

    const removed = jest.spyOn(SecureStore, 'deleteItemAsync');
    store.dispatch(dashboard.actions.setUserList([]));
    store.dispatch(auth.actions.logoutSuccess());
    // Four entries go: the session and the three profiles that `enter` lists.
    await waitFor(() => expect(removed).toHaveBeenCalledTimes(4));
  });

  test('what a page changes is stored at once, at the latest when the app leaves the foreground', async () => {
    // Must be set before the launch, because the spy collects the listeners that the store
    // registers while it opens.
    const watch = jest.spyOn(AppState, 'addEventListener');
    const {store} = await launch();
    const written = jest.mocked(AsyncStorage.setItem);
    // Drops the calls made so far, so that the counts below cover only the two page changes.
    written.mockClear();
    for (const action of [
      library.actions.setBooks([]),
      myleaves.actions.setleaveHistory([{id: 5}]),
    ]) {
      store.dispatch(action);
      await new Promise(resolve => setTimeout(resolve, 20));
    }
    // Both changes are still waiting here, although 20 ms have passed after each of them.
    expect(written).not.toHaveBeenCalled();
    watch.mock.calls.forEach(([, tell]) => tell('background'));
    // There is no await since the listeners were told, so the write has to start inside the
    // listener. One call for two changes shows that they were gathered.
    expect(written).toHaveBeenCalledTimes(1);
    expect((await launch()).store.getState().myleaves).toEqual(store.getState().myleaves);
    watch.mockRestore();
  });

  // The app ends without a flush, so a change of owner must reach the entry by itself. Otherwise
  // the old library rows would be stored under the new owner, or remain under the old one.
  test.each([
    ['another child', () => storeStudent(student(8))],
    ['nobody', leaveAccount],
  ])(
    'an app that ends right after it has become that of %s keeps nothing else',
    async (_, change) => {
      const {store} = await launch();
      store.dispatch(enter('north', 7));
      store.dispatch(auth.actions.logoutSuccess());
      store.dispatch(library.actions.setBooks([{id: 1}] as never));
      store.dispatch(change());
      // One turn of the event loop is all the time the write gets.
      await new Promise(resolve => setImmediate(resolve));
      // The entry is parsed twice: the outer object maps slice names to strings, and each string
      // is the JSON of one slice.
      const entry = JSON.parse((await AsyncStorage.getItem('root'))!) as Record<string, string>;
      const {dataOwner} = store.getState().dashboard;
      expect(JSON.parse(entry.dashboard!)).toMatchObject({dataOwner});
      expect(JSON.parse(entry.library!)).toEqual(initialState.library);
    },
  );

  // The ids count up from 0, so a shortened list can be compared with a shorter run of the same
  // function.
  const rows = (length: number, message: string) =>
    Array.from({length}, (_, id) => ({id, message}));

  test('long lists lose their end, and the entry stays readable on Android', async () => {
    const {store, persistor} = await launch();
    // Twenty characters here take 48 bytes in UTF-8, because each Devanagari sign needs three, so
    // a limit counted in characters would be far too generous. Repeated 80 times, one message has
    // 3840 bytes and the 552 rows below over two million. The quotes grow further by being escaped
    // in both layers of JSON.
    const hindi = 'प्रिय अभिभावक, "कल" '.repeat(80);
    store.dispatch(enter('north', 7));
    store.dispatch(mail.actions.setInbox(rows(300, hindi)));
    store.dispatch(mail.actions.setOutbox(rows(100, hindi)));
    store.dispatch(mail.actions.setStarredMail(rows(2, hindi)));
    store.dispatch(circulars.actions.setCirculars(rows(150, hindi)));
    await persistor.flush();
    // Android reads a stored row through a cursor window of about 2 MB, and a larger entry could
    // be written but not read back.
    expect(Buffer.byteLength((await AsyncStorage.getItem('root'))!)).toBeLessThan(1_500_000);

    const state = (await launch()).store.getState();
    expect(state.mail.starredMail).toHaveLength(2);
    // Each long list must keep a fair part, and the kept part must be its beginning. The two
    // starred mails above are few enough to stay whole.
    for (const list of [state.mail.inbox, state.mail.outbox, state.circulars.circulars]) {
      expect(list.length).toBeGreaterThan(10);
      expect(list).toEqual(rows(list.length, hindi));
    }
    // The student record is small and must not be given up for the lists.
    expect(state.dashboard.dashboardData?.studentid).toBe(7);
  });

  test('pictures of 100 KB that stand in their addresses cost no saved account its password', async () => {
    const {store, persistor} = await launch();
    // This picture sits in the path of an address and the next in a data URL, so both forms are
    // covered.
    const studentimage = `https://north/${'x'.repeat(100_000)}`;
    const schoollogoimageuniversalurl = `data:image/png;base64,${'A'.repeat(100_000)}`;
    const logo = {...school('north'), schoollogoimageuniversalurl};
    const userList = [7, 8, 9].map(id => ({
      ...profile('north', id),
      school_info: logo,
      studentimage,
    }));
    // The family list repeats the profiles. With six pictures there, six in the user list, the
    // student's own and the school's logo, 1.4 million characters are pictures alone.
    const entered = {...student(7), studentimage, family_array: userList};
    store.dispatch(enterAccount({school: logo, token: 'token', student: entered, userList}));
    await persistor.flush();

    const state = (await launch()).store.getState();
    // All three profiles have to come back, each with its password, whatever becomes of the
    // pictures.
    expect(state.dashboard.userList).toMatchObject(
      [7, 8, 9].map(studentid => ({studentid, user_password: 'profile-secret'})),
    );
    expect(state.dashboard.dashboardData?.studentid).toBe(7);
    expect(state.school.selectedSchool?.domain).toBe('north');
  });

  test('a picture in its address stays where there is room for it', () => {
    const selectedSchool = {schoollogoimageuniversalurl: `data:,${'A'.repeat(25_000)}`};
    // About 25,000 characters fit into a share of 60,000, so the value comes back with its
    // picture. Pictures are only given up when space is short.
    expect(withinShare({selectedSchool}, 60_000)).toEqual({selectedSchool});
  });

  test('what a student reads without a connection comes back', async () => {
    const {store, persistor} = await launch();
    const row = [{id: 1}];
    store.dispatch(enter('north', 7));
    for (const action of [
      mail.actions.setInbox(row),
      mail.actions.setOutbox(row),
      circulars.actions.setCirculars(row),
      events.actions.setEvents(row as never),
      events.actions.setNews(row as never),
      smshistory.actions.setDataSmsHistory(row as never),
      studentTimeTable.actions.setStudentTimeTable({period_array: row}),
      library.actions.setBooks(row as never),
      myleaves.actions.setleaveHistory(row),
    ]) {
      store.dispatch(action);
    }
    await persistor.flush();
    const before = store.getState();
    const after = (await launch()).store.getState();
    // Lists each stored field as a pair of slice and field name, taken from `stored` itself, so a
    // field added there is compared here without a change to this test.
    const kept = Object.entries(stored).flatMap(([name, {fields}]) =>
      fields.map(field => [name, field] as unknown as [keyof RootState, never]),
    );
    for (const [name, field] of kept) {
      // Name and field are part of the compared values so that a failure shows which field was
      // lost.
      expect([name, field, after[name][field]]).toEqual([name, field, before[name][field]]);
    }
  });

  test('credentials that no profile claims are deleted', async () => {
    const {store} = await launch();
    store.dispatch(enter('north', 7));
    const secret = () => SecureStore.getItemAsync('profile.north_207');
    // The secret is written after the dispatch has returned, so the test has to wait for it.
    await waitFor(async () => expect(await secret()).toContain('profile-secret'));
    // iOS keeps them when the app is deleted.
    await AsyncStorage.clear();
    // SecureStore still has its entries while the list of profiles that would claim them is gone.
    // This launch has to notice that and delete them.
    await launch();
    await waitFor(async () => expect(await secret()).toBeNull());
    expect(await SecureStore.getItemAsync('session')).toBeNull();
  });

  // The two stores can drift apart when the large entry no longer fits but the small credentials
  // do. A restart must then end signed out and not mix the two.
  test('a full phone signs nobody in again, nor one child with the token of another', async () => {
    const first = await launch();
    first.store.dispatch(enter('north', 7));
    await first.persistor.flush();
    const entry = (await AsyncStorage.getItem('root'))!;
    /** Small entries could be written meanwhile, this one could not. */
    const restart = async ({persistor}: typeof first, session: string | null) => {
      await persistor.flush();
      // The credentials must have reached their new state before the old entry is put back, or the
      // restart would meet a matching pair.
      await waitFor(async () => expect(await SecureStore.getItemAsync('session')).toEqual(session));
      // Putting the old entry back has the effect of a write that failed.
      await AsyncStorage.setItem('root', entry);
      const next = await launch();
      const {auth: restored, dashboard: home} = next.store.getState();
      expect(restored).toMatchObject({isLoggedIn: false, token: null});
      expect(home).toMatchObject({dashboardData: null, userList: []});
      return next;
    };
    first.store.dispatch(leaveAccount());
    // First case: the user has left, so the session is gone while the entry still says that
    // student 7 of `north` is signed in.
    const second = await restart(first, null);
    second.store.dispatch(enter('south', 7));
    // Second case: the session belongs to `south` but the entry to `north`. Having a token is not
    // enough; it must be the one of the stored account.
    await restart(second, expect.stringContaining('token of south'));
  });

  // Storage can fail in two ways here: a refusal rejects at once and can be tried again, while
  // silence never settles and can only be ended by a timer.
  describe('on a phone that refuses to read or write', () => {
    const refusal = async () => Promise.reject(new Error('busy'));
    const silence = async () => new Promise<never>(() => {});
    const entryRead = jest.mocked(AsyncStorage.getItem);
    // The working implementations are taken before a test replaces them, so that they can be put
    // back later.
    const readsEntry = entryRead.getMockImplementation()!;
    const secretRead = jest.spyOn(SecureStore, 'getItemAsync');
    const readsSecret = secretRead.getMockImplementation()!;
    const answerAgain = () => {
      entryRead.mockImplementation(readsEntry);
      secretRead.mockImplementation(readsSecret);
    };
    const removed = jest.spyOn(SecureStore, 'deleteItemAsync');
    const written = jest.spyOn(SecureStore, 'setItemAsync');

    // Runs the timers due in that span and lets promises settle in between, which the retries
    // need.
    const pass = async (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);
    // The launch is started but not awaited before time moves on: its timers are fake, so waiting
    // first would never end.
    const launchAfter = async (seconds: number) => {
      const launching = launch();
      await pass(seconds);
      return launching;
    };
    const isSignedIn = ({store}: Awaited<ReturnType<typeof launch>>) => {
      const {auth: session, dashboard: home} = store.getState();
      expect(session).toMatchObject({isLoggedIn: true, token: 'token of north'});
      // Index 1 is the profile of `south`, which is not the active one, so the credentials of the
      // whole list are checked and not just the session.
      expect(home.userList[1]).toMatchObject({user_password: 'profile-secret'});
    };

    beforeEach(async () => {
      // `setImmediate` stays real because `launch` waits for it.
      jest.useFakeTimers({doNotFake: ['setImmediate']});
      // Each test starts from a stored, signed-in account. The clearing at the end makes later
      // checks count only their own deletions.
      const {store} = await launch();
      store.dispatch(enter('north', 7));
      await pass(1);
      removed.mockClear();
    });
    // Runs after a failed test too, so a refusal cannot leak into the next one.
    afterEach(() => {
      answerAgain();
      jest.useRealTimers();
    });

    test('one failed read changes nothing', async () => {
      entryRead.mockImplementationOnce(refusal);
      secretRead.mockImplementationOnce(refusal);
      // One second is enough for the second attempt, so the user sees no sign-out.
      isSignedIn(await launchAfter(1));
    });

    test.each([
      ['entry can never be read', entryRead, refusal],
      ['entry never comes', entryRead, silence],
      ['credentials can never be read', secretRead, refusal],
      ['credentials never come', secretRead, silence],
    ])('a start in which the %s loses nothing', async (_, read, answer) => {
      const before = await AsyncStorage.getItem('root');
      read.mockImplementation(answer);
      // After eleven seconds the start has given up and goes on signed out.
      const {store, persistor} = await launchAfter(11);
      expect(store.getState().auth).toMatchObject({isLoggedIn: false, token: null});
      // A change is made on purpose: the store must not write its blank state over an entry it
      // could not read.
      store.dispatch(library.actions.setBooks([]));
      await pass(10);
      await persistor.flush();
      answerAgain();
      expect(await AsyncStorage.getItem('root')).toBe(before);
      expect(removed).not.toHaveBeenCalled();
      // With reads working again, the next launch finds the old session untouched.
      isSignedIn(await launch());
    });

    // While the app is in the background a refusal does not count as final: 100 seconds pass, far
    // more than the 11 after which a start in the foreground has given up.
    test('behind a locked screen it waits for as long as that takes', async () => {
      AppState.currentState = 'background';
      secretRead.mockImplementation(refusal);
      const launching = launch();
      await pass(100);
      answerAgain();
      AppState.currentState = 'active';
      await pass(1);
      isSignedIn(await launching);
    });

    test.each([
      ['entry can never be read', entryRead, refusal],
      ['credentials can never be read', secretRead, refusal],
      ['credentials never come', secretRead, silence],
    ])(
      'a family that signs in anew since its %s stays signed in, and its former credentials go',
      async (_, read, answer) => {
        const former = async () => readsSecret('profile.south_207');
        read.mockImplementation(answer);
        const {store} = await launchAfter(11);
        const own = {school: school('north'), token: 'new', student: student(8)};
        // The new list names only student 8 of `north`, so no profile claims the credentials of
        // `south` any more.
        store.dispatch(enterAccount({...own, userList: [profile('north', 8)]}));
        await pass(11);
        answerAgain();
        // They are still there in this run, which never managed to read what was stored, and go
        // only after the next launch has read everything.
        expect(await former()).toContain('profile-secret');
        expect((await launch()).store.getState().auth).toMatchObject({
          isLoggedIn: true,
          token: 'new',
        });
        await pass(1);
        expect(await former()).toBeNull();
      },
    );

    test('a credential that could not be written follows, unless the user has signed out', async () => {
      const {store} = await launch();
      const session = async () => SecureStore.getItemAsync('session');
      // Two refusals in a row are made up for within one second.
      written.mockImplementationOnce(refusal).mockImplementationOnce(refusal);
      store.dispatch(auth.actions.setPassword('changed'));
      await pass(1);
      expect(await session()).toContain('changed');
      written.mockImplementationOnce(refusal);
      store.dispatch(auth.actions.setPassword('once more'));
      // Only a tenth of a second passes, so the sign-out comes while the failed write may still be
      // waiting for its next attempt. That attempt must not bring the session back.
      await pass(0.1);
      store.dispatch(leaveAccount());
      await pass(2);
      expect(await session()).toBeNull();
    });

    const writes = written.getMockImplementation()!;
    const removes = removed.getMockImplementation()!;
    // Reads the storage past the store and past the read spy; null means that there is no session
    // or that it has no password.
    const password = async () => {
      const session = JSON.parse((await readsSecret('session')) ?? '{}') as {password?: string};
      return session.password ?? null;
    };

    test.each(['active', 'background'] as const)(
      'what could not be written for long follows once the app is %s',
      async state => {
        const watch = jest.spyOn(AppState, 'addEventListener');
        const {store} = await launch();
        // Tells the listeners of the state and leaves eleven seconds for what they set off.
        const turn = async () => {
          watch.mock.calls.forEach(([, tell]) => tell(state));
          await pass(11);
        };
        written.mockImplementation(refusal);
        store.dispatch(auth.actions.setPassword('changed'));
        await pass(11);
        // A turn during the refusal must not use up the last chance: the write has to follow at a
        // later one.
        await turn();
        written.mockImplementation(writes);
        expect(await password()).toBeNull();
        await turn();
        expect(await password()).toBe('changed');

        written.mockClear();
        await turn();
        // Once the password is stored, another turn has nothing left to write.
        expect(written).not.toHaveBeenCalled();
        // The same for a deletion: the old password stays while removals are refused and goes at
        // the first turn after that.
        removed.mockImplementation(refusal);
        store.dispatch(leaveAccount());
        await pass(11);
        expect(await password()).toBe('changed');
        removed.mockImplementation(removes);
        await turn();
        expect(await readsSecret('session')).toBeNull();
        watch.mockRestore();
      },
    );

    test.each([
      ['a newer one', auth.actions.setPassword('newest'), 'newest'],
      ['the sign-out', leaveAccount(), null],
    ])('one that is written late does not outlast %s', async (_, next, left) => {
      const {store} = await launchAfter(1);
      let land = () => {};
      // Holds back one write and carries it out only when `land` is called, so the test decides
      // when the late value arrives.
      written.mockImplementationOnce(
        (...entry) => new Promise(resolve => (land = () => resolve(writes(...entry)))),
      );
      store.dispatch(auth.actions.setPassword(`before ${left}`));
      await pass(11);
      store.dispatch(next);
      await pass(1);
      expect(await password()).toBe(left);
      // The old value now lands on top of the newer state. The store has to notice and put its
      // latest state back, be that `newest` or no session at all.
      land();
      await pass(1);
      expect(await password()).toBe(left);
    });

    test('a start that gets no answer to its deletions holds up no sign-in, nor ends it later', async () => {
      // With the entry gone, the credentials from the setup are claimed by nobody, so the launch
      // sets out to delete them.
      await AsyncStorage.clear();
      const landings: (() => void)[] = [];
      removed.mockImplementation(
        name => new Promise(resolve => landings.push(() => resolve(removes(name)))),
      );
      const {store} = await launch();
      await pass(1);
      // Only the deletions of the start are held back; later ones work.
      removed.mockImplementation(removes);
      store.dispatch(enter('north', 7));
      store.dispatch(auth.actions.setPassword('new'));
      await pass(11);
      expect(await password()).toBe('new');
      // The session and the three profiles.
      expect(landings).toHaveLength(4);
      // The late deletions hit the very keys that the new sign-in has written since, so the store
      // must write them again.
      landings.forEach(land => land());
      await pass(1);
      expect(await password()).toBe('new');
      expect(await readsSecret('profile.north_207')).toContain('profile-secret');
    });
  });

  test('a row that no screen can render is left out', async () => {
    const tile = {app_id: 'fee', application_name: 'Fees'};
    const [whole] = [profile('north', 7)];
    // One service is null, one profile is null and one has no school. Just those rows go, and the
    // whole ones beside them stay.
    const dashboard = {
      recentlyUsedServices: [null, tile],
      userList: [null, {...whole, school_info: null}, whole],
    };
    await AsyncStorage.setItem('root', JSON.stringify({dashboard: JSON.stringify(dashboard)}));
    const restored = (await launch()).store.getState().dashboard;
    expect(restored.recentlyUsedServices).toEqual([tile]);
    expect(restored.userList).toMatchObject([{studentid: 7}]);
  });

  const signedIn = JSON.stringify({isLoggedIn: true});
  // An entry that cannot be parsed starts the app signed out, although a session is stored. In the
  // second case the outer JSON is sound, so only the slices with unusable content fall back to
  // their first values and the sign-in survives.
  test.each([
    ['cut off', '{"auth":"{\\"isLogg', false],
    [
      'of another version',
      JSON.stringify({auth: signedIn, mail: 'null', circulars: '{"circulars":null,"sessions":{}}'}),
      true,
    ],
  ])('starts with a stored entry that is %s', async (_, entry, isLoggedIn) => {
    await SecureStore.setItemAsync('session', '{"token":"token"}');
    await AsyncStorage.setItem('root', entry);
    const state = (await launch()).store.getState();
    expect(state.auth.isLoggedIn).toBe(isLoggedIn);
    expect(state.mail).toEqual(initialState.mail);
    expect(state.circulars).toMatchObject({circulars: [], sessions: []});
  });

  test('what an earlier version has stored is read like an answer', async () => {
    // The stored alerts hold a null row and a null field, and `house` below is a number where a
    // string is expected.
    const alerts = {alert_array: [null, {type: 'live_class', student_live_classes: null}]};
    await AsyncStorage.setItem(
      'root',
      JSON.stringify({dashboard: JSON.stringify({alerts, dashboardData: {house: 5}})}),
    );
    const {dashboard: restored} = (await launch()).store.getState();
    // The strict comparison also fails on a key that is present but undefined, so the null field
    // has to be gone and not just emptied.
    expect(restored.alerts).toStrictEqual({alert_array: [{type: 'live_class'}]});
    expect(restored.dashboardData).toEqual({house: '5'});
  });
});
