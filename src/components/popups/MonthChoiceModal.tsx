import {useState} from 'react';
import {Pressable, StyleSheet, Text, View} from 'react-native';

import {Colors, FontFamily, FontSize} from '@/styling/variables';

import {BottomModal, type BottomModalProps} from './BottomModal';
import {monthNames} from './days';
import {HangingCard, PopupHeading} from './HangingCard';
import {PopupButtons} from './PopupButtons';

type MonthChoiceModalProps = Pick<BottomModalProps, 'isModalVisible' | 'toggleModal'> & {
  /** The marked month, 1 to 12, or none. */
  onSelect: (month: number | undefined) => void;
  onReset: () => void;
  selectTitle?: string;
};

/** The twelve months; the mark stays from one opening to the next. The owner's handlers close the pop-up. */
export const MonthChoiceModal = ({
  isModalVisible,
  toggleModal,
  onSelect,
  onReset,
  selectTitle = 'Select',
}: MonthChoiceModalProps) => {
  const [marked, setMarked] = useState<number>();
  return (
    <BottomModal
      isModalVisible={isModalVisible}
      toggleModal={toggleModal}
      isCrossButtonActive
      label="Select Month"
    >
      <HangingCard style={styles.card}>
        <View style={styles.content}>
          <PopupHeading>Select Month</PopupHeading>
          <View style={styles.grid}>
            {monthNames.map((name, index) => {
              const isMarked = marked === index + 1;
              return (
                <Pressable
                  key={name}
                  role="radio"
                  aria-checked={isMarked}
                  onPress={() => setMarked(isMarked ? undefined : index + 1)}
                  style={({pressed}) => [
                    styles.box,
                    isMarked && styles.marked,
                    pressed && styles.pressed,
                  ]}
                >
                  <Text numberOfLines={1} adjustsFontSizeToFit style={styles.name}>
                    {name}
                  </Text>
                </Pressable>
              );
            })}
          </View>
          <PopupButtons
            no="Reset"
            onNo={() => {
              setMarked(undefined);
              onReset();
            }}
            yes={selectTitle}
            onYes={() => onSelect(marked)}
          />
        </View>
      </HangingCard>
    </BottomModal>
  );
};

const styles = StyleSheet.create({
  card: {maxHeight: 400},
  content: {padding: 20},
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 10,
    marginBottom: 20,
  },
  box: {
    width: '31%',
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: 'rgba(51, 193, 246, 0.2)',
    backgroundColor: '#00B2F41A',
  },
  marked: {borderColor: Colors.primary, backgroundColor: 'rgba(0, 178, 244, 0.3)'},
  pressed: {opacity: 0.75},
  name: {
    fontFamily: FontFamily.sfRegular,
    fontSize: FontSize.regular,
    color: Colors.text,
    textAlign: 'center',
  },
});
