/*
 * Loads the sections of the current school year and draws one tile per section below a search
 * field and two totals. The reply serves two ends: this screen draws straight from it, while its
 * section array also goes into the Redux store by a dispatch. Typing filters the rows already
 * loaded, by section name or class teacher. A tap marks the tile and then moves on to
 * ClassStudentDetail with the ids, name and student count of that section.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import searchIcon from '@/Assets/Images/searchIcon.png';
import {TextField} from '@/components/forms/TextField';
import {BlueHeader} from '@/components/headers/BlueHeader';
import {CountTile} from '@/components/lists/CountTile';
import {ScannerCard} from '@/components/lists/ScannerCard';
import {ListBody} from '@/components/states/ListBody';
import {useLoad} from '@/components/states/useLoad';
import {LabelValue} from '@/components/text/LabelValue';
import type {Id} from '@/contract/common';
import {matchesText} from '@/lib/matchesText';
import type {ScreenProps} from '@/navigation/params';
import {useAppDispatch} from '@/Store/hooks';
import {useEmployee} from '@/Store/people';
import {studentDetails} from '@/Store/slices/studentDetails';
import {globalStyles} from '@/styling/shared';

import {noStudents} from './noStudents';
import {fetchStudentDetails} from './studentDirectoryService';

/** The sections of the school with their class teachers; each leads to its students. */
export default function TeacherStudentList({navigation}: ScreenProps<'TeacherStudentList'>) {
  const dispatch = useAppDispatch();
  const {currentacademicyearid} = useEmployee();
  // The year stands in the dependency list, so another school year asks for its own sections. A
  // reply without a section array stores an empty list, which keeps sections of an earlier load
  // from staying in the store.
  const {data, ...load} = useLoad(
    () => fetchStudentDetails(currentacademicyearid || []),
    [currentacademicyearid],
    reply =>
      dispatch(studentDetails.actions.setStudnetDetails(reply?.data?.sectioncountarray ?? [])),
  );
  // Stays undefined until a reply with data has come, which also keeps the two totals off the
  // screen.
  const school = data?.data;
  // The unfiltered list. Its length, not that of the filtered rows, decides about hasRows and the
  // empty picture: with 12 sections and a search that matches none, hasRows stays true and
  // noStudents is not handed over.
  const sections = school?.sectioncountarray ?? [];
  const [search, setSearch] = useState('');
  // The section tapped last. It is handed on as extraData as well, because a tap changes no row,
  // only which one is marked.
  const [opened, setOpened] = useState<Id>();
  return (
    <View style={globalStyles.page}>
      <BlueHeader heading="Students Directory" navigation={navigation} />
      <ListBody
        {...load}
        busyTitle="Loading"
        rows={sections.filter(section =>
          matchesText(section, ['classsectionname', 'classteachername'], search),
        )}
        sought={search}
        hasRows={sections.length > 0}
        extraData={opened}
        head={
          <>
            <ScannerCard />
            <View style={styles.search}>
              <TextField
                role="searchbox"
                returnKeyType="search"
                placeholder="Search Here"
                leftIcon={searchIcon}
                style={styles.typed}
                onChangeText={setSearch}
              />
            </View>
            {school && (
              <View style={styles.totals}>
                <LabelValue label="Total Class:" value={school.totalsectioncount} missing="" />
                <LabelValue label="Total Students:" value={school.totalstudentcount} missing="" />
              </View>
            )}
          </>
        }
        renderRow={(section, index) => (
          <CountTile
            index={index}
            name={`Class: ${section.classsectionname ?? 'NA'}`}
            detail={section.classteachername || 'NA'}
            count={section.studentcount}
            isMarked={section.sectionid === opened}
            onPress={() => {
              // Marked before leaving, so the tile is still highlighted when the teacher comes
              // back to this list.
              setOpened(section.sectionid);
              navigation.navigate('ClassStudentDetail', {
                className: section.classsectionname,
                sectionId: section.sectionid,
                studentCount: section.studentcount,
                classId: section.classid,
              });
            }}
          />
        )}
        // A search without matches only leaves the list empty.
        empty={sections.length ? undefined : noStudents}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  search: {marginTop: 12, marginHorizontal: 16},
  typed: {paddingLeft: 48},
  totals: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 16,
    marginTop: 8,
    marginHorizontal: 16,
  },
});
