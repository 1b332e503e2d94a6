/*
 * Lists the pupils of one meeting, with search and a status filter, and opens PTMDetails for the
 * one pressed. The rows come from the server's answer, but records that PTMDetails has just saved
 * are laid over them until a newer answer arrives. Saved records come in through the route
 * parameter `saved`, and each return to the screen loads the list again. Search and filter work on
 * the merged rows, so a fresh save counts there too.
 */
import {useState} from 'react';
import {Image, StyleSheet, Text, View} from 'react-native';

import headerIcon from '@/Assets/Images/CommonIcon/ptm_header_icon.png';
import noStudents from '@/Assets/Images/CommonIcon/ptm_no_data_found.png';
import searchIcon from '@/Assets/Images/CommonIcon/search_ptm_icon.png';
import {FilterButtonView} from '@/components/forms/FilterButtonView';
import {TextField} from '@/components/forms/TextField';
import {HeaderWithOutIcon} from '@/components/headers/HeaderWithOutIcon';
import {ChoiceFilterSheet} from '@/components/popups/ChoiceFilterSheet';
import {ListBody} from '@/components/states/ListBody';
import {useLoad} from '@/components/states/useLoad';
import {useReturn} from '@/components/states/useReturn';
import type {Id} from '@/contract/common';
import type {PtmStudentRecord} from '@/contract/meetings';
import {matchesText} from '@/lib/matchesText';
import {sameId} from '@/lib/sameId';
import type {ScreenProps} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';

import {PTMStudentCard} from './PTMStudentCard';
import {PTMStudentDetails} from './teacherPtmService';

/**
 * The filter compares these values letter by letter with a pupil's status; PTMDetails writes the
 * same 'Completed' into a saved record.
 */
const statuses = ['Pending', 'Completed'].map(name => ({name, value: name}));

/** The pupils of a meeting: whose parents came, and whose have yet to. */
export default function PTMStudentList({navigation, route}: ScreenProps<'PTMStudentList'>) {
  const {ptmid, saved} = route.params;
  /** what was saved since the list was asked for, the latest first */
  const [newer, setNewer] = useState<readonly PtmStudentRecord[]>([]);
  // The last `saved` that was taken over. It is compared by reference, which works because
  // PTMDetails builds a new object for each save.
  const [lastSaved, setLastSaved] = useState(saved);
  if (saved && saved !== lastSaved) {
    // State is set during rendering, so React renders again before it shows older texts. This line
    // makes the condition false the next time; without it the rendering would never end.
    setLastSaved(saved);
    // The latest goes first because `find` below takes the first match: a pupil saved twice gives
    // [second, first], and the second is shown.
    setNewer([saved, ...newer]);
  }
  // An answer empties the saved records, since from then on the list itself tells what the school
  // has.
  const {data, ...load} = useLoad(
    () => PTMStudentDetails(ptmid),
    [ptmid],
    () => setNewer([]),
  );
  // The value of `saved` at the last return. If something was sent and `saved` is still the same,
  // no confirmed save came back, and the list is loaded anew; otherwise a quiet reload is enough.
  const [heard, setHeard] = useState(saved);
  useReturn(wasSent => {
    setHeard(saved);
    // What was sent without an answer may be there: until the school tells, no older texts open.
    void load.reload(wasSent && saved === heard ? {isAnew: true} : {isQuiet: true});
  });

  const [search, setSearch] = useState('');
  const [status, setStatus] = useState('');
  const [isFiltering, setIsFiltering] = useState(false);
  const [opened, setOpened] = useState<Id>();

  // A saved record only takes the place of its pupil's row. It never adds a row, and the order
  // stays that of the answer.
  const students = (data?.data?.student_array ?? []).map(
    student => newer.find(({studentid}) => sameId(studentid, student.studentid)) ?? student,
  );
  // Both conditions must hold, and an empty status lets everyone through. Under 'Pending' a pupil
  // disappears as soon as the saved record says 'Completed', and the total above the list falls
  // with it.
  const shown = students.filter(
    student =>
      (!status || student.status === status) &&
      matchesText(student, ['name', 'enrollmentno'], search),
  );
  return (
    <View style={globalStyles.page}>
      <HeaderWithOutIcon source={headerIcon} text3="Student List" onPress={navigation.goBack} />
      <View style={styles.search}>
        <TextField
          role="searchbox"
          returnKeyType="search"
          placeholder="Search Student Name & Adm. No."
          value={search}
          onChangeText={setSearch}
          rightIcon
        />
        <Image source={searchIcon} resizeMode="contain" style={styles.icon} />
      </View>
      <View style={styles.line}>
        <Text style={texts.fact}>Total Student: {shown.length}</Text>
        <FilterButtonView onPress={setIsFiltering} />
      </View>
      <ListBody
        {...load}
        busyTitle="Loading..."
        rows={shown}
        hasRows={students.length > 0}
        sought={[status, search].join('|')}
        renderRow={student => (
          <PTMStudentCard
            student={student}
            isMarked={sameId(student.studentid, opened)}
            onPress={() => {
              setOpened(student.studentid);
              // Passes on the merged record, so that a pupil opened again shows the texts saved
              // last. The attendees come from the list's answer and are the same for each pupil.
              navigation.navigate('PTMDetails', {
                item: student,
                ptmattendbylist: data?.data?.ptmattendbylist,
                ptmid,
              });
            }}
          />
        )}
        keyExtractor={({studentid}) => String(studentid)}
        extraData={opened}
        empty={{icon: noStudents, message: 'PTM Details Not Found!'}}
      />
      <ChoiceFilterSheet
        isModalVisible={isFiltering}
        toggleModal={() => setIsFiltering(false)}
        all="All"
        hasReset={false}
        choices={statuses}
        setFilter={next => {
          // A new status starts with an empty search, so that an old search text doesn't hide
          // pupils of that status. Text typed afterwards searches within it.
          setSearch('');
          setStatus(next);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  search: {marginTop: 16, marginHorizontal: 16},
  icon: {position: 'absolute', top: 14, right: 14, width: 20, height: 20, pointerEvents: 'none'},
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 6,
    marginHorizontal: 16,
  },
});
