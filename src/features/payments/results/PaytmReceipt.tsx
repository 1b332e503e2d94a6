/*
 * Shows the outcome of a Paytm payment once PaymentResult has reported it to the school. The
 * route's parameters are both the payment to report and the source of the facts shown. Only the
 * address of the school's receipt comes from the report's reply, and it opens in the PayWeb page.
 */
import {Image, ScrollView, StyleSheet, Text, View} from 'react-native';

import receiptPicture from '@/Assets/Images/Fees/paid.png';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import type {ScreenProps} from '@/navigation/params';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {PaymentResult} from './PaymentResult';

/**
 * Null and undefined give an empty value, while 0 is still shown as "0".
 */
const Row = ({label, value}: {label: string; value?: unknown}) => (
  <View style={styles.row}>
    <Text style={texts.label}>{label}</Text>
    <Text selectable style={[texts.value, styles.value]}>
      {String(value ?? '')}
    </Text>
  </View>
);

/** After Paytm's SDK: a receipt, with the school's own one behind a button. */
export default function PaytmReceipt({navigation, route}: ScreenProps<'PaytmReceipt'>) {
  // The page may be opened without parameters: the empty objects here and below keep the reads of
  // DATA from failing, and the rows then stay empty.
  const payment = route.params ?? {};
  const {DATA = {}, mobile, email} = payment;
  // The function runs only when the report has succeeded, so the words of success can't appear
  // during the wait or after a failure. Without an address the receipt is shown without its
  // button.
  return (
    <PaymentResult payment={payment}>
      {receipt => (
        <ScrollView contentContainerStyle={styles.page}>
          <Image source={receiptPicture} resizeMode="contain" style={styles.picture} />
          <Text accessibilityRole="header" style={[texts.title, styles.centre]}>
            Payment Successful!
          </Text>
          <Text style={[texts.body, styles.centre]}>
            The school fee payment of {DATA.TXNAMOUNT} successfully paid
          </Text>
          <Row label="Transaction ID" value={DATA.ORDERID} />
          <Row label="Transaction Date" value={DATA.TXNDATE} />
          <Row label="Mobile" value={mobile} />
          <Row label="Email" value={email} />
          <View style={styles.line} />
          <Row label="Amount Paid" value={DATA.TXNAMOUNT} />
          {receipt && (
            <PrimaryButton
              buttonTitle="Download Receipt"
              onPress={() => navigation.navigate('PayWeb', {url: receipt, isReceipt: true})}
              buttonStyle={styles.button}
            />
          )}
        </ScrollView>
      )}
    </PaymentResult>
  );
}

/**
 * A value that is too long even for its own line can shrink to the row's width and break there.
 */
const styles = StyleSheet.create({
  page: {gap: 12, padding: 24},
  picture: {alignSelf: 'center', width: 220, height: 150},
  centre: {textAlign: 'center'},
  // A value that large letters make too long for the line goes below its label.
  row: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 16},
  value: {flexShrink: 1, minWidth: 0},
  line: {height: 1, backgroundColor: Colors.line},
  button: {minHeight: 48, marginTop: 12},
});
