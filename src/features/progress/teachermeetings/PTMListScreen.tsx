/*
 * Shows the meetings of one day, lets the teacher narrow them to a section, and leads to a
 * meeting's pupils or to the form for a new one. The day and its loading belong to useMeetings,
 * while the section is filtered here from the meetings already loaded. Coming back after something
 * was sent resets both, so that the list starts again from today with all sections.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import headerIcon from '@/Assets/Images/CommonIcon/ptm_header_icon.png';
import noMeetings from '@/Assets/Images/CommonIcon/ptm_no_data_found.png';
import plusIcon from '@/Assets/Images/plus-white-icon.png';
import {DayField} from '@/components/forms/DayField';
import {FilterButtonView} from '@/components/forms/FilterButtonView';
import {FloatingButton, roomForButton} from '@/components/forms/FloatingButton';
import {HeaderWithOutIcon} from '@/components/headers/HeaderWithOutIcon';
import {ChoiceFilterSheet} from '@/components/popups/ChoiceFilterSheet';
import {ListBody} from '@/components/states/ListBody';
import {useReturn} from '@/components/states/useReturn';
import {sameId} from '@/lib/sameId';
import {sectionName} from '@/lib/sectionName';
import type {ScreenProps} from '@/navigation/params';
import {useEmployee} from '@/Store/people';
import {globalStyles} from '@/styling/shared';

import {PTMCard} from './PTMCard';
import {dayPattern, useMeetings} from './useMeetings';

/** The teacher's meetings with parents on one day, and the way to a new one. */
export default function PTMListScreen({navigation}: ScreenProps<'PTMListScreen'>) {
  const {sectionarray, employeeId} = useEmployee();
  // `shownDay` belongs to the meetings on screen, not always to the day asked for: when a request
  // fails, it can be the date of the stored list.
  const {load, meetings, shownDay, show} = useMeetings();
  // The id of the chosen section as text; '' shows the meetings of all sections.
  const [section, setSection] = useState('');
  const [isFiltering, setIsFiltering] = useState(false);

  // Serves only as the key of the filter sheet. When it goes from 0 to 1, React builds the sheet
  // anew, and the sheet loses the state it kept from the earlier choice.
  const [forms, setForms] = useState(0);
  useReturn(wasSent => {
    // A new meeting may stand there, also when only its answer got lost.
    if (wasSent) {
      setForms(forms + 1);
      setSection('');
      // Returns to today. If today is already the day asked for, no dependency of the load
      // changes, so `show` itself starts the reload; otherwise the change of day does it.
      show('');
    }
  });

  return (
    <View style={globalStyles.page}>
      <HeaderWithOutIcon source={headerIcon} text3="PTM" onPress={navigation.goBack} />
      <View style={styles.line}>
        <View style={styles.day}>
          <DayField
            label="Date"
            pattern={dayPattern}
            selectedValue={shownDay}
            setSelectedValue={day => {
              // A section chosen for the earlier day must not narrow the new one, where it could
              // leave an empty list.
              setSection('');
              show(day);
            }}
          />
        </View>
        <FilterButtonView onPress={setIsFiltering} />
      </View>
      <ListBody
        {...load}
        busyTitle="Loading..."
        rows={section ? meetings.filter(({sectionid}) => sameId(sectionid, section)) : meetings}
        hasRows={meetings.length > 0}
        sought={[shownDay, section].join('|')}
        renderRow={(meeting, place) => (
          <PTMCard
            meeting={meeting}
            place={place}
            onPress={() => navigation.navigate('PTMStudentList', {ptmid: meeting.id})}
          />
        )}
        keyExtractor={({id}) => String(id)}
        contentContainerStyle={roomForButton}
        empty={{icon: noMeetings, message: 'PTM Details Not Found!'}}
      />
      <FloatingButton
        name="Add PTM"
        source={plusIcon}
        onPress={() => navigation.navigate('AddPTM', {sectionarray, employeeId})}
      />
      <ChoiceFilterSheet
        key={forms} // a new meeting also clears the mark
        isModalVisible={isFiltering}
        toggleModal={() => setIsFiltering(false)}
        all="All"
        hasReset={false}
        choices={(sectionarray ?? []).map(each => ({
          name: sectionName(each) ?? '',
          value: String(each.id),
        }))}
        setFilter={setSection}
      />
    </View>
  );
}

/**
 * The date field takes the width that the filter button leaves.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: 18,
    marginBottom: 4,
    marginHorizontal: 16,
  },
  day: {flex: 1},
});
