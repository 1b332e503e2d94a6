import AsyncStorage from '@react-native-async-storage/async-storage';

import {studentLocationEntry, type StudentLocationEntry} from '@/contract/pupils';

const entry = 'selectedStudentLocation';

/** The pupil whose home the map shows next. Fails when the phone can't keep it. */
export const keepSelectedHome = async (student: StudentLocationEntry) =>
  AsyncStorage.setItem(entry, JSON.stringify(student));

export const selectedHome = async () => {
  try {
    return studentLocationEntry(JSON.parse((await AsyncStorage.getItem(entry)) ?? 'null'));
  } catch {
    return undefined;
  }
};

/** It tells where a child lives: the next user of the phone must not find it. */
export const forgetSelectedHome = async () => {
  try {
    await AsyncStorage.removeItem(entry);
  } catch {
    // The next pupil takes its place.
  }
};
