import AsyncStorage from '@react-native-async-storage/async-storage';
import {createTransform, type PersistConfig} from 'redux-persist';
import getStoredState from 'redux-persist/es/getStoredState';
import autoMergeLevel2 from 'redux-persist/es/stateReconciler/autoMergeLevel2';

import {leaveAccount} from './account';
import {withCredentials, withoutCredentials} from './credentials';
import {initialState, reducer, type RootState} from './reducer';
import {retry} from './retry';
import {stored, type StoredName} from './stored';
import {withinShare} from './storedSize';

const names = Object.keys(stored) as StoredName[];

/** The fields that a restart keeps, without credentials and within the slice's share. */
const transform = createTransform(
  (slice: object, key) => {
    const name = key as StoredName;
    const {share, fields} = stored[name];
    const kept = Object.fromEntries(
      Object.entries(slice).filter(([field]) => (fields as readonly string[]).includes(field)),
    );
    const closed =
      name === 'auth' || name === 'dashboard' ? withoutCredentials[name](kept as never) : kept;
    return withinShare(closed, share);
  },
  null,
  {whitelist: names},
);

let tellStored: (isLoggedIn: boolean) => void;

/** Whether somebody was signed in, known while the credentials are still being read. */
export const wasLoggedIn = new Promise<boolean>(resolve => (tellStored = resolve));

/** Fails when the phone refuses to read the entry. A damaged entry counts as none: it would stay damaged. */
const readState = async (config: PersistConfig<RootState>) => {
  const entry = await retry(() => AsyncStorage.getItem(config.key));
  const known = {...config, storage: {...AsyncStorage, getItem: async () => entry}};
  const kept = (await getStoredState(known).catch(() => undefined)) as
    Partial<RootState> | undefined;
  tellStored(Boolean(kept?.auth?.isLoggedIn));
  if (!kept) {
    return undefined;
  }
  // Whoever opens the app for the first time does without the descriptions of all lists. Where a browser
  // can't load them, the session matters more: only another version would have stored something else.
  const state = await import('./readStored').then(
    ({readStored}) => readStored(kept),
    () => kept,
  );
  return (await withCredentials(state)) ?? reducer({...initialState, ...state}, leaveAccount());
};

/**
 * How the state is stored. An entry that could not be read (`isUnread`) is not overwritten until somebody
 * signs in: the next start may be able to read it.
 */
export const persistence = () => {
  const entry = {isUnread: false};
  const config = {
    key: 'root',
    keyPrefix: '',
    storage: {
      ...AsyncStorage,
      setItem: async (name: string, value: string) =>
        entry.isUnread ? undefined : AsyncStorage.setItem(name, value),
    },
    whitelist: names,
    transforms: [transform],
    // A page changes several slices, and each writing takes the whole entry.
    throttle: 500,
    stateReconciler: autoMergeLevel2,
    // No time limit: it would sign out whoever has a slow phone, or one that reads nothing while locked.
    timeout: 0,
    getStoredState: async (own: PersistConfig<RootState>) => {
      try {
        return await readState(own);
      } catch (failure) {
        entry.isUnread = true;
        throw failure;
      }
    },
  } as PersistConfig<RootState>;
  return {config, entry};
};
