import Share from 'react-native-share';

export type Shared = {title: string; subject: string; message: string; url: string};

/** The phone's share sheet; closing it without a choice is no failure. */
export const openShareSheet = async ({url, ...texts}: Shared) => {
  await Share.open({...texts, url: url || undefined, failOnCancel: false});
};
