import Share from 'react-native-share';

/** `type` is the file's: without it Android offers every app that takes any file. */
export type Shared = {title: string; subject: string; message: string; url: string; type?: string};

/** The phone's share sheet; closing it without a choice is no failure. */
export const openShareSheet = async ({url, message, ...texts}: Shared) => {
  // iOS would share an empty text as a second thing beside the file.
  await Share.open({
    ...texts,
    message: message || undefined,
    url: url || undefined,
    failOnCancel: false,
  });
};
