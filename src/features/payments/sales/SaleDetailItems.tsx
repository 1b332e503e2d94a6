import {useRef} from 'react';
import {Image, ScrollView, StyleSheet, Text, View} from 'react-native';

import blueCart from '@/Assets/Images/SaleItem/BlueCartIcon.png';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {ShowAlert} from '@/components/popups/ShowAlert';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import {formatDay} from '@/lib/dates';
import type {ScreenProps} from '@/navigation/params';
import {captureView} from '@/platform/capture';
import {openShareSheet} from '@/platform/share';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {savePicture} from '../cards/savePicture';
import {rupees} from '../cards/tones';
import {whole} from './saleTexts';

const Line = ({name, value, isBand}: {name: string; value?: string; isBand?: boolean}) => (
  <View style={[styles.line, isBand && styles.band]}>
    <Text style={isBand ? texts.name : texts.body}>{name}</Text>
    {!!value && <Text style={texts.name}>{value}</Text>}
  </View>
);

/** The receipt of one sale; it can be saved and shared as a picture. */
export default function SaleDetailItems({navigation, route}: ScreenProps<'SaleDetailItems'>) {
  const {RequisitionNo, ItemName, SaleDate, SalePrice, Quantity, TotalAmount} = route.params ?? {};
  const receipt = useRef<View>(null);
  const heading = `${useFeatureTitle('student_salesItem')} Details`;
  const share = async () => {
    try {
      const url = await captureView(receipt);
      await openShareSheet({title: heading, subject: heading, message: '', url});
    } catch {
      ShowAlert('The receipt could not be shared.');
    }
  };
  const total = rupees(whole(TotalAmount));
  return (
    <View style={styles.page}>
      <ActionHeader
        heading={heading}
        navigation={navigation}
        onSharePress={() => void share()}
        onDownloadPress={() => void savePicture(captureView(receipt))}
      />
      <ScrollView>
        <View ref={receipt} collapsable={false} style={styles.receipt}>
          <Text style={texts.name}>Receipt No: {RequisitionNo}</Text>
          <View style={styles.item}>
            <Image source={blueCart} style={styles.cart} />
            <View style={styles.fill}>
              <Text style={texts.heading}>{ItemName}</Text>
              <Text style={texts.small}>{formatDay(SaleDate, 'DD MMM YYYY')}</Text>
            </View>
            <Text style={texts.heading}>{total}</Text>
          </View>
          <Line name="Price Details" isBand />
          <Line name="Selling Price" value={rupees(whole(SalePrice))} />
          <Line name="Quantity" value={whole(Quantity)} />
          <Line name="Extra Discount" value={rupees(0)} />
          <Line name="Total Price" value={total} isBand />
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.white},
  fill: {flex: 1},
  receipt: {gap: 12, padding: 16, backgroundColor: Colors.white},
  item: {flexDirection: 'row', alignItems: 'center', gap: 12},
  cart: {width: 56, height: 56},
  line: {flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 12},
  band: {paddingVertical: 10, borderRadius: 8, backgroundColor: Colors.tint},
});
