import {fetchTeacherMeetingRemarks} from './meetingRemarksService';
import {maskedNumber} from './meetings';

jest.mock('@/services/http/apiClient', () => ({apiClient: {ask: async () => ({success: true})}}));

test.each([
  ['9837041200', '98XXXXXX00'],
  [9837041200, '98XXXXXX00'],
  ['12345', '12X45'],
  ['1234', '1234'],
  [undefined, ''],
])('the mobile number %p is shown as %p', (number, shown) => {
  expect(maskedNumber(number)).toBe(shown);
});

test('an answer without the requests is a failure', () =>
  expect(fetchTeacherMeetingRemarks(7)).rejects.toThrow('without what was asked for'));
