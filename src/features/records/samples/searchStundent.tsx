import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import {ChoiceField} from '@/components/forms/ChoiceField';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {TextField} from '@/components/forms/TextField';
import {CollapsibleHeaderLayout} from '@/components/headers/CollapsibleHeaderLayout';
import {ListCard} from '@/components/lists/ListCard';
import {ProfileImageView} from '@/components/lists/ProfileImageView';
import {SampleNote} from '@/components/states/SampleNote';
import type {Choice} from '@/contract/common';
import type {ScreenProps} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';

import {classes, found} from './studentSamples';

/** Finds one of the sample students by class, name and number, to see the documents. */
export default function SearchStundent({navigation}: ScreenProps<'searchStundent'>) {
  const [chosen, setChosen] = useState<Choice>();
  const [text, setText] = useState('');
  // What is typed counts from "SEARCH" on; another class shows all its students again.
  const [sought, setSought] = useState('');
  const shown = found(chosen, sought);
  const open = ({classId: _, ...student}: (typeof shown)[number]) =>
    navigation.navigate('searchStudentProfile', student);
  return (
    <CollapsibleHeaderLayout text3="Student Document" onPress={() => navigation.goBack()}>
      <SampleNote />
      <View style={styles.form}>
        <ChoiceField
          label="Select Class"
          placeholder="Choose Class"
          data={classes}
          selectedValue={chosen}
          setSelectedValue={choice => {
            setChosen(choice);
            setSought('');
          }}
        />
        <TextField
          label="Student Name/Enrollment No"
          placeholder="Enter Name or Enrollment No."
          value={text}
          onChangeText={typed => {
            setText(typed);
            if (!typed) {
              setSought('');
            }
          }}
        />
        <PrimaryButton buttonTitle="SEARCH" onPress={() => setSought(text)} />
        <Text accessibilityRole="header" style={texts.heading}>
          Student List
        </Text>
        {!shown.length && <Text style={texts.body}> No Student Record Found !</Text>}
      </View>
      {shown.map(student => (
        <ListCard key={student.EnrollmentNo} isRow onPress={() => open(student)}>
          <ProfileImageView />
          <View style={globalStyles.mainView}>
            <Text style={texts.name}>Name: {student.Name}</Text>
            <Text style={texts.detail}>Class: {student.Class}</Text>
            <Text style={texts.detail}>Enrollment No: {student.EnrollmentNo}</Text>
          </View>
        </ListCard>
      ))}
      <View style={styles.end} />
    </CollapsibleHeaderLayout>
  );
}

const styles = StyleSheet.create({
  form: {gap: 18, padding: 16, paddingBottom: 0},
  end: {height: 24},
});
