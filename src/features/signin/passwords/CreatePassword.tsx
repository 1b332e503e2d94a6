import {useEffect, useState} from 'react';

import {useForm} from '@/components/forms/useForm';
import {reasonOf} from '@/components/states/failureText';
import type {ScreenProps} from '@/navigation/params';
import {updatePassword} from '@/services/authService';
import {RequestFailure} from '@/services/http/createClient';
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
  const [state, setState] = useState<'typing' | 'busy' | 'done'>('typing');
  useEffect(() => {
    if (state === 'done') {
      const leaving = setTimeout(
        () => navigation.navigate('LoginScreen', undefined, {pop: true}),
        6000,
      );
      return () => clearTimeout(leaving);
    }
  }, [state, navigation]);

  const send = form.submit(async ({password}) => {
    setState('busy');
    let toast: string;
    try {
      const account = {
        enrollmentno: enrollmentNo,
        mobileno: mobileNo,
        transactionno: transactionNo,
      };
      const reply = await updatePassword({...account, password});
      if (reply?.success) {
        setState('done');
        return;
      }
      toast = reply?.message || 'something went wrong';
    } catch (failure) {
      const message = failure instanceof RequestFailure && failure.body?.message;
      toast = reasonOf(failure, message || 'something went wrong');
    }
    form.refuse({toast});
    setState('typing');
  });
  return (
    <PasswordPage
      navigation={navigation}
      heading="Create password"
      title="You can easily create your password."
      form={form}
      inputs={inputs}
      onSubmit={send}
      rules={rules}
      hasTicks
      isBusy={state === 'busy'}
      isDone={state === 'done'}
    />
  );
}
