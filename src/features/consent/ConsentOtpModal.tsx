import {useEffect, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {TextField} from '@/components/forms/TextField';
import {useForm, written} from '@/components/forms/useForm';
import {PopupHeading} from '@/components/popups/HangingCard';
import {ModalFrame} from '@/components/popups/ModalFrame';
import {LinkText} from '@/components/text/LinkText';
import {LiveText} from '@/components/text/LiveText';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

const schema = {
  otp: [
    written('Please enter the OTP'),
    ['The OTP has digits only', (otp: string) => /^\d+$/.test(otp.trim())],
  ],
} as const;

const Notice = () => {
  const [isShown, setIsShown] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsShown(false), 3000);
    return () => clearTimeout(timer);
  }, []);
  return isShown && <LiveText style={styles.notice}>Otp Resent</LiveText>;
};

type Props = {
  mobileNo: string;
  isModalVisible: boolean;
  toggleModal: () => void;
  onReSend: () => void;
  /** how many codes have come since the sheet opened, besides the first */
  resent: number;
  onPress: (values: {otp: string}) => void;
};

const Sheet = ({mobileNo, onReSend, resent, onPress}: Props) => {
  const form = useForm(schema);
  const proceed = form.submit(onPress);
  return (
    <View style={styles.sheet}>
      <View>
        <PopupHeading>Enter OTP</PopupHeading>
        <Text style={texts.detail}>{`We have sent you 4 digit OTP to +91-${mobileNo}`}</Text>
      </View>
      <TextField
        {...form.field('otp')}
        label="Enter OTP"
        keyboardType="number-pad"
        autoComplete="one-time-code"
        textContentType="oneTimeCode"
        onSubmitEditing={proceed}
      />
      <View style={styles.resend}>
        <View>{resent > 0 && <Notice key={resent} />}</View>
        <LinkText text="Resend OTP?" role="button" onPress={onReSend} style={styles.link} />
      </View>
      <PrimaryButton buttonTitle="Proceed" onPress={proceed} buttonStyle={styles.button} />
    </View>
  );
};

/** Asks for the code that has gone to the student's phone. */
export const ConsentOtpModal = (props: Props) => (
  <ModalFrame {...props} label="Enter OTP">
    <Sheet {...props} />
  </ModalFrame>
);

const styles = StyleSheet.create({
  sheet: {gap: 18, paddingBottom: 24, paddingHorizontal: 20},
  resend: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  notice: {...texts.fact, color: Colors.success},
  link: {marginVertical: 0},
  button: {minHeight: 48},
});
