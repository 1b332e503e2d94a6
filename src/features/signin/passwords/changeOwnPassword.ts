import {changePassword} from '@/services/authService';
import {signInAgain} from '@/services/enterProfile';
import {RequestFailure} from '@/services/http/createClient';
import {isSameAccount, type LinkedProfile} from '@/Store/linkedProfile';
import {dashboard} from '@/Store/slices/dashboard';
import {store} from '@/Store/store';

import type {ChangedPassword} from './passwordSchemas';

const profiles = () => store.getState().dashboard.userList;

/** Whether the school may have taken a password over without a word: it refuses the old one then. */
let isUnsure = false;

const ask = async (old_password: string, password: string) => {
  try {
    const reply = await changePassword({old_password, password});
    if (!reply?.success) {
      throw new RequestFailure('POST', 'password', reply ? 400 : undefined, reply);
    }
  } catch (failure) {
    const {status = 500} = failure as RequestFailure;
    isUnsure ||= status >= 500;
    throw failure;
  }
};

/** A sign-in with the new password tells whether it counts. */
const isTaken = async (account: LinkedProfile | undefined, user_password: string) =>
  isUnsure && account
    ? Boolean(await signInAgain({...account, user_password}).catch(() => undefined))
    : false;

/**
 * Replaces the password of the signed-in account, at the school and in the profiles that are saved on
 * this phone: they sign in with it. Rejects when the old one stays.
 */
export const changeOwnPassword = async ({oldPassword, password: typed}: ChangedPassword) => {
  const account = profiles().find(({isActiveUser}) => isActiveUser);
  const password = typed.trim();
  try {
    await ask(oldPassword.trim(), password);
  } catch (failure) {
    if (!(await isTaken(account, password))) {
      throw failure;
    }
  }
  isUnsure = false;
  const userList = profiles().map(profile =>
    account && isSameAccount(profile, account) ? {...profile, user_password: password} : profile,
  );
  store.dispatch(dashboard.actions.setUserList(userList));
};
