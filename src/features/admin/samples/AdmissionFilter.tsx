import dayjs from 'dayjs';
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import calendarIcon from '@/Assets/Images/calendar-theme-icon.png';
import filterIcon from '@/Assets/Images/filterSecondaryIcon.png';
import {DrawnButton} from '@/components/forms/Drawn';
import {PickField} from '@/components/forms/PickField';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {BottomModal} from '@/components/popups/BottomModal';
import {HangingCard} from '@/components/popups/HangingCard';
import {MonthCalendar} from '@/components/popups/MonthCalendar';
import {PopupLayer} from '@/components/popups/PopupLayer';
import {IconText} from '@/components/text/IconText';
import {backdropColours} from '@/styling/colours';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {classes} from './admissionSamples';
import {rangeText, withDay, type DayRange} from './dayRange';

type Shown = 'filter' | 'calendar' | undefined;
type Props = {shown: Shown; show: (next: Shown) => void};

/** The filter of the admissions, or in its place the calendar with the days to filter by. */
export const AdmissionFilter = ({shown, show}: Props) => {
  const [range, setRange] = useState<DayRange>({});
  const close = () => show(undefined);
  return (
    <>
      <BottomModal
        isModalVisible={shown === 'filter'}
        toggleModal={close}
        isCrossButtonActive
        label="Filter"
      >
        <HangingCard>
          <View style={styles.card}>
            <IconText icon={filterIcon} size={20} textStyle={texts.heading}>
              Filter
            </IconText>
            <PickField
              label="Date"
              value={rangeText(range)}
              icon={calendarIcon}
              onPress={() => show('calendar')}
            />
            <Text style={texts.name}>Select Class</Text>
            <View style={styles.classes}>
              {classes.map(name => (
                <Text key={name} style={styles.chip}>
                  {name}
                </Text>
              ))}
            </View>
            <DrawnButton>Apply</DrawnButton>
          </View>
        </HangingCard>
      </BottomModal>
      <PopupLayer
        visible={shown === 'calendar'}
        label="Choose the days"
        backdrop={backdropColours.calendar}
        onClose={close}
        onBackdropPress={close}
      >
        <View style={styles.calendar}>
          <Text style={styles.range}>{rangeText(range)}</Text>
          <MonthCalendar
            marksToday
            date={range.end ?? range.start}
            onDay={day => setRange(withDay(range, dayjs(day)))}
          />
          <View style={styles.buttons}>
            <PrimaryButton
              buttonTitle="OK"
              disabled={!range.start}
              onPress={() => show('filter')}
              buttonStyle={styles.button}
            />
            <PrimaryButton
              buttonTitle="Cancel"
              onPress={() => {
                setRange({});
                show('filter');
              }}
              buttonStyle={styles.button}
            />
          </View>
        </View>
      </PopupLayer>
    </>
  );
};

const styles = StyleSheet.create({
  card: {gap: 14, padding: 20},
  classes: {flexDirection: 'row', flexWrap: 'wrap', gap: 10},
  chip: {
    ...texts.fact,
    flexGrow: 1,
    width: '45%',
    paddingVertical: 10,
    textAlign: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.line,
  },
  calendar: {margin: 10, padding: 14, borderRadius: 12, backgroundColor: Colors.white},
  range: {...texts.heading, textAlign: 'center'},
  buttons: {flexDirection: 'row', gap: 12},
  button: {flex: 1},
});
