import {File, Paths} from 'expo-file-system';
import {PermissionsAndroid, Platform} from 'react-native';
import BlobUtil from 'react-native-blob-util';
import Share from 'react-native-share';

import {requestAddress} from '@/lib/requestAddress';

import {debugLog} from './debugLog';
import {downloadedFiles, openedFiles} from './openedFiles';
import {hasPopup} from './openPopups';
import {withSystemDialog} from './systemDialogs';

export type Late = {isInDownloads: boolean};

const isStored = (address: string) => /^https?:/i.test(address);

const logProgress = (received: number, total: number) =>
  debugLog('download', `${Math.round((received / total) * 100)} %`);

/** In a folder of their own, files that a server named never meet the app's own. */
export const fetchFile = async (name: string, url: string) => {
  const folder = openedFiles();
  folder.create({idempotent: true, intermediates: true});
  const target = new File(folder, name);
  try {
    // Answers other than 200 to 299 are failures here.
    await File.downloadFileAsync(requestAddress(url), target, {
      idempotent: true,
      onProgress: ({bytesWritten, totalBytes}) => logProgress(bytesWritten, totalBytes),
    });
    return target.uri;
  } catch (error) {
    if (target.exists) {
      target.delete();
    }
    throw error;
  }
};

/** Android 10 and later open the downloads folder to every app; before, the user has to. */
const downloadsFolder = async (name: string) => {
  if (Number(Platform.Version) >= 29) {
    return {storeInDownloads: true};
  }
  if (!(await PermissionsAndroid.check(PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE))) {
    return null;
  }
  return {path: `${BlobUtil.fs.dirs.LegacyDownloadDir}/${name}`};
};

/** An earlier file stays until the new one is whole. Android tells that it is there, as of any download. */
const replace = async (path: string, name: string, mime: string, fetched: string) => {
  const partial = `${path}.part`;
  try {
    await BlobUtil.fs.cp(fetched, partial);
  } catch (error) {
    await BlobUtil.fs.unlink(partial).catch(() => undefined);
    throw error;
  }
  // It deletes the earlier file first. Should the renaming fail after that, the new one stays under its other name.
  await BlobUtil.fs.mv(partial, path);
  await BlobUtil.android
    .addCompleteDownload({title: name, description: name, mime, path, showNotification: true})
    .catch(() => undefined);
};

/** Moved there when it is whole, so that a line that breaks leaves an earlier copy alone. */
const keepOnIPhone = async (name: string, fetched: string) => {
  const folder = downloadedFiles();
  folder.create({idempotent: true, intermediates: true});
  const kept = new File(folder, name);
  await new File(fetched).move(kept, {overwrite: true});
  return kept.uri;
};

/** A plain GET without the session token; resolves with the file's address on the phone. */
export const saveToDownloads = async (name: string, url: string) => {
  if (!isStored(url)) {
    return url; // it lies on the phone already
  }
  if (Platform.OS === 'ios') {
    return keepOnIPhone(name, await fetchFile(name, url));
  }
  const fetchAndKeep = async () => {
    const fetched = await fetchFile(name, url);
    await keepFetched(name, fetched);
    return fetched;
  };
  const place = await downloadsFolder(name);
  // The download manager would write beside an earlier file, and that one would be opened.
  if (!place || (place.path && (await BlobUtil.fs.exists(place.path)))) {
    return fetchAndKeep();
  }
  try {
    const saved = await BlobUtil.config({
      addAndroidDownloads: {useDownloadManager: true, notification: true, title: name, ...place},
    })
      .fetch('GET', requestAddress(url))
      .progress(logProgress);
    return String(saved.data);
  } catch (error) {
    // The user may have switched the phone's own manager off.
    if (!/^No download manager/.test((error as Error).message)) {
      throw error;
    }
    return fetchAndKeep();
  }
};

/** By the ending alone: the phone's own lookup gives up at names with a space. */
const typeOf = (name: string) => new File(Paths.cache, `file.${name.split('.').pop()}`).type;

/** Whether the phone's own viewer shows a file. It knows documents and pictures, and can't open over a pop-up. */
const isPreviewed = async (file: string) => {
  if (hasPopup()) {
    return false;
  }
  try {
    await BlobUtil.ios.presentPreview(decodeURIComponent(file.replace(/^file:\/\//, '')));
    return true;
  } catch {
    return false;
  }
};

/** What the app fetched itself goes to the downloads, unless an old Android keeps them closed. */
const keepFetched = async (name: string, local: string) => {
  if (Platform.OS === 'ios') {
    await keepOnIPhone(name, local);
    return true;
  }
  const path = decodeURIComponent(local.replace(/^file:\/\//, ''));
  const place = await downloadsFolder(name);
  const mimeType = typeOf(name) || 'application/octet-stream';
  if (place?.path) {
    await replace(place.path, name, mimeType, path);
  } else if (place) {
    await BlobUtil.MediaCollection.copyToMediaStore(
      {name, parentFolder: '', mimeType},
      'Download',
      path,
    );
  }
  return place !== null;
};

/**
 * Shows a file or offers the apps that can open it; a stored one is fetched first. One that came too
 * late, when nobody waits for it any more, stays closed.
 */
export const openFile = async (
  address: string,
  name: string,
  isAwaited = () => true,
): Promise<Late | undefined> => {
  const local = isStored(address) ? await fetchFile(name, address) : address;
  if (!isAwaited()) {
    const isFetched = local.startsWith(openedFiles().uri);
    return {isInDownloads: !isFetched || (await keepFetched(name, local))};
  }
  if (Platform.OS === 'ios') {
    if (!(await isPreviewed(local))) {
      await withSystemDialog(() => Share.open({url: local, failOnCancel: false}));
    }
    return undefined;
  }
  // Other apps may not read this app's folders; a content address lends them the one file.
  const lent = local.startsWith('file:') ? new File(local).contentUri : local;
  const type = typeOf(name) || (lent.startsWith('content:') && new File(lent).type);
  await BlobUtil.android.actionViewIntent(lent, type || '*/*');
  return undefined;
};
