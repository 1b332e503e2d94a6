import {useForm} from '@/components/forms/useForm';
import {useSending} from '@/components/forms/useSending';
import type {ScreenProps} from '@/navigation/params';
import {endSession, sessionContext} from '@/services/http/apiClient';

import {changeOwnPassword} from './changeOwnPassword';
import {changeRules, PasswordPage, type PasswordInput} from './PasswordPage';
import {changePasswordSchema, type ChangedPassword} from './passwordSchemas';

const inputs: PasswordInput<ChangedPassword>[] = [
  {name: 'oldPassword', label: 'Current password', placeholder: 'Enter old password here'},
  {name: 'password', label: 'New password', placeholder: 'Enter new password here'},
  {name: 'passwordConfirmation', label: 'Confirm new password', placeholder: 'Confirm password'},
];

/** How long the user reads that the password was changed, in ms. */
const sessionRest = 5000;

/** Whoever knows the new password signs in again; a newer session is none of this one's business. */
const endSoon = (session: ReturnType<typeof sessionContext>) =>
  setTimeout(() => endSession(session), sessionRest);

/** The signed-in user replaces the password. */
export default function ChangePassword({navigation}: ScreenProps<'ChangePassword'>) {
  const form = useForm(changePasswordSchema);
  const sending = useSending(
    async (typed: ChangedPassword) => {
      const session = sessionContext();
      await changeOwnPassword(typed);
      endSoon(session);
    },
    {
      confirmation: 2 * sessionRest,
      refusal: 'Wrong Password',
      onRefused: (reason, kind) =>
        form.refuse(kind === 'refused' ? {messages: {oldPassword: reason}} : {toast: reason}),
    },
  );
  return (
    <PasswordPage
      navigation={navigation}
      heading="Change Password"
      title="Set a new password."
      form={form}
      inputs={inputs}
      sending={sending}
      rules={changeRules}
    />
  );
}
