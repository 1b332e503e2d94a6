import {StyleSheet, Text, View} from 'react-native';

import noData from '@/Assets/Images/E-connect/EconnectNDF.png';
import {CollapsibleList} from '@/components/headers/CollapsibleList';
import {SearchLine} from '@/components/headers/SearchLine';
import {useSearchLine} from '@/components/headers/useSearchLine';
import {ListCard} from '@/components/lists/ListCard';
import {PersonRow} from '@/components/lists/PersonRow';
import {ProfileImageView} from '@/components/lists/ProfileImageView';
import {StatusChip} from '@/components/lists/StatusChip';
import {SampleNote} from '@/components/states/SampleNote';
import {matchesText} from '@/lib/matchesText';
import type {ScreenProps} from '@/navigation/params';
import {chipColours} from '@/styling/statusColours';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {sampleTeacher, studentSamples} from './attendanceSamples';

const looks = {
  Present: {edge: Colors.themeSuccess, chip: chipColours.good},
  Absent: {edge: Colors.error, chip: chipColours.bad},
  Leave: {edge: Colors.themeWarning, chip: chipColours.waiting},
  HalfDay: {edge: Colors.primary, chip: chipColours.open},
};

/** A sample of one class's attendance. */
export default function ClassWiseAttendanceList({
  navigation,
}: ScreenProps<'ClassWiseAttendanceList'>) {
  const {search, line} = useSearchLine();
  return (
    <CollapsibleList
      text3="Student Attendance"
      onPress={navigation.goBack}
      rows={studentSamples.filter(student =>
        matchesText(student, ['name', 'admNo', 'rollNo'], search),
      )}
      sought={search}
      head={
        <>
          <SampleNote />
          <SearchLine {...line} placeholder="Search" autoFocus>
            <Text accessibilityRole="header" style={texts.heading}>
              Pre. Nursery-A
            </Text>
          </SearchLine>
          <PersonRow
            name={`Name: ${sampleTeacher.name}`}
            lines={[`Emp. Id.: ${sampleTeacher.id}`]}
          />
          <Text accessibilityRole="header" style={styles.heading}>
            Student List
          </Text>
        </>
      }
      renderRow={({name, admNo, rollNo, status}) => (
        <ListCard isRow edge={looks[status].edge}>
          <ProfileImageView imageHeight={46} imageWidth={46} />
          <View style={styles.texts}>
            <Text style={texts.name}>{name}</Text>
            <Text style={texts.detail}>{`Adm. No: ${admNo}   Roll No.: ${rollNo}`}</Text>
          </View>
          <StatusChip text={status} colours={looks[status].chip} />
        </ListCard>
      )}
      empty={{message: 'No Data Found', icon: noData}}
    />
  );
}

const styles = StyleSheet.create({
  heading: {...texts.heading, marginTop: 16, marginHorizontal: 16},
  texts: {flex: 1, gap: 2},
});
