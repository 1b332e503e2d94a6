import {deleteSecret, readSecret, writeSecret} from '@/platform/secrets';

import {identityOf, type LinkedProfile} from './linkedProfile';
import type {RootState} from './reducer';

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

/** Nothing for one that is missing; one that can't be read is empty. */
const read = async (name: string): Promise<Secret | null> => {
  try {
    return JSON.parse((await readSecret(name)) ?? 'null') as Secret | null;
  } catch {
    return {};
  }
};

/**
 * Puts the stored credentials back into the restored slices. Gives nothing when the session has ended
 * since, or another one has begun, and a full phone could not store that.
 */
export const withCredentials = async <S extends Partial<Signed>>(
  state: S,
): Promise<S | undefined> => {
  const {auth, dashboard} = state;
  const profiles = (dashboard?.userList ?? []).map(async profile => {
    const secret = await read(profileEntry(profile));
    return {
      ...profile,
      token: secret?.token ?? undefined,
      user_password: secret?.password ?? undefined,
    };
  });
  const [session, userList] = await Promise.all([read(sessionEntry), Promise.all(profiles)]);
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
const writeList = (names: Iterable<string>) => writeSecret(listEntry, JSON.stringify([...names]));

/** Deletes what neither the session nor a profile claims, whether or not the rest could be read. */
const deleteUnclaimed = async ({auth, dashboard}: Signed) => {
  const claimed = new Set(dashboard.userList.map(profileEntry));
  if (auth.isLoggedIn) {
    claimed.add(sessionEntry);
  }
  const written = JSON.parse((await readSecret(listEntry)) ?? '[]') as string[];
  const unclaimed = written.filter(name => !claimed.has(name));
  if (unclaimed.length) {
    await Promise.all(unclaimed.map(deleteSecret));
    await writeList(claimed);
  }
};

/** Follows the state: writes what changed, deletes what is gone, one write after another. */
export const credentialKeeper = (restored: Signed) => {
  let stored = entriesOf(restored);
  const listed = new Set<string>();
  let queue = deleteUnclaimed(restored).catch(() => undefined);
  let seen = restored;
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
    const wanted = entriesOf(state);
    const isListed = [...wanted.keys()].every(name => listed.has(name));
    wanted.forEach((_, name) => listed.add(name));
    const names = [...listed];
    const steps = [
      ...(isListed ? [] : [() => writeList(names)]),
      ...[...stored.keys()].filter(name => !wanted.has(name)).map(name => () => deleteSecret(name)),
      ...[...wanted]
        .filter(([name, value]) => stored.get(name) !== value)
        .map(
          ([name, value]) =>
            () =>
              writeSecret(name, value),
        ),
    ];
    stored = wanted;
    for (const step of steps) {
      queue = queue.then(step).catch(() => undefined);
    }
    return queue;
  };
};
