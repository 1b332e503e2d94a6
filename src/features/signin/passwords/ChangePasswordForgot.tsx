import {useState} from 'react';

import {leavesDoubt} from '@/components/forms/settling';
import {useForm} from '@/components/forms/useForm';
import type {ScreenProps} from '@/navigation/params';
import {showDialog} from '@/platform/alert';
import {isOnline} from '@/platform/network';

import {changeUserPasswordForgotServices} from './forgotPasswordService';
import {changeRules, PasswordPage, type PasswordInput} from './PasswordPage';
import {forgottenPasswordSchema, type CreatedPassword} from './passwordSchemas';
import {useStep} from './useStep';

const inputs: PasswordInput<CreatedPassword>[] = [
  {name: 'password', label: 'New password', placeholder: 'Enter new password here'},
  {name: 'passwordConfirmation', label: 'Confirm new password', placeholder: 'Confirm password'},
];

const refusal = 'password not match';
/** The school may have taken it over without an answer: then it refuses the second try. */
const trySignIn = 'Your new password may count already: try to sign in with it.';

/** Last step: the new password, with which the user then signs in. */
export default function ChangePasswordForgot({
  navigation,
  route,
}: ScreenProps<'ChangePasswordForgot'>) {
  const form = useForm(forgottenPasswordSchema);
  const [unanswered, setUnanswered] = useState<string>();
  const mayCount = form.values.password === unanswered;
  const agreed = 'Successfully update';
  const signIn = () => navigation.navigate('LoginScreen', undefined, {pop: true});
  const sending = useStep(
    async ({password, passwordConfirmation}: CreatedPassword) => {
      const wasOnline = isOnline();
      try {
        return await changeUserPasswordForgotServices({
          user_type: 'Employee',
          new_password: password.trim(),
          confirm_password: passwordConfirmation.trim(),
          userid: route.params.userData.userid,
        });
      } catch (failure) {
        if (leavesDoubt(failure) && (await wasOnline)) {
          setUnanswered(password);
        }
        throw failure;
      }
    },
    {
      refusal: mayCount ? `${refusal}. ${trySignIn}` : refusal,
      agreed,
      onSent: () => showDialog({message: agreed, buttons: [{text: 'OK', onPress: signIn}]}),
    },
  );
  return (
    <PasswordPage
      navigation={navigation}
      heading="Change password"
      title="Set a new password."
      form={form}
      inputs={inputs}
      sending={sending}
      rules={changeRules}
    />
  );
}
