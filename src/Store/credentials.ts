import {AppState} from 'react-native';

import {deleteSecret, readSecret, writeSecret} from '@/platform/secrets';

import {identityOf, type LinkedProfile} from './linkedProfile';
import type {RootState} from './reducer';
import {retry} from './retry';

/**
 * Tokens and passwords live in the phone's credential store, never in the persisted entry.
 * In memory they sit in their slices like any other field.
 */
type Secret = {
  token?: string | null;
  password?: string | null;
  /** of the session: whose it is, since a full phone may store this and not the entry beside it */
  owner?: string | null;
};
type Signed = Pick<RootState, 'auth' | 'dashboard'>;

const sessionEntry = 'session';
/** Entry names may hold letters, digits, dots, dashes and underscores only. */
const profileEntry = (profile: LinkedProfile) =>
  `profile.${identityOf(profile).replace(/[^A-Za-z0-9.-]/g, char => `_${char.charCodeAt(0).toString(16)}`)}`;

export const withoutCredentials = {
  auth: (auth: RootState['auth']) => ({...auth, token: null, password: null}),
  dashboard: (dashboard: RootState['dashboard']) => ({
    ...dashboard,
    userList: dashboard.userList.map(profile => {
      const {token: _token, user_password: _password, ...rest} = profile;
      return rest;
    }),
  }),
};

const entriesOf = ({auth, dashboard}: Signed): Map<string, string> => {
  const secrets: [string, Secret][] = [
    [sessionEntry, {token: auth.token, password: auth.password, owner: dashboard.dataOwner}],
    ...dashboard.userList.map((profile): [string, Secret] => [
      profileEntry(profile),
      {token: profile.token, password: profile.user_password},
    ]),
  ];
  return new Map(
    secrets
      .filter(([, {token, password}]) => token || password)
      .map(([name, secret]) => [name, JSON.stringify(secret)]),
  );
};

/** The stored secret; null when there is none or the phone can never read it again. Fails if a later try may succeed. */
const read = async (name: string) =>
  JSON.parse((await retry(() => readSecret(name))) ?? 'null') as Secret | null;

/**
 * Puts the stored credentials back into the restored slices. Gives nothing when the session has ended
 * since, or another one has begun, and a full phone could not store that. Fails when the session's can't
 * be read; a profile goes without until the next start.
 */
export const withCredentials = async <S extends Partial<Signed>>(
  state: S,
): Promise<S | undefined> => {
  const {auth, dashboard} = state;
  const profiles = (dashboard?.userList ?? []).map(async profile => {
    const secret = await read(profileEntry(profile)).catch(() => null);
    return {
      ...profile,
      token: secret?.token ?? undefined,
      user_password: secret?.password ?? undefined,
    };
  });
  const [session, userList] = await Promise.all([
    auth?.isLoggedIn ? read(sessionEntry) : null,
    Promise.all(profiles),
  ]);
  const isOwn = session && (!session.owner || session.owner === dashboard?.dataOwner);
  if (auth?.isLoggedIn && !isOwn) {
    return undefined;
  }
  return {
    ...state,
    ...(auth && {
      auth: {...auth, token: session?.token ?? null, password: session?.password ?? null},
    }),
    ...(dashboard && {dashboard: {...dashboard, userList}}),
  };
};

/** Names every entry that was written: the stores can't list them, and iOS keeps them when the app is deleted. */
const listEntry = 'entries';
const readList = async () =>
  JSON.parse((await retry(() => readSecret(listEntry))) ?? '[]') as string[];
const writeList = async (names: string[]) => {
  await retry(() => writeSecret(listEntry, JSON.stringify(names)));
  return names;
};

/** Deletes what neither the session nor a profile claims, whether or not the rest could be read. */
const deleteUnclaimed = async (
  {auth, dashboard}: Signed,
  remove: (name: string) => Promise<unknown>,
) => {
  const claimed = new Set(dashboard.userList.map(profileEntry));
  if (auth.isLoggedIn) {
    claimed.add(sessionEntry);
  }
  const written = await readList();
  const unclaimed = written.filter(name => !claimed.has(name));
  await Promise.all(unclaimed.map(remove));
  // A start that could not read the list added no names.
  return unclaimed.length || written.length < claimed.size ? writeList([...claimed]) : written;
};

/**
 * Follows the state: writes what changed, deletes what is gone, one step after another. What the phone
 * refuses is tried again when the app comes to the front or goes behind. While the stored entry `isUnread`
 * nobody knows what it claims: the next start deletes the rest.
 */
export const credentialKeeper = (restored: Signed, {isUnread}: {isUnread: boolean}) => {
  let wanted = entriesOf(restored);
  let seen = restored;
  let listed: string[] | undefined;
  let queue: Promise<unknown> = Promise.resolve();
  const refused = new Set<string>();
  const add = (step: () => Promise<unknown>) => {
    queue = queue.then(step).catch(() => undefined);
  };
  if (!isUnread) {
    add(async () => {
      listed = await deleteUnclaimed(restored, settleWithRetry);
    });
  }
  /** Names stay in the list until a start finds them unclaimed. */
  const list = async () => {
    const known = (listed ??= await readList());
    const added = [...wanted.keys()].filter(name => !known.includes(name));
    if (added.length) {
      listed = await writeList([...known, ...added]);
    }
  };
  /** Takes the newest value: a step may have waited, or is repeated. */
  const settle = async (name: string) => {
    const value = wanted.get(name);
    await (value === undefined ? deleteSecret(name) : writeSecret(name, value));
    // One that had been given up may end only now, over a newer one.
    if (wanted.get(name) !== value) {
      follow([name]);
    }
  };
  const settleWithRetry = (name: string) =>
    retry(() => settle(name)).catch((failure: unknown) => {
      refused.add(name);
      throw failure;
    });
  const follow = (names: string[]) => {
    const gone = names.filter(name => !wanted.has(name));
    const changed = names.filter(name => wanted.has(name));
    gone.forEach(name => add(() => settleWithRetry(name)));
    if (changed.length) {
      add(list);
    }
    changed.forEach(name => add(() => settleWithRetry(name)));
  };
  AppState.addEventListener('change', () => {
    const names = [...refused];
    refused.clear();
    follow(names);
  });
  return (state: Signed) => {
    const {userList, dataOwner} = seen.dashboard;
    if (
      state.auth === seen.auth &&
      state.dashboard.userList === userList &&
      state.dashboard.dataOwner === dataOwner
    ) {
      return queue;
    }
    seen = state;
    const before = wanted;
    wanted = entriesOf(state);
    const names = new Set([...before.keys(), ...wanted.keys()]);
    follow([...names].filter(name => before.get(name) !== wanted.get(name)));
    return queue;
  };
};
