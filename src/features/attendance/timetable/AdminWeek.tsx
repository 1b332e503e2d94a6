import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {PickField} from '@/components/forms/PickField';
import {ChipGrid} from '@/components/lists/ChipGrid';
import {FilterSheet} from '@/components/popups/FilterSheet';
import {useLoad} from '@/components/states/useLoad';
import type {Choice} from '@/contract/common';
import type {EmployeeRecord} from '@/contract/employee';
import {toldApart} from '@/lib/toldApart';
import {useEmployee} from '@/Store/people';
import {Colors} from '@/styling/variables';

import {fetchAdminClassTimeTable, fetchAdminStaffTimeTable} from './timetableService';
import {TimetableView} from './TimetableView';

const kinds = {
  class: {
    title: 'Select Class',
    variant: 'adminClass',
    columns: 3,
    choices: ({sectionarray}: EmployeeRecord): Choice[] =>
      (sectionarray ?? []).map(({id, name, fullname = name}) => ({id, name: fullname})),
    ask: (sectionid: Choice['id'], academicyearid: Choice['id']) =>
      fetchAdminClassTimeTable({sectionid, academicyearid}),
  },
  teacher: {
    title: 'Select Teacher',
    variant: 'adminTeacher',
    columns: 2,
    choices: ({teacherarray}: EmployeeRecord): Choice[] => toldApart(teacherarray, 'designation'),
    ask: (teacherid: Choice['id'], academicyearid: Choice['id']) =>
      fetchAdminStaffTimeTable({teacherid, academicyearid}),
  },
} as const;

type Kind = keyof typeof kinds;

const ChosenWeek = ({kind, choices}: {kind: Kind; choices: [Choice, ...Choice[]]}) => {
  const {title, variant, columns, ask} = kinds[kind];
  const {currentacademicyearid} = useEmployee();
  const [chosen, setChosen] = useState(choices[0]);
  const [marked, setMarked] = useState(chosen);
  const [isChoosing, setIsChoosing] = useState(false);
  const {data, ...load} = useLoad(
    () => ask(chosen.id, currentacademicyearid),
    [chosen.id, currentacademicyearid],
  );
  const open = () => {
    setMarked(chosen);
    setIsChoosing(true);
  };
  const apply = () => {
    setChosen(marked);
    if (marked === chosen) {
      void load.reload();
    }
  };
  return (
    <View style={styles.page}>
      <View style={styles.field}>
        <PickField label={title} value={chosen.name} onPress={open} />
      </View>
      <TimetableView {...load} inPlace timetable={data?.data} variant={variant} />
      <FilterSheet
        title={title}
        isModalVisible={isChoosing}
        toggleModal={() => setIsChoosing(false)}
        onApply={apply}
      >
        <ChipGrid
          choices={choices}
          columns={columns}
          isChosen={({id}) => id === marked.id}
          onChoose={setMarked}
        />
      </FilterSheet>
    </View>
  );
};

/** The week of any class section or teacher of the school. Without one to choose nothing is asked for. */
export const AdminWeek = ({kind}: {kind: Kind}) => {
  const [first, ...others] = kinds[kind].choices(useEmployee());
  return first ? (
    <ChosenWeek kind={kind} choices={[first, ...others]} />
  ) : (
    <TimetableView timetable={undefined} variant={kinds[kind].variant} />
  );
};

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.white},
  field: {paddingTop: 20, paddingHorizontal: 16},
});
