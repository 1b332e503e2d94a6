import {anything, list, text} from '@/contract/kinds';
import {readIfJson} from '@/contract/readJsonText';

import {withWholeName} from './requestAddress';
import {typeOfName} from './typeOfName';

/** A stored file as the app shows it, whichever way its record was written. */
export type StoredFile = {name: string; url: string; type: string};

const textIn = (record: Record<string, unknown>, ...fields: string[]) =>
  fields.map(field => text(record[field])).find(Boolean);

/** What an address calls its file: "%E0%A4%B8.pdf" is "स.pdf". */
const nameInAddress = (url: string) => {
  const name = url.split(/[?#]/)[0]!.split('/').at(-1)!;
  try {
    return decodeURIComponent(name);
  } catch {
    return name;
  }
};

/** A file can have two addresses; the one asked for is taken where it is there. */
export type FileAddress = 'servingUrl' | 'cloud_front_serving_url';

/**
 * The files that a record carries: a list, one file, or the JSON text of either; anything else is no
 * file. Meal menus have names of their own for the fields.
 */
export const readStoredFiles = (
  sent: unknown,
  address: FileAddress = 'servingUrl',
): StoredFile[] => {
  const value = readIfJson(sent);
  if (Array.isArray(value)) {
    return value.flatMap(entry => readStoredFiles(entry, address));
  }
  if (!value || typeof value !== 'object') {
    return [];
  }
  // Some servers number the files of a list that has lost one.
  const numbered = list(anything)(value);
  if (numbered?.length) {
    return readStoredFiles(numbered, address);
  }
  const record = value as Record<string, unknown>;
  const url = withWholeName(
    textIn(record, address, 'servingUrl', 'cloud_front_serving_url', 'menu_image') ?? '',
  );
  const name = textIn(record, 'filename', 'file_name') ?? nameInAddress(url);
  return name || url ? [{name, url, type: textIn(record, 'content_type') ?? typeOfName(name)}] : [];
};
