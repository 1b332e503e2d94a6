import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import clockIcon from '@/Assets/Images/clock-theme-icon.png';
import rfidPicture from '@/Assets/Images/DashboardIcon/Others/RFID.png';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {ListCard} from '@/components/lists/ListCard';
import {ListBody} from '@/components/states/ListBody';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import {useLoad} from '@/components/states/useLoad';
import {IconText} from '@/components/text/IconText';
import {useToday} from '@/components/text/useToday';
import type {RfidPunch} from '@/contract/attendance';
import type {ScreenProps} from '@/navigation/params';
import {useStudent} from '@/Store/people';
import {globalStyles} from '@/styling/shared';
import {mostGrowth} from '@/styling/responsive';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {endsOf, lastWeek, type PunchPeriod} from './punchPeriod';
import {RfidFilter} from './RfidFilter';
import {StudentRfidAttendanceList} from './rfidService';

const Time = ({caption, time, colour}: {caption: string; time?: string; colour: string}) => (
  <View style={styles.time}>
    <IconText icon={clockIcon} tintColor={colour}>
      {caption}
    </IconText>
    <Text maxFontSizeMultiplier={mostGrowth} style={texts.heading}>
      {time || '–'}
    </Text>
  </View>
);

const PunchRow = ({punch}: {punch: RfidPunch}) => (
  <ListCard isRow>
    <View style={styles.day}>
      <Text style={styles.number}>{punch.att_date?.slice(0, 2)}</Text>
      <Text style={texts.small}>{punch.monthName}</Text>
    </View>
    <Time caption="IN TIME" time={punch.intime} colour={Colors.primary} />
    <View style={styles.divider} />
    <Time caption="OUT TIME" time={punch.outtime} colour={Colors.error} />
  </ListCard>
);

/** When the student's card was read at the gate, day by day. */
export default function Rfid({navigation}: ScreenProps<'Rfid'>) {
  const {studentid, academicyearid, studentprofileid} = useStudent();
  const [period, setPeriod] = useState(lastWeek);
  const [isFiltering, setIsFiltering] = useState(false);
  const toggleFilter = () => setIsFiltering(!isFiltering);
  const today = useToday();
  const {from, to} = endsOf(period, today);
  const load = useLoad(
    () => StudentRfidAttendanceList(studentid, academicyearid, studentprofileid, from, to),
    [from, to],
  );
  const apply = (next: PunchPeriod) => {
    const ends = endsOf(next, today);
    setPeriod(next);
    if (ends.from === from && ends.to === to) {
      void load.reload();
    }
  };
  return (
    <View style={globalStyles.page}>
      <ActionHeader
        heading={useFeatureTitle('rfid_attendance')}
        navigation={navigation}
        onFilterPress={toggleFilter}
      />
      <View style={styles.top}>
        <Text accessibilityRole="header" style={texts.heading}>
          RFID Attendance
        </Text>
        <Text style={texts.detail}>{'You can check RFID attendance\nweekly'}</Text>
      </View>
      <Text style={styles.range}>
        {from}- {to}
      </Text>
      <ListBody
        {...load}
        inPlace
        rows={load.data?.data?.my_rfid_attendance}
        renderRow={punch => <PunchRow punch={punch} />}
        empty={{
          imgSource: rfidPicture,
          heading: 'Search results not found!',
          subheading: 'There is no option matching your search criteria.',
          searchNotFoundPageStyle: styles.empty,
        }}
      />
      <RfidFilter isModalVisible={isFiltering} toggleModal={toggleFilter} onApply={apply} />
    </View>
  );
}

const styles = StyleSheet.create({
  top: {paddingVertical: 14, paddingHorizontal: 16},
  range: {
    ...texts.value,
    paddingVertical: 8,
    paddingHorizontal: 16,
    backgroundColor: '#ECECEC',
  },
  day: {
    alignItems: 'center',
    minWidth: 56,
    paddingVertical: 6,
    borderRadius: 8,
    backgroundColor: Colors.tint,
  },
  number: {...texts.title, color: Colors.secondary},
  time: {flex: 1},
  divider: {width: 1, height: 30, backgroundColor: Colors.line},
  empty: {flexGrow: 1, minHeight: 0},
});
