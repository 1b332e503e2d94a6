import {StyleSheet, Text, View} from 'react-native';

import {roomForButton} from '@/components/forms/FloatingButton';
import {ListCard} from '@/components/lists/ListCard';
import {ListBody} from '@/components/states/ListBody';
import type {useStoredList} from '@/components/states/useStoredList';
import {LabelValue} from '@/components/text/LabelValue';
import {LinkText} from '@/components/text/LinkText';
import type {Id} from '@/contract/common';
import type {LeaveBalance} from '@/contract/leave';
import {mostGrowth} from '@/styling/responsive';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';
import {Colors} from '@/styling/variables';

/** Half days and shares of a day add up to noise such as 8.309999999999999. */
const days = (count: Id) =>
  /\.\d{3}/.test(String(count)) ? Math.round(Number(count) * 100) / 100 : count;

const BalanceCard = ({type, onApply}: {type: LeaveBalance; onApply: () => void}) => {
  const isLarge = useLargeLetters();
  const apply = (
    <LinkText text="Apply Leave" role="button" onPress={onApply} style={isLarge && styles.below} />
  );
  return (
    <ListCard
      footer={
        <>
          <LabelValue
            label="Annual Leave"
            value={days(Number(type.balance_leave) + Number(type.taken_leave))}
          />
          <LabelValue label="Consumed Leave" value={days(type.taken_leave)} />
        </>
      }
    >
      <View style={styles.row}>
        <View style={styles.badge}>
          <Text maxFontSizeMultiplier={mostGrowth} style={styles.days}>
            {days(type.balance_leave)}
          </Text>
        </View>
        <View style={styles.texts}>
          <Text style={texts.name}>{type.name}</Text>
          <Text style={texts.detail}>days available</Text>
        </View>
        {!isLarge && apply}
      </View>
      {isLarge && apply}
    </ListCard>
  );
};

type Props = {
  load: ReturnType<typeof useStoredList<LeaveBalance, LeaveBalance[]>>;
  onApply: () => void;
};

/** A card for each type of leave. */
export const LeaveBalances = ({load, onApply}: Props) => (
  <ListBody
    {...load}
    busyTitle="Loading..."
    renderRow={type => <BalanceCard type={type} onApply={onApply} />}
    keyExtractor={type => String(type.id)}
    contentContainerStyle={roomForButton}
    empty={{message: 'Leave Balances Not Found!'}}
  />
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12},
  badge: {
    minWidth: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: 8,
    backgroundColor: Colors.tint,
  },
  days: {...texts.heading, color: Colors.primaryText},
  texts: {flex: 1},
  below: {alignSelf: 'flex-start'},
});
