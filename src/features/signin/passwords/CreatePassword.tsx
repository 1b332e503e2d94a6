import {useForm} from '@/components/forms/useForm';
import {useSending} from '@/components/forms/useSending';
import type {ScreenProps} from '@/navigation/params';
import {updatePassword} from '@/services/authService';
import {useAppSelector} from '@/Store/hooks';

import {PasswordPage, type PasswordInput} from './PasswordPage';
import {createPasswordSchema, type CreatedPassword} from './passwordSchemas';

const inputs: PasswordInput<CreatedPassword>[] = [
  {name: 'password', label: 'Create New password', placeholder: 'Enter new password here'},
  {name: 'passwordConfirmation', label: 'Confirm New Password', placeholder: 'Confirm password'},
];
const rules = [
  'Contain at least 8 characters',
  'Contain at least 2 alphabetic characters',
  'Contain at least 1 non-alphabetic character',
];

/** Sets the password of an account that its number, mobile number and transaction number prove. */
export default function CreatePassword({navigation}: ScreenProps<'CreatePassword'>) {
  const {enrollmentNo, mobileNo, transactionNo} = useAppSelector(state => state.auth);
  const form = useForm(createPasswordSchema);
  const sending = useSending(
    async ({password}: CreatedPassword) => {
      const reply = await updatePassword({
        enrollmentno: enrollmentNo,
        mobileno: mobileNo,
        transactionno: transactionNo,
        password,
      });
      return {...reply, message: reply?.message || 'something went wrong'};
    },
    {
      isSent: reply => Boolean(reply.success),
      confirmation: 6000,
      onSent: () => navigation.navigate('LoginScreen', undefined, {pop: true}),
      onRefused: toast => form.refuse({toast}),
    },
  );
  return (
    <PasswordPage
      navigation={navigation}
      heading="Create password"
      title="You can easily create your password."
      form={form}
      inputs={inputs}
      sending={sending}
      rules={rules}
      hasTicks
    />
  );
}
