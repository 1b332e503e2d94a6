import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {LinkText} from '@/components/text/LinkText';
import type {ScreenProps} from '@/navigation/params';
import {showDialog} from '@/platform/alert';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {CodeInput} from './CodeInput';
import {sendOtpServices, verifyUserOtpServices} from './forgotPasswordService';
import {RecoveryPage} from './RecoveryPage';
import {useStep} from './useStep';

/** Third step to a new password: the one-time code. */
export default function OtpVerify({navigation, route}: ScreenProps<'OtpVerify'>) {
  const {userData, phoneNumber} = route.params;
  const [transactionno, setTransactionNo] = useState(route.params.transactionNo);
  const [otp, setOtp] = useState('');
  const verifying = useStep(() => verifyUserOtpServices({transactionno, otp}), {
    refusal: 'invalid otp',
    onSent: () => navigation.navigate('ChangePasswordForgot', {userData}),
  });
  const {user_number} = userData;
  const resending = useStep(
    () => sendOtpServices({user_type: 'student', user_number, mobileno: phoneNumber}),
    {
      refusal: 'Something went wrong',
      onSent: ({data}) => {
        setTransactionNo(data?.transactionno ?? transactionno);
        setOtp('');
        showDialog({message: 'OTP Resent Successfully'});
      },
    },
  );
  const verify = () => void verifying.run();
  return (
    <RecoveryPage
      title="Verify Otp"
      navigation={navigation}
      isBusy={verifying.busy || resending.busy}
    >
      <View style={styles.intro}>
        <Text style={styles.title}>Enter OTP</Text>
        <Text style={texts.detail}>An OTP (One Time Password) has been</Text>
        <Text style={texts.detail}>sent to your email and phone number</Text>
      </View>
      <CodeInput value={otp} onChange={setOtp} onSubmit={verify} />
      <PrimaryButton
        buttonTitle="VERIFIED & CONTINUE"
        onPress={verify}
        buttonStyle={{height: 48}}
      />
      <View style={styles.resend}>
        <Text style={texts.detail}>Don&apos;t Receive the OTP?</Text>
        <LinkText text="Resend Code" onPress={() => void resending.run()} textStyle={styles.link} />
      </View>
    </RecoveryPage>
  );
}

const styles = StyleSheet.create({
  intro: {alignItems: 'center'},
  title: {...texts.title, marginBottom: 8},
  resend: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8},
  link: {color: Colors.secondary},
});
