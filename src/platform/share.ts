import {Platform} from 'react-native';
import Share from 'react-native-share';

import {withSystemDialog, hasSystemDialog} from './systemDialogs';

/** `type` is the file's: without it Android offers every app that takes any file. */
export type Shared = {title: string; subject: string; message: string; url: string; type?: string};

/** The phone's share sheet; closing it without a choice is no failure. */
export const openShareSheet = async ({url, message, ...texts}: Shared) => {
  const open = () =>
    Share.open({
      ...texts,
      // iOS would share an empty text as a second thing beside the file.
      message: message || undefined,
      url: url || undefined,
      failOnCancel: false,
    });
  if (Platform.OS !== 'ios') {
    // Some of Android's sheets never answer: the app would wait for ever.
    await open();
  } else if (!hasSystemDialog()) {
    // Whoever taps twice would find a second sheet beneath the first.
    await withSystemDialog(open);
  }
};
