import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Provider} from 'react-redux';

import type {AppNavigation} from '@/navigation/params';
import {store} from '@/Store/store';

import Rfid from './Rfid';
import {StudentRfidAttendanceList} from './rfidService';

jest.mock('./rfidService', () => ({StudentRfidAttendanceList: jest.fn(async () => ({}))}));

const press = (name: string) => act(async () => void fireEvent.press(screen.getByText(name)));

it('asks again for the period that is already shown, and folds the days of an own one', async () => {
  render(
    <Provider store={store}>
      <Rfid
        navigation={{goBack: jest.fn()} as unknown as AppNavigation}
        route={{name: 'Rfid', key: '', params: undefined}}
      />
    </Provider>,
  );
  await act(async () => void fireEvent.press(screen.getByLabelText('Filter')));
  await press('Custom');
  screen.getByText('From Date');
  await press('Custom');
  expect(screen.queryByText('From Date')).toBeNull();
  await press('Reset');
  expect(StudentRfidAttendanceList).toHaveBeenCalledTimes(2);
});
