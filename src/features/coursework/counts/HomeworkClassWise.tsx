/*
 * Fetches the sections of the school for the current year and gives them to CountList as rows with
 * their number of subjects. Opening a row passes its whole entry on, and the next screens take
 * their ids and title from it.
 */
import {StyleSheet, Text} from 'react-native';

import {useLoad} from '@/components/states/useLoad';
import {returnTo} from '@/navigation/container';
import type {ScreenProps} from '@/navigation/params';
import {useEmployee} from '@/Store/people';
import {rowColours} from '@/styling/statusColours';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {fetchClassesList} from './adminHomeworkService';
import {CountList} from './CountList';

/**
 * Given out by place and not by class: the fifth row has place 4, and 4 % 4 = 0 brings back the
 * first colour. The remainder always falls inside the array, which is why the lookup can carry a
 * `!`.
 */
const strips = [Colors.themeWarning, '#846CFF', rowColours.green, rowColours.red];

/** All classes of the school, from which an administrator goes down to one homework. */
export default function HomeworkClassWise({navigation}: ScreenProps<'HomeworkClassWise'>) {
  const {currentacademicyearid: academicyearid} = useEmployee();
  // Row keys join the class and section ids, because the sections of one class share its
  // `classid`.
  const {data, ...load} = useLoad(() => fetchClassesList({academicyearid}), [academicyearid]);
  return (
    <CountList
      load={load}
      onBack={() => returnTo('Dashboard')}
      head={
        <Text accessibilityRole="header" style={styles.heading}>
          All Classes
        </Text>
      }
      rows={(data?.data?.[0]?.classwisesubjectcountlist ?? []).map((entry, place) => ({
        id: `${entry.classid} ${entry.sectionid}`,
        name: entry.classSection ?? '',
        count: entry.subjectcount,
        colour: strips[place % strips.length]!,
        open: () =>
          navigation.navigate('HomeworkSubjectWise', {
            className: entry.classSection,
            ClassObj: entry,
          }),
      }))}
    />
  );
}

const styles = StyleSheet.create({
  heading: {...texts.title, marginTop: 16, marginHorizontal: 16},
});
