/*
 * A sheet on which a teacher marks class and subject names, held as drafts in its own state. Taps
 * change only these drafts; the parent's filter changes when the sheet calls `onApply`, which
 * hands over both lists together. The current filter never comes in as a prop, so the marks last
 * only while the component stays mounted.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import {Separator} from '@/components/headers/Separator';
import {ChipGrid} from '@/components/lists/ChipGrid';
import {FilterSheet, type FilterSheetProps} from '@/components/popups/FilterSheet';
import {useEmployee} from '@/Store/people';
import {texts} from '@/styling/texts';

import {allSubjects, subjectsAfter} from '../homework/homeworkFacts';
import type {AssignmentFilter} from './AssignmentList';

type Props = Pick<FilterSheetProps, 'isModalVisible' | 'toggleModal'> & {
  setFilter: (filter: AssignmentFilter) => void;
};

/** Narrows the homework to some classes and subjects; the marks stay from one opening to the next. */
export const TeacherHomeworkFilterModal = ({setFilter, ...frame}: Props) => {
  const {classarray = [], employee_subject_array = []} = useEmployee();
  const [classes, setClasses] = useState<readonly string[]>([]);
  // Subjects begin with the `allSubjects` mark while classes begin empty, since `ofClasses` lets
  // every record through when no class is chosen.
  const [subjects, setSubjects] = useState<readonly string[]>([allSubjects]);
  // Marks or unmarks one name: with IX and X marked, a tap on IX leaves X, and another tap gives
  // X, IX. It builds a new array each time, because React ignores a state that is still the same
  // object.
  const tapClass = (name: string) =>
    setClasses(classes.includes(name) ? classes.filter(each => each !== name) : [...classes, name]);
  return (
    <FilterSheet {...frame} onApply={() => setFilter({classes, subjects})}>
      <View style={styles.fields}>
        <Text style={texts.name}>Select Class</Text>
        <ChipGrid
          multiple
          columns={2}
          choices={classarray}
          isChosen={({name}) => classes.includes(name)}
          onChoose={({name}) => tapClass(name)}
        />
        <Separator />
        <Text style={texts.name}>Select Subject</Text>
        <ChipGrid
          multiple
          columns={2}
          choices={employee_subject_array}
          isChosen={({name}) => subjects.includes(name)}
          onChoose={({name}) => setSubjects(subjectsAfter(subjects, name))}
        />
      </View>
    </FilterSheet>
  );
};

const styles = StyleSheet.create({fields: {gap: 12}});
