import {Image, StyleSheet, Text, View} from 'react-native';

import blueCart from '@/Assets/Images/SaleItem/BlueCartIcon.png';
import greenCart from '@/Assets/Images/SaleItem/GreenCartIcon.png';
import orangeCart from '@/Assets/Images/SaleItem/OrangeCartIcon.png';
import purpleCart from '@/Assets/Images/SaleItem/PurpleCartIcon.png';
import noSales from '@/Assets/Images/SaleItem/SaleItemNDF.png';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {useBarSearch} from '@/components/headers/useBarSearch';
import {ListCard} from '@/components/lists/ListCard';
import {ListBody} from '@/components/states/ListBody';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import {useLoad} from '@/components/states/useLoad';
import {highlightWord} from '@/components/text/highlightWord';
import type {SaleItemRecord} from '@/contract/fees';
import type {ScreenProps} from '@/navigation/params';
import {useStudent} from '@/Store/people';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';
import {Colors} from '@/styling/variables';

import {rupees} from '../cards/tones';
import {fetchSaleItem} from './saleItemService';
import {saleDay, searchSales, whole} from './saleTexts';

const carts = [blueCart, orangeCart, purpleCart, greenCart];

type CardProps = {data: SaleItemRecord; index: number; search: string; onPress: () => void};

const SaleCard = ({data, index, search, onPress}: CardProps) => (
  <ListCard onPress={onPress} isRow>
    <Image source={carts[index % carts.length]} style={styles.cart} />
    <View style={styles.texts}>
      <View style={[styles.top, useLargeLetters() && styles.below]}>
        <Text style={[texts.small, styles.number]}>
          Requisition No: {highlightWord(data.requisitionNo ?? '', search)}
        </Text>
        <Text style={styles.pill}>{rupees(whole(data.totalAmount))}</Text>
      </View>
      <Text style={texts.name}>{highlightWord(data.itemName ?? '', search)}</Text>
      <Text style={texts.small}>{highlightWord(saleDay(data), search)}</Text>
    </View>
  </ListCard>
);

/** What the school's shop has sold to the student. */
export default function SaleItem({navigation}: ScreenProps<'SaleItem'>) {
  const {studentprofileid} = useStudent();
  const {data, ...load} = useLoad(() => fetchSaleItem(studentprofileid), [studentprofileid]);
  const {search, bar} = useBarSearch();
  return (
    <View style={styles.page}>
      <ActionHeader
        heading={useFeatureTitle('student_salesItem')}
        navigation={navigation}
        {...bar}
      />
      <Text accessibilityRole="header" style={[texts.heading, styles.title]}>
        Sale Item Lists
      </Text>
      <ListBody
        {...load}
        rows={searchSales(data?.data ?? [], search)}
        sought={search}
        renderRow={(sale, index) => (
          <SaleCard
            data={sale}
            index={index}
            search={search}
            onPress={() =>
              navigation.navigate('SaleDetailItems', {
                RequisitionNo: sale.requisitionNo,
                ItemName: sale.itemName,
                SaleDate: sale.saleDate,
                SalePrice: sale.salePrice,
                Quantity: sale.quantity,
                TotalAmount: sale.totalAmount,
              })
            }
          />
        )}
        contentContainerStyle={styles.list}
        empty={{message: 'No Data Found', icon: noSales}}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.white},
  number: {flexGrow: 1, flexShrink: 1},
  title: {paddingTop: 16, paddingHorizontal: 16},
  list: {paddingBottom: 20},
  cart: {width: 52, height: 52},
  texts: {flex: 1, gap: 3},
  top: {flexDirection: 'row', alignItems: 'center', gap: 8},
  below: {flexDirection: 'column', alignItems: 'flex-start', gap: 3},
  pill: {
    ...texts.name,
    flexShrink: 0,
    paddingVertical: 3,
    paddingHorizontal: 10,
    overflow: 'hidden',
    borderRadius: 12,
    color: Colors.primaryText,
    backgroundColor: Colors.tint,
  },
});
