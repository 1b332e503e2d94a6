import {Platform} from 'react-native';
import Share from 'react-native-share';

import {noticeTouch} from './systemDialogs';
import {openShareSheet} from './share';

jest.unmock('./share');
jest.mock('react-native-share', () => ({open: jest.fn()}));

it('an iPhone opens one share sheet for two taps, and the next one after it has gone', async () => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', 'ios');
  const open = jest.mocked(Share.open).mockReturnValue(new Promise(() => undefined));
  const share = () => {
    noticeTouch();
    void openShareSheet({title: '', subject: '', message: '', url: 'file:///a.pdf'});
  };
  share();
  share();
  expect(open).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(2000);
  share();
  expect(open).toHaveBeenCalledTimes(2);
  jest.restoreAllMocks();
  jest.useRealTimers();
});
