import AsyncStorage from '@react-native-async-storage/async-storage';

import {isThere} from '@/platform/formFile';

/** An entry for each test: what a student writes must not wait for the store's large one. */
const prefix = 'answers ';

/** Those of this run of the app, which a full phone can't lose. */
const known = new Map<string, unknown>();

/** Keeps what the school lacks of a student's `test`; nothing once it has everything. */
export const keepAnswers = async (test: string, answers: unknown) => {
  try {
    if (answers !== undefined) {
      known.set(test, answers);
      await AsyncStorage.setItem(prefix + test, JSON.stringify(answers));
    } else if (known.delete(test)) {
      await AsyncStorage.removeItem(prefix + test);
    }
  } catch {
    // They are known until the app ends.
  }
};

/** Leaves out picked files that the phone has deleted since: the rest could not be sent with them. */
const withoutLost = async (value: unknown, onLost: () => void): Promise<unknown> => {
  if (!value || typeof value !== 'object') {
    return value;
  }
  if ('uri' in value) {
    return (await isThere(String(value.uri)).catch(() => false)) ? value : onLost();
  }
  const fields = await Promise.all(
    Object.entries(value).map(async ([name, field]) => [name, await withoutLost(field, onLost)]),
  );
  const left = fields.filter(([, field]) => field !== undefined);
  return Array.isArray(value) ? left.map(([, field]) => field) : Object.fromEntries(left);
};

/** What was kept of a test. If `onLost` is there to hear of files that are gone, these are left out. */
export const keptAnswers = async <Answers>(test: string, onLost?: () => void) => {
  try {
    if (!known.has(test)) {
      const stored = await AsyncStorage.getItem(prefix + test);
      if (!stored) {
        return undefined;
      }
      known.set(test, JSON.parse(stored));
    }
    const kept = known.get(test);
    return (onLost ? await withoutLost(kept, onLost) : kept) as Answers;
  } catch {
    return undefined; // an entry that can't be read holds up no test
  }
};

/** All tests of which something is kept: those of one student, or of everybody on this phone. */
export const keptTests = async (owner = '') => {
  const entries = await AsyncStorage.getAllKeys().catch((): string[] => []);
  const stored = entries
    .filter(name => name.startsWith(prefix))
    .map(name => name.slice(prefix.length));
  const tests = new Set([...known.keys(), ...stored]);
  return [...tests].filter(test => test.startsWith(owner && `${owner} `));
};

/** What the tests are called of which something is kept. */
export const namesOfKept = async () => {
  const kept = await Promise.all(
    (await keptTests()).map(test => keptAnswers<{name?: string}>(test)),
  );
  return kept.flatMap(test => test?.name ?? []);
};

/** The user signs out: the next one finds nothing of them. */
export const forgetAnswers = async () => {
  known.clear();
  try {
    const entries = await AsyncStorage.getAllKeys();
    await AsyncStorage.multiRemove(entries.filter(name => name.startsWith(prefix)));
  } catch {
    // The next sign-out takes them along.
  }
};
