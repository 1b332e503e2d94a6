import {render, screen, userEvent, waitFor} from '@testing-library/react-native';
import {Provider} from 'react-redux';

import type {LookupReply} from '@/contract/school';
import type {ScreenProps} from '@/navigation/params';
import {showDialog} from '@/platform/alert';
import {buildSettings} from '@/settings';
import {store} from '@/Store/store';

import UserManagement from '../profiles/UserManagement';
import SchoolCode from './SchoolCode';
import {fetchSchoolsByGroupid} from './schoolService';

jest.mock('@/platform/alert');
jest.mock('./schoolService');

it("a school's own build offers another try until it has found its school", async () => {
  buildSettings.isPersonalApp = true;
  const schools = (...ids: number[]): LookupReply => ({
    data: {domains: ids.map(id => ({id, domain: `http://school/${id}`}))},
  });
  jest
    .mocked(fetchSchoolsByGroupid)
    .mockRejectedValueOnce(new Error('no connection'))
    .mockResolvedValueOnce(schools())
    .mockResolvedValueOnce(schools(1));
  const navigate = jest.fn();
  const page = {navigation: {navigate, isFocused: () => true}} as unknown;
  render(
    <Provider store={store}>
      <SchoolCode {...(page as ScreenProps<'SchoolCode'>)} />
    </Provider>,
  );
  const alert = jest.mocked(showDialog);
  for (const count of [1, 2]) {
    await waitFor(() => expect(alert).toHaveBeenCalledTimes(count));
    expect(navigate).not.toHaveBeenCalled();
    alert.mock.lastCall![0].buttons![0]!.onPress!();
  }
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('LoginScreen'));
});

it('says so when a further profile finds no answer about its school', async () => {
  buildSettings.isPersonalApp = true;
  jest.mocked(fetchSchoolsByGroupid).mockResolvedValueOnce({});
  const page = {navigation: {isFocused: () => true}} as unknown;
  render(
    <Provider store={store}>
      <UserManagement {...(page as ScreenProps<'UserManagement'>)} />
    </Provider>,
  );
  await userEvent.press(screen.getByRole('button', {name: 'Add profile'}));
  const message = 'Something went wrong. Please try again after some time.12';
  await waitFor(() =>
    expect(showDialog).toHaveBeenLastCalledWith(expect.objectContaining({message})),
  );
});
