import type {DashboardData, DashboardDataReply} from '@/contract/home';
import {fetchDashboardData} from '@/services/studentRecord';
import {enterAccount} from '@/Store/account';
import {store} from '@/Store/store';

import {loadStudent} from './dashboardLoads';

jest.mock('@/services/studentRecord');
jest.mock('./dashboardService', () => ({fetchDashboardCount: async () => undefined}));

const lists = {
  Academics: [{app_id: 'homework', application_name: 'Homework', hidden: false}],
  Communication: [],
  Digital_Learning: [],
  Parent_Desk: [],
  other: [],
  other_app_integration: [],
};
const student = (studentid: number, more?: Partial<DashboardData>): DashboardData => ({
  studentid,
  studentprofileid: studentid,
  application_array: lists,
  ...more,
});
const enter = (id: number) =>
  store.dispatch(enterAccount({school: null, token: `token ${id}`, student: student(id)}));
const shown = () => store.getState().dashboard;

/** Starts a load and hands back the step that answers it. */
const ask = () => {
  let answer: (reply: DashboardDataReply) => void = () => undefined;
  const reply = new Promise<DashboardDataReply>(resolve => (answer = resolve));
  jest.mocked(fetchDashboardData).mockReturnValueOnce(reply);
  const outcome = loadStudent();
  return (data?: DashboardData) => {
    answer({data});
    return outcome;
  };
};

it('keeps a record only for the session that asked for it', async () => {
  enter(1);
  const answerFirst = ask();
  enter(2);
  expect(await answerFirst(student(1))).toEqual({isKept: false});
  expect(shown().dashboardData?.studentid).toBe(2);
});

it('never puts an older reply over a newer one', async () => {
  enter(1);
  const answerFirst = ask();
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 5000);
  const answerSecond = ask();
  now.mockRestore();
  await answerSecond(student(1, {house: 'new'}));
  await answerFirst(student(1, {house: 'old'}));
  expect(shown().dashboardData?.house).toBe('new');
});

it('keeps the stored features when a record comes without its own', async () => {
  enter(1);
  const incomplete = {...lists, other: undefined, Academics: []};
  const {failure} = await ask()(student(1, {application_array: incomplete}));
  expect(failure).toBeInstanceOf(Error);
  expect(shown().AllModules.map(({app_id}) => app_id)).toEqual(['homework']);
});
