/*
 * Checks what DayWise keeps between requests, with the real store and a mocked service: what one
 * student's reply left in the store has to come back for that student alone.
 */
import {render, screen} from '@testing-library/react-native';
import {Provider} from 'react-redux';

import type {Id} from '@/contract/common';
import {store} from '@/Store/store';

import {getAttendanceStudent} from './attendanceService';
import {DayWise} from './DayWise';

jest.mock('./attendanceService', () => ({getAttendanceStudent: jest.fn()}));

it('shows a month that was seen before also without a connection, and never under another student', async () => {
  const ask = jest.mocked(getAttendanceStudent);
  const summary_data = {current_month_present_day: 17};
  const page = (studentid: Id) => (
    <Provider store={store}>
      <DayWise whose={{academicyearid: 1, studentid}} />
    </Provider>
  );
  // The first request, for student 7, gets a reply; those after it fail, so a later 17 can come
  // from the store only.
  ask.mockResolvedValueOnce({data: {summary_data}}).mockRejectedValue(new Error('no reply'));
  const {rerender} = render(page(7));
  await screen.findByLabelText('Present: 17 Days');
  rerender(page(8));
  await screen.findByText(/no internet connection/);
  expect(screen.queryByLabelText('Present: 17 Days')).toBeNull();
  rerender(page(7));
  // The failure and the kept figures show together here.
  await screen.findByText(/Cannot connect/);
  screen.getByLabelText('Present: 17 Days');
});
