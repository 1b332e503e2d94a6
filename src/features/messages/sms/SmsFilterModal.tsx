import {useState} from 'react';
import {Image, StyleSheet, Text, View} from 'react-native';

import filterIcon from '@/Assets/Images/filterSecondaryIcon.png';
import {BottomModal, type BottomModalProps} from '@/components/popups/BottomModal';
import {HangingCard} from '@/components/popups/HangingCard';
import {noPeriod, type Period} from '@/components/popups/period';
import {PeriodFields} from '@/components/popups/PeriodFields';
import {PopupButtons} from '@/components/popups/PopupButtons';
import {Colors, FontFamily, FontSize} from '@/styling/variables';

type Props = Pick<BottomModalProps, 'isModalVisible' | 'toggleModal'> & {
  /** Gets the period to show, or nothing to show every message again. */
  onApply: (period: Period | undefined) => void;
};

/** Chooses a period; the days stay from one opening to the next. */
export const SmsFilterModal = ({onApply, ...frame}: Props) => {
  const [period, setPeriod] = useState(noPeriod);
  const finish = (chosen: Period) => {
    setPeriod(chosen);
    onApply(chosen.from && chosen.to ? chosen : undefined);
    frame.toggleModal();
  };
  return (
    <BottomModal {...frame} isCrossButtonActive label="Filter">
      <HangingCard>
        <View style={styles.content}>
          <View style={styles.top}>
            <Image source={filterIcon} style={styles.icon} />
            <Text role="heading" style={styles.heading}>
              Filter
            </Text>
          </View>
          <PeriodFields period={period} setPeriod={setPeriod} />
          <PopupButtons
            no="Reset"
            onNo={() => finish(noPeriod)}
            yes="Apply"
            onYes={() => finish(period)}
          />
        </View>
      </HangingCard>
    </BottomModal>
  );
};

const styles = StyleSheet.create({
  content: {padding: 20, gap: 20},
  top: {flexDirection: 'row', alignItems: 'center', gap: 10},
  icon: {width: 20, height: 20},
  heading: {fontFamily: FontFamily.pfBold, fontSize: FontSize.large, color: Colors.text},
});
