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
  const agreed = 'Successfully update';
  const signIn = () => navigation.navigate('LoginScreen', undefined, {pop: true});
  const sending = useStep(
    ({password, passwordConfirmation}: CreatedPassword) =>
      changeUserPasswordForgotServices({
        user_type: 'Employee',
        new_password: password.trim(),
        confirm_password: passwordConfirmation.trim(),
        userid: route.params.userData.userid,
      }),
    {
      refusal: 'password not match',
      agreed,
      onSent: () => showAlert({message: agreed, buttons: [{text: 'OK', onPress: signIn}]}),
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
