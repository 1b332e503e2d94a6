import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import headerPicture from '@/Assets/Images/lesson_planner_header.png';
import {PageFoot} from '@/components/forms/PageFoot';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {CollapsibleList} from '@/components/headers/CollapsibleList';
import {ListCard} from '@/components/lists/ListCard';
import {PersonRow} from '@/components/lists/PersonRow';
import {ShowAlert} from '@/components/popups/ShowAlert';
import {LoadingModal} from '@/components/states/LoadingModal';
import {useUnsent} from '@/components/states/useUnsent';
import {LabelValue} from '@/components/text/LabelValue';
import {LiveText} from '@/components/text/LiveText';
import type {MarkEntryStudent} from '@/contract/progress';
import type {ScreenProps} from '@/navigation/params';
import {useEmployee} from '@/Store/people';
import {lineColours, groundColours} from '@/styling/colours';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';
import {Colors} from '@/styling/variables';

import {MarksDialog} from './MarksDialog';
import {useMarks} from './useMarks';

/** The marks of a class in one subject and term: typed one by one, saved together. */
export default function FillMarks({navigation, route}: ScreenProps<'FillMarks'>) {
  const {item, ...names} = route.params;
  const {currentacademicyearid: academicyearid} = useEmployee();
  const {load, students, markOf, enter, unsaved, isInDoubt, saving, refusal} = useMarks(
    item && {
      academicyearid,
      classid: item.classid,
      sectionid: item.sectionid,
      subjectid: item.subjectid,
      termid: item.termid,
    },
  );
  useUnsent(unsaved > 0);
  const isLarge = useLargeLetters();
  const [edited, setEdited] = useState<MarkEntryStudent>();
  const facts = [
    ['Class :', item?.classname ?? names.class],
    ['Subject :', item?.subjectname ?? names.subject],
    ['Unit :', item?.termname ?? names.unit],
    ['Activity :', names.activity],
  ] as const;
  return (
    <View style={globalStyles.page}>
      <CollapsibleList
        source={headerPicture}
        text3="Fill Marks"
        onPress={navigation.goBack}
        {...load}
        rows={students}
        head={
          <View style={styles.head}>
            <ListCard style={styles.facts}>
              {facts.map(([label, value]) => (
                <View key={label} style={[styles.fact, isLarge && styles.whole]}>
                  <LabelValue label={label} value={value} />
                </View>
              ))}
            </ListCard>
          </View>
        }
        renderRow={student => (
          <PersonRow
            image_url={student.imagepath}
            name={student.name ?? ''}
            lines={[`Adm No.: ${student.enrollmentno ?? ''}`]}
            right={<MarksBox {...markOf(student)} />}
            onPress={() => setEdited(student)}
          />
        )}
        keyExtractor={({studentid, activityid}) => `${studentid} ${activityid}`}
        empty={{message: 'No Data Found'}}
      />
      <PageFoot>
        {refusal ? <LiveText style={styles.refusal}>{refusal}</LiveText> : null}
        {unsaved > 0 && (
          <Text style={styles.count}>
            {unsaved === 1 ? '1 mark is' : `${unsaved} marks are`} not{' '}
            {isInDoubt ? 'confirmed' : 'saved'} yet
          </Text>
        )}
        <PrimaryButton
          buttonTitle="Save"
          onPress={() =>
            unsaved ? void saving.run() : ShowAlert('Please update atleast one student mark')
          }
        />
      </PageFoot>
      {edited && (
        <MarksDialog
          name={edited.name}
          marks={markOf(edited).marks}
          onSubmit={marks => {
            setEdited(undefined);
            enter(edited, marks);
          }}
          onClose={() => setEdited(undefined)}
        />
      )}
      <LoadingModal isModalVisible={saving.busy} title="Loading..." />
    </View>
  );
}

/** The mark in a row; one that the school has yet to get looks different. */
const MarksBox = ({marks, isUnsaved}: {marks: string; isUnsaved: boolean}) => (
  <View
    accessibilityLabel={`${marks || 'No marks'}${isUnsaved ? ', not saved yet' : ''}`}
    style={[styles.box, isUnsaved && styles.unsaved]}
  >
    <Text numberOfLines={1} style={texts.value}>
      {marks}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  head: {paddingBottom: 8},
  facts: {flexDirection: 'row', flexWrap: 'wrap'},
  fact: {flexGrow: 1, flexBasis: '45%'},
  whole: {flexBasis: '100%'},
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 64,
    minHeight: 40,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: lineColours.open,
  },
  unsaved: {
    borderStyle: 'dashed',
    borderColor: Colors.themeWarning,
    backgroundColor: groundColours.notice,
  },
  refusal: {...texts.error, textAlign: 'center'},
  count: {...texts.small, textAlign: 'center'},
});
