/*
 * Shows a fixed notice of a pending payment through PaymentStatusView, with the picture and words
 * written here. Nothing is read from the store or from route parameters, and its one button
 * navigates to the fee page.
 */
import {ScrollView, StyleSheet, View} from 'react-native';

import pendingPicture from '@/Assets/Images/feePaymentPending.png';
import {ActionHeader} from '@/components/headers/ActionHeader';
import type {ScreenProps} from '@/navigation/params';
import {Colors} from '@/styling/variables';

import {PaymentStatusView} from './PaymentStatusModal';

/** A payment that the bank has not confirmed yet; nothing opens it, so its facts are samples. */
export default function PaymentPendingScreen({navigation}: ScreenProps<'PaymentPendingScreen'>) {
  return (
    <View style={styles.page}>
      <ActionHeader heading="Payment Status" navigation={navigation} />
      <ScrollView contentContainerStyle={styles.content}>
        <PaymentStatusView
          source={pendingPicture}
          title="Payment of ₹ 8940.00 pending!"
          subTitle="Your bank systems are overloaded. We will notify once the payment is confirmed."
          time="6:45 PM, 27th Dec 2020"
          buttonTitle="Back to home"
          onPress={() => navigation.navigate('FeeMainScreen')}
        />
      </ScrollView>
    </View>
  );
}

/**
 * With flexGrow the content is at least as tall as the scroll view, so a short notice sits in the
 * middle and a longer one scrolls.
 */
const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.white},
  content: {flexGrow: 1, justifyContent: 'center'},
});
