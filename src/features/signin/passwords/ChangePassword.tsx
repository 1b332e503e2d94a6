import {useState} from 'react';

import {useForm} from '@/components/forms/useForm';
import {noConnection} from '@/components/states/failureText';
import type {ScreenProps} from '@/navigation/params';
import {changePassword} from '@/services/authService';
import {isCurrentSession, sessionContext} from '@/services/http/apiClient';
import {auth} from '@/Store/slices/auth';
import {store} from '@/Store/store';

import {isUnanswered} from '../login/failures';

import {changeRules, PasswordPage, type PasswordInput} from './PasswordPage';
import {changePasswordSchema, type ChangedPassword} from './passwordSchemas';

const inputs: PasswordInput<ChangedPassword>[] = [
  {name: 'oldPassword', label: 'Current password', placeholder: 'Enter old password here'},
  {name: 'password', label: 'New password', placeholder: 'Enter new password here'},
  {name: 'passwordConfirmation', label: 'Confirm new password', placeholder: 'Confirm password'},
];

const wrongPassword = {messages: {oldPassword: 'Wrong Password'}};

/** Whoever knows the new password signs in again; a newer session is none of this one's business. */
const endSoon = (session: ReturnType<typeof sessionContext>) =>
  setTimeout(() => {
    if (isCurrentSession(session)) {
      store.dispatch(auth.actions.logoutSuccess());
    }
  }, 5000);

/** The signed-in user replaces the password. */
export default function ChangePassword({navigation}: ScreenProps<'ChangePassword'>) {
  const form = useForm(changePasswordSchema);
  const [state, setState] = useState<'typing' | 'busy' | 'done'>('typing');

  const send = form.submit(async ({oldPassword, password}) => {
    const session = sessionContext();
    setState('busy');
    try {
      const reply = await changePassword({
        old_password: oldPassword.trim(),
        password: password.trim(),
      });
      if (reply?.success) {
        setState('done');
        endSoon(session);
        return;
      }
      form.refuse(wrongPassword);
    } catch (failure) {
      form.refuse(isUnanswered(failure) ? {toast: noConnection} : wrongPassword);
    }
    setState('typing');
  });
  return (
    <PasswordPage
      navigation={navigation}
      heading="Change Password"
      title="Set a new password."
      form={form}
      inputs={inputs}
      onSubmit={send}
      rules={changeRules}
      isBusy={state === 'busy'}
      isDone={state === 'done'}
    />
  );
}
