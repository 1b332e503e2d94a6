import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import {Separator} from '@/components/headers/Separator';
import {ChipGrid} from '@/components/lists/ChipGrid';
import {FilterSheet, type FilterSheetProps} from '@/components/popups/FilterSheet';
import {PeriodFields} from '@/components/popups/PeriodFields';
import type {Choice} from '@/contract/common';
import {noPeriod, type Period} from '@/lib/period';
import {texts} from '@/styling/texts';

import {allSubjects as all, subjectsAfter} from './homeworkFacts';

export type HomeworkFilter = {period: Period; subjects: string[]};

type Props = Pick<FilterSheetProps, 'isModalVisible' | 'toggleModal'> & {
  allSubjects: readonly Choice[];
  onApply: (filter: HomeworkFilter) => void;
};

/** Narrows the homework to some days and subjects; it keeps what was chosen while the list stands. */
export const HomeworkFilterModal = ({allSubjects, onApply, ...frame}: Props) => {
  const [period, setPeriod] = useState(noPeriod);
  const [subjects, setSubjects] = useState([all]);
  return (
    <FilterSheet {...frame} onApply={() => onApply({period, subjects})}>
      <View style={styles.fields}>
        <Text style={texts.name}>Select Date</Text>
        <PeriodFields isBounded period={period} setPeriod={setPeriod} />
        <Separator />
        <Text style={texts.name}>Select Subject</Text>
        <ChipGrid
          multiple
          columns={2}
          choices={[...new Set([all, ...allSubjects.map(({name}) => name)])]}
          isChosen={name => subjects.includes(name)}
          onChoose={name => setSubjects(subjectsAfter(subjects, name))}
        />
      </View>
    </FilterSheet>
  );
};

const styles = StyleSheet.create({fields: {gap: 12}});
