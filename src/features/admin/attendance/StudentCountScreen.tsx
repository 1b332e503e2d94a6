import {useState} from 'react';
import {Image, StyleSheet, Text, View} from 'react-native';

import noData from '@/Assets/Images/E-connect/EconnectNDF.png';
import student from '@/Assets/Images/StudentAttendance/BabyProfileUser.png';
import strip from '@/Assets/Images/StudentAttendance/StudentAttendanceBottomImageBG.png';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {CollapsibleHeaderLayout} from '@/components/headers/CollapsibleHeaderLayout';
import {ListCard} from '@/components/lists/ListCard';
import {StateOnPage} from '@/components/states/BodyState';
import {useLoad} from '@/components/states/useLoad';
import {useReloadIfOld} from '@/components/states/useReloadIfOld';
import {useToday} from '@/components/text/useToday';
import {formatDay, serverDay} from '@/lib/dates';
import type {ScreenProps} from '@/navigation/params';
import {partOf} from '@/services/http/partOf';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {DateChangeView} from '../DateChangeView';
import {studentCountServices} from './schoolAttendanceService';

/** For administrators: the school's attendance on a day. */
export default function StudentCountScreen({navigation}: ScreenProps<'StudentCountScreen'>) {
  const today = serverDay(useToday());
  const [picked, setPicked] = useState<string>();
  const date = picked ?? today;
  const {data, ...load} = useLoad(
    () => partOf(studentCountServices({date}), reply => reply.data),
    [date],
  );
  useReloadIfOld(load.reload);
  const types = data?.leave_type_array ?? [];
  return (
    <CollapsibleHeaderLayout text3="Student Attendance" onPress={navigation.goBack}>
      <ListCard style={styles.summary}>
        <View style={styles.students}>
          <Image source={student} resizeMode="contain" style={styles.figure} />
          <View>
            <Text style={texts.small}>Total Students</Text>
            <Text style={texts.figure}>{data?.total_student}</Text>
          </View>
        </View>
        <DateChangeView
          width={0}
          label={formatDay(date, 'DD MMMM YYYY')}
          day={date}
          onPick={setPicked}
        />
      </ListCard>
      {types.length > 0 ? (
        <ListCard
          header={
            <Text accessibilityRole="header" style={texts.heading}>
              Attendance Info
            </Text>
          }
        >
          <View style={styles.types}>
            {types.map(({name}, index) => (
              <Text key={index} style={styles.type}>
                {name}
              </Text>
            ))}
          </View>
          <PrimaryButton
            buttonTitle="View more details"
            onPress={() => navigation.navigate('ListOfClassData')}
          />
        </ListCard>
      ) : (
        <StateOnPage {...load} empty={{message: 'No Data Found', icon: noData}} />
      )}
      <Image source={strip} resizeMode="stretch" style={styles.strip} />
    </CollapsibleHeaderLayout>
  );
}

const styles = StyleSheet.create({
  summary: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
  },
  students: {flexDirection: 'row', alignItems: 'center', gap: 10},
  figure: {width: 48, height: 56},
  types: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    marginBottom: 10,
  },
  type: {
    ...texts.label,
    width: '48%',
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: Colors.line,
  },
  strip: {width: '100%', height: 90, marginTop: 'auto'},
});
