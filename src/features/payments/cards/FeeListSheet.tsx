import {Pressable, ScrollView, StyleSheet, Text, View} from 'react-native';

import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {BottomModal} from '@/components/popups/BottomModal';
import {ChoiceMark} from '@/components/popups/ChoiceMark';
import {HangingCard, PopupHeading} from '@/components/popups/HangingCard';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';

import {Facts, SumLine, type Fact} from './Facts';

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
  /** sums, the last of them the total */
  sums: readonly Fact[];
  button: string;
  isDisabled?: boolean;
  onPress: () => void;
};

const Row = ({title, detail, facts, isTicked, onTick}: SheetRow) => {
  const isLarge = useLargeLetters();
  return (
    <Pressable
      disabled={!onTick}
      role={onTick && 'checkbox'}
      aria-checked={onTick && !!isTicked}
      aria-label={onTick && title}
      onPress={onTick}
      style={({pressed}) => [styles.row, isLarge && styles.wraps, pressed && styles.pressed]}
    >
      {onTick && <ChoiceMark chosen={!!isTicked} multiple />}
      <View style={styles.words}>
        <Text style={texts.name}>{title}</Text>
        {!!detail && <Text style={texts.small}>{detail}</Text>}
      </View>
      <View style={[styles.facts, isLarge && styles.below]}>
        <Facts facts={facts} />
      </View>
    </Pressable>
  );
};

/** What a sum is made of: rows, to tick where that is allowed, and what they come to. */
export const FeeListSheet = ({before = [], rows, sums, ...more}: Props) => {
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
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: '#0F26411F',
  },
  pressed: {opacity: 0.6},
  words: {flex: 1, gap: 2},
  facts: {alignItems: 'flex-end', gap: 2},
  wraps: {flexWrap: 'wrap', rowGap: 4},
  below: {flexBasis: '100%', alignItems: 'flex-start'},
  sums: {marginTop: 10},
  button: {minHeight: 46, marginTop: 8, marginBottom: 20, marginHorizontal: 20},
});
