import AsyncStorage from '@react-native-async-storage/async-storage';

import {isThere} from '@/platform/formFile';

import {retry} from './retry';

/** An entry for each test and each page with something unsent: what a student writes must not wait for the store's large one. */
const prefix = 'answers ';

/** What was kept since the app started is in memory as well: a full phone may fail to store it. */
const known = new Map<string, unknown>();

/** Keeps a draft: what the school lacks of a test, a homework, a mail or a request. Nothing once it has everything. */
export const keepDraft = async (entry: string, answers: unknown) => {
  try {
    if (answers !== undefined) {
      known.set(entry, answers);
      await AsyncStorage.setItem(prefix + entry, JSON.stringify(answers));
    } else if (known.delete(entry)) {
      await AsyncStorage.removeItem(prefix + entry);
    }
  } catch {
    // They are known until the app ends.
  }
};

/** A forwarded mail has files that the school keeps. */
const isLost = async (uri: string) =>
  !/^https?:/i.test(uri) && !(await isThere(uri).catch(() => false));

/** Leaves out picked files that the phone has deleted since: the rest could not be sent with them. */
const withoutLost = async (value: unknown, onLost: () => void): Promise<unknown> => {
  if (!value || typeof value !== 'object') {
    return value;
  }
  if ('uri' in value) {
    return (await isLost(String(value.uri))) ? onLost() : value;
  }
  const fields = await Promise.all(
    Object.entries(value).map(async ([name, field]) => [name, await withoutLost(field, onLost)]),
  );
  const left = fields.filter(([, field]) => field !== undefined);
  return Array.isArray(value) ? left.map(([, field]) => field) : Object.fromEntries(left);
};

/** The draft of this entry. If `onLost` is there to hear of files that are gone, these are left out. */
export const readDraft = async <Answers>(entry: string, onLost?: () => void) => {
  try {
    if (!known.has(entry)) {
      const stored = await retry(() => AsyncStorage.getItem(prefix + entry));
      if (!stored) {
        return undefined;
      }
      known.set(entry, JSON.parse(stored));
    }
    const kept = known.get(entry);
    return (onLost ? await withoutLost(kept, onLost) : kept) as Answers;
  } catch {
    return undefined; // one that can't be read holds up nobody
  }
};

/** The entries of a student's tests; without an `owner` all drafts on this phone, also those of pages. */
export const draftEntries = async (owner = '') => {
  const names = await AsyncStorage.getAllKeys().catch((): string[] => []);
  const stored = names
    .filter(name => name.startsWith(prefix))
    .map(name => name.slice(prefix.length));
  const entries = new Set([...known.keys(), ...stored]);
  return [...entries].filter(entry => entry.startsWith(owner && `${owner} `));
};

/** The names of the tests that have a draft; pages have none. */
export const testsWithDrafts = async () => {
  const kept = await Promise.all(
    (await draftEntries()).map(entry => readDraft<{name?: string}>(entry)),
  );
  return kept.flatMap(answers => answers?.name ?? []);
};

/** The user signs out: the next one finds nothing of them. */
export const forgetDrafts = async () => {
  known.clear();
  try {
    const entries = await AsyncStorage.getAllKeys();
    await AsyncStorage.multiRemove(entries.filter(name => name.startsWith(prefix)));
  } catch {
    // The next sign-out takes them along.
  }
};
