import {openNotified} from '@/navigation/container';

import {seenNotifications} from './notificationService';
import {openNotice} from './openNotice';

jest.mock('@/navigation/container', () => ({openNotified: jest.fn()}));
jest.mock('./notificationService');
beforeEach(() => jest.clearAllMocks());

const waits = () => true;

it.each([
  ['Student Fees', 'FeeMainScreen'],
  ['News', 'NewsList'],
  ['Rfid', 'Dashboard'],
  [undefined, 'Dashboard'],
])('a "%s" notification is reported as seen and opens %s', async (type, route) => {
  await openNotice({summaryid: 7, applicationname: type}, waits);
  expect(seenNotifications).toHaveBeenCalledWith('', expect.any(String), 7);
  expect(openNotified).toHaveBeenCalledWith(route);
});

it('opens nothing when the school refuses, or when the user has gone elsewhere', async () => {
  jest.mocked(seenNotifications).mockRejectedValueOnce(new Error('no reply'));
  await expect(openNotice({summaryid: 7}, waits)).rejects.toThrow('no reply');
  await openNotice({summaryid: 7}, () => false);
  expect(openNotified).not.toHaveBeenCalled();
});
