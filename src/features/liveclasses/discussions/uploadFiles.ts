import AsyncStorage from '@react-native-async-storage/async-storage';

import type {LocalAttachment} from '@/components/files/pickAttachments';

const entry = 'uploadFiles';

/** Hands picked files to the screen that sends them. Fails when the phone can't store them. */
export const handOver = (files: readonly LocalAttachment[]) =>
  AsyncStorage.setItem(entry, JSON.stringify(files));

/** The files that the last screen has handed over. */
export const handedOver = async () =>
  JSON.parse((await AsyncStorage.getItem(entry)) ?? '[]') as LocalAttachment[];
