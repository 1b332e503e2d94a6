import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {TextField} from '@/components/forms/TextField';
import {required, useForm, type Schema} from '@/components/forms/useForm';
import {mobileNumber} from '@/lib/digits';
import type {ScreenProps} from '@/navigation/params';

import {sendOtpServices} from './forgotPasswordService';
import {RecoveryPage} from './RecoveryPage';
import {useStep} from './useStep';

const schema: Schema<{phoneNumber: string}> = {
  phoneNumber: [required, ['Must be of atleast 10 digits', text => text.length >= 10]],
};

/** Second step to a new password: where the one-time code goes. */
export default function EnterMobileNum({navigation, route}: ScreenProps<'EnterMobileNum'>) {
  const {userData} = route.params;
  const form = useForm(schema, {showsFrom: 'leaving'});
  const {user_type, user_number} = userData;
  const {phoneNumber} = form.values;
  const {run, busy} = useStep(
    () => sendOtpServices({user_type, user_number, mobileno: phoneNumber}),
    {
      refusal: 'Something went wrong',
      onSent: ({data}) => {
        const transactionNo = data?.transactionno ?? '';
        navigation.navigate('OtpVerify', {transactionNo, userData, phoneNumber});
      },
    },
  );
  const proceed = form.submit(run);
  return (
    <RecoveryPage title="Forgot Password" navigation={navigation} isBusy={busy}>
      <TextField
        {...form.field('phoneNumber')}
        // phones suggest their own with the country code
        handleChange={({nativeEvent}) => form.set('phoneNumber', mobileNumber(nativeEvent.text))}
        label="Phone Number"
        placeholder="Enter Phone Number"
        autoFocus
        keyboardType="number-pad"
        autoComplete="tel"
        textContentType="telephoneNumber"
        returnKeyType="send"
        onSubmitEditing={proceed}
      />
      <PrimaryButton buttonTitle="CONTINUE" onPress={proceed} buttonStyle={{height: 48}} />
    </RecoveryPage>
  );
}
