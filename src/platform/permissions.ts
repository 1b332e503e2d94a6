import {PermissionsAndroid, Platform, type Permission} from 'react-native';

import {withSystemDialog} from './systemDialogs';

const {WRITE_EXTERNAL_STORAGE, READ_EXTERNAL_STORAGE, CAMERA, POST_NOTIFICATIONS} =
  PermissionsAndroid.PERMISSIONS;

let asked: Promise<unknown> = Promise.resolve();

/** Android refuses by itself what is asked while another question stands: they take turns. */
const ask = (permissions: Permission[]) => {
  const answer = asked.then(() =>
    withSystemDialog(() => PermissionsAndroid.requestMultiple(permissions)),
  );
  asked = answer.catch(() => undefined);
  return answer;
};

/** Newer Android versions have no storage permission: every app may write its own files. */
const hasStoragePermission = Platform.OS === 'android' && Number(Platform.Version) < 33;

/** Asks for storage and camera; nobody waits for the answer. iOS asks by itself at the first use. */
export const handlePermissions = async () => {
  if (Platform.OS !== 'android') {
    return;
  }
  try {
    await ask(
      hasStoragePermission ? [WRITE_EXTERNAL_STORAGE, READ_EXTERNAL_STORAGE, CAMERA] : [CAMERA],
    );
  } catch {
    // A refusal changes nothing here: the picker that needs the permission asks again.
  }
};

/** Android asks for notifications since version 13; before that they are allowed. */
export const askForNotifications = async () =>
  Number(Platform.Version) < 33 ||
  (await ask([POST_NOTIFICATIONS]))[POST_NOTIFICATIONS] === PermissionsAndroid.RESULTS.GRANTED;

/** Before something is saved or shared; `rationale` is Android's own dialog text. */
export const askForStorage = async (rationale: {
  title: string;
  message: string;
  buttonPositive: string;
}) => {
  if (!hasStoragePermission) {
    return true;
  }
  try {
    const answer = await PermissionsAndroid.request(WRITE_EXTERNAL_STORAGE, rationale);
    return answer === PermissionsAndroid.RESULTS.GRANTED;
  } catch {
    return false;
  }
};
