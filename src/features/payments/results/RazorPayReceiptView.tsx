import {StyleSheet, Text, View} from 'react-native';

import {PageOrFile} from '@/components/files/PageOrFile';
import type {ScreenProps} from '@/navigation/params';
import {texts} from '@/styling/texts';

import {PaymentResult} from './PaymentResult';

/** After Razorpay's SDK: the school's receipt. */
export default function RazorPayReceiptView({route}: ScreenProps<'RazorPayReceiptView'>) {
  return (
    <PaymentResult payment={route.params ?? {}}>
      {receipt =>
        receipt ? (
          <PageOrFile address={receipt} title="Fee Receipt" opensOutside style={styles.fill} />
        ) : (
          <View style={[styles.fill, styles.middle]}>
            <Text accessibilityRole="header" style={texts.title}>
              Payment Successful!
            </Text>
          </View>
        )
      }
    </PaymentResult>
  );
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  middle: {alignItems: 'center', justifyContent: 'center'},
});
