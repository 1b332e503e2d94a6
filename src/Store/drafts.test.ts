import AsyncStorage from '@react-native-async-storage/async-storage';
import {waitFor} from '@testing-library/react-native';

import type {DashboardData} from '@/contract/home';

import {leaveAccount, storeStudent} from './account';
import {keepDraft, readDraft} from './drafts';
import {openStore} from './openStore';
import {auth} from './slices/auth';

it('answers outlive the app until they are sent or the user signs out, without files that are gone', async () => {
  const photo = {name: 'image_1', uri: 'data:image/png;base64,AAAA'};
  const forwarded = {name: 'plan.pdf', uri: 'https://school.example/plan.pdf'};
  const answer = {answer: 'Three steps', slots: {image_1: photo, forwarded}};
  await AsyncStorage.setItem(
    'answers a 1',
    JSON.stringify({4: {...answer, slots: {...answer.slots, image_2: {uri: 'blob:gone'}}}}),
  );
  await AsyncStorage.setItem('mail', 'x');
  const onLost = jest.fn();
  expect(await readDraft('a 1', onLost)).toEqual({4: answer});
  expect(onLost).toHaveBeenCalledTimes(1);

  await keepDraft('a 2', {4: answer});
  await keepDraft('a 1', undefined);
  expect(await AsyncStorage.getAllKeys()).toEqual(['mail', 'answers a 2']);
  const {store} = openStore();
  const isRestored = () => expect(store.getState()._persist.rehydrated).toBe(true);
  await waitFor(isRestored);
  store.dispatch(storeStudent({studentid: 7} as DashboardData));
  store.dispatch(auth.actions.logoutSuccess());
  expect(await readDraft('a 2', onLost)).toEqual({4: answer});
  store.dispatch(leaveAccount());
  await waitFor(async () => expect(await AsyncStorage.getAllKeys()).not.toContain('answers a 2'));
  expect(await readDraft('a 2', onLost)).toBeUndefined();
});
