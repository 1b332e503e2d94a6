import {useForm, type Schema} from '@/components/forms/useForm';
import type {ScreenProps} from '@/navigation/params';
import {showAlert} from '@/platform/alert';

import {changeUserPasswordForgotServices} from './forgotPasswordService';
import {changeRules, PasswordPage, type PasswordInput} from './PasswordPage';
import type {CreatedPassword} from './passwordSchemas';
import {useStep} from './useStep';

/** The server alone decides. */
const noRules: Schema<CreatedPassword> = {password: [], passwordConfirmation: []};
const inputs: PasswordInput<CreatedPassword>[] = [
  {name: 'password', label: 'New password', placeholder: 'Enter new password here'},
  {name: 'passwordConfirmation', label: 'Confirm new password', placeholder: 'Confirm password'},
];

/** Last step: the new password, with which the user then signs in. */
export default function ChangePasswordForgot({
  navigation,
  route,
}: ScreenProps<'ChangePasswordForgot'>) {
  const form = useForm(noRules);
  const {isBusy, attempt} = useStep();

  const send = form.submit(async ({password, passwordConfirmation}) => {
    const agreed = 'Successfully update';
    const reply = await attempt(
      changeUserPasswordForgotServices({
        user_type: 'Employee',
        new_password: password.trim(),
        confirm_password: passwordConfirmation.trim(),
        userid: route.params.userData.userid,
      }),
      'password not match',
      agreed,
    );
    if (reply) {
      const signIn = () => navigation.navigate('LoginScreen', undefined, {pop: true});
      showAlert({message: agreed, buttons: [{text: 'OK', onPress: signIn}]});
    }
  });
  return (
    <PasswordPage
      navigation={navigation}
      heading="Change password"
      title="Set a new password."
      form={form}
      inputs={inputs}
      onSubmit={send}
      rules={changeRules}
      isBusy={isBusy}
    />
  );
}
