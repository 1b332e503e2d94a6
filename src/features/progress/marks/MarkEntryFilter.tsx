import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import filterIcon from '@/Assets/Images/CommonIcon/filter_selected.png';
import {ChoiceField} from '@/components/forms/ChoiceField';
import {useChoices} from '@/components/forms/useChoices';
import {FilterSheet} from '@/components/popups/FilterSheet';
import {useLoad} from '@/components/states/useLoad';
import type {Choice, Id} from '@/contract/common';
import {ElearningClasses, ElearningSubjects} from '@/features/elearning/authoring/econtentService';
import {sameId} from '@/lib/sameId';

import {TermList} from './markEntryService';

/** '' where nothing was chosen. */
export type MarkEntryChoice = {classid: Id; subjectid: Id; termid: Id};

type Props = {
  isOpen: boolean;
  close: () => void;
  /** without a choice everything shows again */
  onApply: (choice?: MarkEntryChoice) => void;
};

const none = {classid: '', subjectid: '', termid: ''};

/** Finds a class, subject and term. A subject or term counts only where the chosen class has it. */
export const MarkEntryFilter = ({isOpen, close, onApply}: Props) => {
  const [chosen, setChosen] = useState<MarkEntryChoice>(none);
  const {classid} = chosen;
  const classes = useLoad(ElearningClasses);
  const subjects = useChoices(
    async () => (await ElearningSubjects(classid)).data?.subject_array,
    [classid],
  );
  const terms = useChoices(async () => (await TermList(classid)).termList, [classid]);

  const fieldOf = (name: keyof MarkEntryChoice, data: readonly Choice[] = []) => ({
    data,
    selectedValue: data.find(({id}) => sameId(id, chosen[name])),
    setSelectedValue: ({id}: Choice) => setChosen({...chosen, [name]: id}),
  });
  const classField = fieldOf('classid', classes.data?.data?.class_arary ?? []);
  const subjectField = fieldOf('subjectid', subjects.data);
  const termField = fieldOf('termid', terms.data);
  const notYet = classid === '' ? 'Please Select Class' : undefined;

  const reset = () => {
    setChosen(none);
    onApply();
    close();
  };
  const apply = () => {
    onApply({
      classid,
      subjectid: subjectField.selectedValue?.id ?? '',
      termid: termField.selectedValue?.id ?? '',
    });
    close();
    return false; // what closes the sheet otherwise is the cross, which resets it
  };
  return (
    <FilterSheet
      isModalVisible={isOpen}
      toggleModal={reset}
      icon={filterIcon}
      onApply={apply}
      onReset={reset}
    >
      <View style={styles.fields}>
        <ChoiceField {...classField} load={classes} label="Class" placeholder="Select Class" />
        <ChoiceField
          {...subjectField}
          load={subjects.load}
          notYet={notYet}
          label="Subject"
          placeholder="Select Subject"
        />
        <ChoiceField
          {...termField}
          load={terms.load}
          notYet={notYet}
          label="Term"
          placeholder="Select Term"
        />
      </View>
    </FilterSheet>
  );
};

const styles = StyleSheet.create({fields: {gap: 22, paddingTop: 10}});
