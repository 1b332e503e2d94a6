import AsyncStorage from '@react-native-async-storage/async-storage';

import {forgetAnswers, keepAnswers, keptAnswers} from './unsentAnswers';

it('answers outlive the app until they are sent or the user signs out, without files that are gone', async () => {
  const photo = {name: 'image_1', uri: 'data:image/png;base64,AAAA'};
  const answer = {answer: 'Three steps', slots: {image_1: photo}};
  await AsyncStorage.setItem(
    'answers a 1',
    JSON.stringify({4: {...answer, slots: {image_1: photo, image_2: {uri: 'blob:gone'}}}}),
  );
  await AsyncStorage.setItem('mail', 'x');
  const onLost = jest.fn();
  expect(await keptAnswers('a 1', onLost)).toEqual({4: answer});
  expect(onLost).toHaveBeenCalledTimes(1);

  await keepAnswers('a 2', {4: answer});
  await keepAnswers('a 1', undefined);
  expect(await AsyncStorage.getAllKeys()).toEqual(['mail', 'answers a 2']);
  await forgetAnswers();
  expect(await keptAnswers('a 2', onLost)).toBeUndefined();
  expect(await AsyncStorage.getAllKeys()).toEqual(['mail']);
});
