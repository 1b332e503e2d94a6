import {Image, StyleSheet, Text, View} from 'react-native';

import filterIcon from '@/Assets/Images/Homework/Filter.png';
import {CollapsibleHeaderLayout} from '@/components/headers/CollapsibleHeaderLayout';
import {ListCard} from '@/components/lists/ListCard';
import {StatusChip} from '@/components/lists/StatusChip';
import {SampleNote} from '@/components/states/SampleNote';
import type {ScreenProps} from '@/navigation/params';
import {chipColours} from '@/styling/statusColours';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';
import {Colors} from '@/styling/variables';

import {classSamples, type ClassAttendanceSample} from './attendanceSamples';

const columns: [label: string, field: keyof ClassAttendanceSample, colour: string][] = [
  ['Std./Div', 'StdDiv', Colors.text],
  ['Present', 'Present', chipColours.good.color],
  ['Absent', 'Absent', chipColours.bad.color],
  ['Leave', 'Leaves', chipColours.waiting.color],
  ['Half Days', 'HalfDay', chipColours.info.color],
  ['Late Comings', 'LateComings', chipColours.open.color],
];

/** A sample of the attendance by class. */
export default function ListOfClassData({navigation}: ScreenProps<'ListOfClassData'>) {
  const isLarge = useLargeLetters();
  return (
    <CollapsibleHeaderLayout text3="Student Attendance" onPress={navigation.goBack}>
      <SampleNote />
      <View style={styles.heading}>
        <Text accessibilityRole="header" style={texts.heading}>
          Classwise Attendance
        </Text>
        <Image source={filterIcon} style={styles.icon} />
      </View>
      {classSamples.map(sample => (
        <ListCard
          key={sample.StdDiv}
          edge={sample.isMarked ? Colors.themeSuccess : Colors.error}
          onPress={() => navigation.navigate('ClassWiseAttendanceList')}
        >
          <View style={styles.line}>
            <Text style={styles.teacher}>
              Teacher: <Text style={texts.value}>{sample.ClassTeacher}</Text>
            </Text>
            <StatusChip
              text={sample.isMarked ? '✓' : '✕'}
              colours={chipColours[sample.isMarked ? 'good' : 'bad']}
            />
          </View>
          <View style={styles.facts}>
            {columns.map(([label, field, color]) => (
              <View key={label} style={{width: isLarge ? '50%' : '33.3%'}}>
                <Text style={texts.small}>{label}</Text>
                <Text style={[texts.value, {color}]}>{sample[field]}</Text>
              </View>
            ))}
          </View>
        </ListCard>
      ))}
      <View style={styles.end} />
    </CollapsibleHeaderLayout>
  );
}

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 16,
    marginHorizontal: 16,
  },
  icon: {width: 24, height: 24},
  line: {flexDirection: 'row', alignItems: 'center', gap: 12},
  teacher: {...texts.detail, flex: 1},
  facts: {flexDirection: 'row', flexWrap: 'wrap', rowGap: 8},
  end: {height: 20},
});
