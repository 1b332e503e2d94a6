import {useState} from 'react';
import {Image, StyleSheet, Text, View} from 'react-native';

import headerPicture from '@/Assets/Images/lesson_planner_header.png';
import {FilterButtonView} from '@/components/forms/FilterButtonView';
import {CollapsibleList} from '@/components/headers/CollapsibleList';
import {ListCard} from '@/components/lists/ListCard';
import {StatusChip} from '@/components/lists/StatusChip';
import {useLoad} from '@/components/states/useLoad';
import {SetSubjectImage} from '@/components/text/subjects';
import type {MarkEntrySubject} from '@/contract/progress';
import {sameId} from '@/lib/sameId';
import type {ScreenProps} from '@/navigation/params';
import {chipColours} from '@/styling/statusColours';
import {texts} from '@/styling/texts';

import {MarkEntryFilter, type MarkEntryChoice} from './MarkEntryFilter';
import {EnterMarksSubject} from './markEntryService';

const keyOf = ({classid, sectionid, subjectid, termid}: MarkEntrySubject) =>
  [classid, sectionid, subjectid, termid].join(' ');

const answersTo = (entry: MarkEntrySubject, choice: MarkEntryChoice) =>
  (['classid', 'subjectid', 'termid'] as const).every(id => sameId(entry[id], choice[id]));

/** Classes, subjects and terms in which the teacher enters marks. */
export default function MarkEntry({navigation}: ScreenProps<'MarkEntry'>) {
  const {data, ...load} = useLoad(EnterMarksSubject);
  const [choice, setChoice] = useState<MarkEntryChoice>();
  const [isFiltering, setIsFiltering] = useState(false);
  const [opened, setOpened] = useState<string>();
  const entries = data?.exam_activity_array ?? [];
  return (
    <>
      <CollapsibleList
        source={headerPicture}
        text3="Mark Entry"
        onPress={navigation.goBack}
        {...load}
        busyTitle="Loading..."
        rows={choice ? entries.filter(entry => answersTo(entry, choice)) : entries}
        hasRows={entries.length > 0}
        head={
          <View style={styles.head}>
            <Text accessibilityRole="header" style={texts.heading}>
              Subject List
            </Text>
            <FilterButtonView viewHeight={36} onPress={setIsFiltering} />
          </View>
        }
        renderRow={entry => (
          <ListCard
            isRow
            isMarked={keyOf(entry) === opened}
            onPress={() => {
              setOpened(keyOf(entry));
              navigation.navigate('FillMarks', {item: entry});
            }}
          >
            <Image
              source={SetSubjectImage(entry.subjectname)}
              resizeMode="contain"
              style={styles.icon}
            />
            <View style={styles.texts}>
              <Text style={texts.name}>{entry.subjectname || 'Subject:- N/A'}</Text>
              <Text style={texts.detail}>Class: {entry.classname}</Text>
              <Text style={texts.detail}>Unit: {entry.termname}</Text>
              <View style={styles.tags}>
                <StatusChip text="Practical" colours={chipColours.info} />
                <StatusChip text="Theory" colours={chipColours.good} />
              </View>
            </View>
          </ListCard>
        )}
        keyExtractor={keyOf}
        extraData={opened}
        empty={{message: 'No Data Found'}}
      />
      <MarkEntryFilter
        isOpen={isFiltering}
        close={() => setIsFiltering(false)}
        onApply={next => {
          setChoice(next);
          if (next) {
            setOpened(undefined);
          }
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 10,
    marginHorizontal: 16,
  },
  icon: {width: 48, height: 48},
  texts: {flex: 1, gap: 2},
  tags: {flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 6},
});
