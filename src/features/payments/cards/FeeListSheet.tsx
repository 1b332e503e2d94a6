import {ScrollView, StyleSheet, Text, View} from 'react-native';

import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {BottomModal} from '@/components/popups/BottomModal';
import {HangingCard, PopupHeading} from '@/components/popups/HangingCard';
import {lineColours} from '@/styling/colours';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';

import {Facts, SumLine, type Fact} from './Facts';
import {TickRow} from './TickRow';

type SheetRow = {
  title: string;
  detail?: string;
  facts: readonly Fact[];
  isTicked?: boolean;
  onTick?: () => void;
};

type Props = {
  isModalVisible: boolean;
  /** with it a cross closes the sheet; without it only the button does */
  toggleModal?: () => void;
  /** closes it without a choice, where the button makes one */
  onDismiss?: () => void;
  before?: readonly Fact[];
  rows: readonly SheetRow[];
  /** what the ticked rows come to, where more counts than they */
  subTotal?: string;
  /** sums, the last of them the total */
  sums: readonly Fact[];
  button: string;
  isDisabled?: boolean;
  onPress: () => void;
};

const Row = ({title, detail, facts, ...tick}: SheetRow) => {
  const isLarge = useLargeLetters();
  return (
    <TickRow {...tick} style={styles.row}>
      <View style={styles.words}>
        <Text style={texts.name}>{title}</Text>
        {!!detail && <Text style={texts.small}>{detail}</Text>}
      </View>
      <View style={[styles.facts, isLarge && styles.below]}>
        <Facts facts={facts} />
      </View>
    </TickRow>
  );
};

/** What a sum is made of: rows, to tick where that is allowed, and what they come to. */
export const FeeListSheet = ({before = [], rows, subTotal, sums, ...more}: Props) => {
  const {isModalVisible, toggleModal, onDismiss, button, isDisabled, onPress} = more;
  return (
    <BottomModal
      isModalVisible={isModalVisible}
      toggleModal={toggleModal ?? onPress}
      isCrossButtonActive={!!toggleModal}
      onDismiss={onDismiss}
      label="Fee Details"
    >
      <HangingCard scrolls>
        <ScrollView style={styles.list} contentContainerStyle={styles.content}>
          <PopupHeading>Fee Details</PopupHeading>
          {before.map(fact => (
            <SumLine key={fact[0]} fact={fact} />
          ))}
          {rows.map((row, at) => (
            <Row key={at} {...row} />
          ))}
          <View style={styles.sums}>
            {subTotal !== undefined && (
              <>
                <SumLine fact={['Sub Total', subTotal]} />
                <Text accessibilityRole="header" style={[texts.name, styles.heading]}>
                  Total Amount
                </Text>
              </>
            )}
            {sums.map((fact, at) => (
              <SumLine key={at} fact={fact} isTotal={at === sums.length - 1} />
            ))}
          </View>
        </ScrollView>
        <PrimaryButton
          buttonTitle={button}
          disabled={isDisabled}
          onPress={onPress}
          buttonStyle={styles.button}
        />
      </HangingCard>
    </BottomModal>
  );
};

const styles = StyleSheet.create({
  list: {flexGrow: 0, flexShrink: 1},
  content: {padding: 20, paddingBottom: 8},
  row: {
    columnGap: 12,
    rowGap: 4,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: lineColours.fee,
  },
  words: {flex: 1, gap: 2},
  facts: {alignItems: 'flex-end', gap: 2},
  below: {flexBasis: '100%', alignItems: 'flex-start'},
  sums: {marginTop: 10},
  heading: {marginTop: 10},
  button: {minHeight: 46, marginTop: 8, marginBottom: 20, marginHorizontal: 20},
});
