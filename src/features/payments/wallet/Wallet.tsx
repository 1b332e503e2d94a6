import {useState} from 'react';
import {Image, StyleSheet, Text, View} from 'react-native';

import creditIcon from '@/Assets/Images/Wallet/Credit.png';
import debitIcon from '@/Assets/Images/Wallet/Debit.png';
import sortIcon from '@/Assets/Images/Wallet/Sort.png';
import noEntries from '@/Assets/Images/Wallet/WalletNDF.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {Separator} from '@/components/headers/Separator';
import {ListBody} from '@/components/states/ListBody';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import {useLoad} from '@/components/states/useLoad';
import type {WalletStatement, WalletTransaction} from '@/contract/fees';
import type {ScreenProps} from '@/navigation/params';
import {useStudent} from '@/Store/people';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';
import {Colors, FontFamily} from '@/styling/variables';

import {rupees, tones} from '../cards/tones';
import {filters, SortSheet, type WalletFilter} from './SortSheet';
import {fetchWalletTransactionHistory} from './walletService';

const Entry = ({data}: {data: WalletTransaction}) => {
  const isCredit = data.type === 'Credit';
  return (
    <View style={styles.entry}>
      <Image source={isCredit ? creditIcon : debitIcon} style={styles.icon} />
      <View style={styles.fill}>
        <Text style={texts.name}>{data.narration || '----'}</Text>
        <Text style={texts.small}>{data.fromDateInString}</Text>
      </View>
      <View style={styles.right}>
        <Text style={[texts.name, {color: tones[isCredit ? 'paid' : 'due']}]}>
          {rupees(data.wd_amount)}
        </Text>
        <Text style={texts.small}>{data.type || 'NA'}</Text>
      </View>
    </View>
  );
};

const Sum = ({name, amount, colour}: {name: string; amount: string; colour: string}) => (
  <View
    style={[
      styles.sum,
      useLargeLetters() && styles.alone,
      {borderColor: colour, backgroundColor: `${colour}0D`},
    ]}
  >
    <Text style={[texts.small, {color: colour}]}>{name}</Text>
    <Text style={texts.heading}>{amount}</Text>
  </View>
);

const Totals = ({data, onSort}: {data: WalletStatement; onSort: () => void}) => (
  <View style={styles.totals}>
    <View style={styles.balance}>
      <Text style={texts.body}>Balance</Text>
      <Text style={styles.amount}>{rupees(data.balance)}</Text>
    </View>
    <View style={styles.sums}>
      <Sum name="Credit" amount={rupees(data.totalcredit)} colour={tones.paid} />
      <Sum name="Debit" amount={rupees(data.totaldebit)} colour={tones.due} />
    </View>
    <View style={styles.history}>
      <Text accessibilityRole="header" style={[texts.heading, styles.fill]}>
        Transactions History
      </Text>
      <PictureButton name="Sort" source={sortIcon} size={24} onPress={onSort} />
    </View>
    <Text style={[texts.label, styles.all]}>All Transaction</Text>
  </View>
);

/** The student's account at the school: what came in and what was spent. */
export default function Wallet({navigation}: ScreenProps<'Wallet'>) {
  const {studentprofileid} = useStudent();
  const {data, ...load} = useLoad(
    () => fetchWalletTransactionHistory(studentprofileid),
    [studentprofileid],
  );
  const [filter, setFilter] = useState<WalletFilter>(2);
  const [isSorting, setIsSorting] = useState(false);
  const statement = data?.data ?? {};
  const hasEntries = !!statement.income_expense_array?.length;
  const {list} = filters.find(({value}) => value === filter)!;
  const rows = (hasEntries && statement[list]) || [];
  const totals = hasEntries && <Totals data={statement} onSort={() => setIsSorting(true)} />;
  return (
    <View style={styles.page}>
      <ActionHeader heading={useFeatureTitle('imprest_account')} navigation={navigation} />
      {/* A choice without entries keeps the way to another one. */}
      {!rows.length && totals}
      <ListBody
        {...load}
        rows={rows}
        renderRow={entry => <Entry data={entry} />}
        ItemSeparatorComponent={Separator}
        ListHeaderComponent={totals || null}
        contentContainerStyle={styles.list}
        empty={{message: 'No Data Found', icon: noEntries}}
      />
      <SortSheet
        isModalVisible={isSorting}
        toggleModal={() => setIsSorting(false)}
        setFilter={setFilter}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.white},
  fill: {flex: 1},
  list: {paddingBottom: 20},
  totals: {gap: 14, padding: 16, paddingBottom: 4},
  balance: {alignItems: 'center', gap: 2},
  amount: {fontFamily: FontFamily.pfExtraBold, fontSize: 30, color: Colors.text},
  sums: {flexDirection: 'row', flexWrap: 'wrap', gap: 12},
  alone: {flexBasis: '100%'},
  sum: {flexGrow: 1, flexBasis: 0, gap: 2, padding: 12, borderWidth: 1, borderRadius: 10},
  history: {flexDirection: 'row', alignItems: 'center', gap: 12},
  all: {opacity: 0.75},
  entry: {flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, paddingHorizontal: 16},
  icon: {width: 36, height: 36},
  right: {alignItems: 'flex-end'},
});
