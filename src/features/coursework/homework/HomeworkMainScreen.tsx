import type {FlashListRef} from '@shopify/flash-list';
import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import successIcon from '@/Assets/Images/success-icon.png';
import {AttachmentListModal} from '@/components/files/AttachmentListModal';
import {useToldElsewhere} from '@/components/forms/useToldElsewhere';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {TabRow} from '@/components/lists/TabRow';
import {useFieldInSight} from '@/components/lists/useFieldInSight';
import {SelectedDateStrip} from '@/components/popups/SelectedDateStrip';
import {withoutCapitals} from '@/components/states/BodyState';
import {ListBody} from '@/components/states/ListBody';
import {LoadingModal} from '@/components/states/LoadingModal';
import {SuccessModal} from '@/components/states/SuccessModal';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import {useMasterData} from '@/components/states/useMasterData';
import {useStoredList} from '@/components/states/useStoredList';
import type {Id, ServerAttachment} from '@/contract/common';
import type {ScreenProps} from '@/navigation/params';
import {useAppSelector} from '@/Store/hooks';
import {homework as slice} from '@/Store/slices/homework';
import {globalStyles} from '@/styling/shared';

import {HomeworkCard} from './HomeworkCard';
import {allSubjects, filesOf, isNarrowed, rowsByDay, type HomeworkRow} from './homeworkFacts';
import {HomeworkFilterModal, type HomeworkFilter} from './HomeworkFilterModal';
import {fetchHomework, fetchHomeworkfilter, type Condition} from './homeworkService';
import {emptyHomework} from './noHomework';
import {useHomeworkAnswer} from './useHomeworkAnswer';

/** What the list was last asked for; each new `turn` asks again. */
type Asked = {condition: Condition; filter?: HomeworkFilter; turn: number};

const ask = ({condition, filter}: Asked) =>
  filter
    ? fetchHomeworkfilter(filter.period.from, filter.period.to, condition, filter.subjects)
    : fetchHomework('', condition);

/** The student's homework by the day it was set; each is read and answered in its card. */
export default function HomeworkMainScreen({navigation}: ScreenProps<'HomeworkMainScreen'>) {
  const heading = useFeatureTitle('homework');
  const [asked, setAsked] = useState<Asked>({condition: 0, turn: 0});
  const {condition, filter, turn} = asked;
  const [taps, setTaps] = useState(0);
  const askFor = (next: Omit<Asked, 'turn'>) => setAsked({...next, turn: turn + 1});

  const submission = useAppSelector(state => state.homework.submitHomework);
  const [seenSubmission, setSeenSubmission] = useState(submission);
  if (submission !== seenSubmission) {
    setSeenSubmission(submission);
    askFor({condition: 0});
  }

  const {rows, ...list} = useStoredList({
    request: () => ask(asked),
    rowsOf: reply => reply.data?.homework_array ?? [],
    stored: state => state.homework.homeworkData,
    store: slice.actions.setHomework,
    deps: [turn],
    keeps: condition === 0 && !filter,
  });
  const {student_subject_array = []} = useMasterData().masterData;
  const [subjects, setSubjects] = useState([allSubjects]);
  const [isFiltering, setIsFiltering] = useState(false);
  const toggleFilter = () => setIsFiltering(!isFiltering);

  const [opened, setOpened] = useState<readonly Id[]>([]);
  const toggle = (id: Id) =>
    setOpened(opened.includes(id) ? opened.filter(one => one !== id) : [...opened, id]);
  const [files, setFiles] = useState<ServerAttachment[]>();
  const {answerTo, sending} = useHomeworkAnswer('HomeworkMainScreen', {
    onFailed: () => void list.reload({isQuiet: true}),
  });
  useToldElsewhere(sending.refusal, 'Your answer was not sent.', heading);
  const listRef = useRef<FlashListRef<HomeworkRow>>(null);

  return (
    <View style={globalStyles.page}>
      <ActionHeader heading={heading} navigation={navigation} onFilterPress={toggleFilter} />
      <TabRow
        tabs={['All', 'Pending', 'Submitted']}
        selected={condition}
        onSelect={index => {
          setTaps(taps + 1);
          askFor({condition: index as Condition});
        }}
      />
      <View {...useFieldInSight(listRef)} style={globalStyles.mainView}>
        <ListBody
          {...list}
          // After each tap on a tab the list begins at its top, and "All" shows its stored rows at once.
          key={`${condition} ${taps}`}
          inPlace
          listRef={listRef}
          rows={rowsByDay(rows, subjects)}
          renderRow={row =>
            'day' in row ? (
              <View style={styles.day}>
                {row.day !== '' && <SelectedDateStrip selectedDate={row.day} />}
              </View>
            ) : (
              <HomeworkCard
                homework={row.homework}
                isOpen={opened.includes(row.homework.id)}
                onToggle={() => toggle(row.homework.id)}
                onFilesPress={() => setFiles(filesOf(row.homework))}
                answer={answerTo(row.homework)}
              />
            )
          }
          keyExtractor={row => ('day' in row ? `day ${row.day}` : String(row.homework.id))}
          // An open card is never reused for another homework: its field keeps the keyboard.
          getItemType={row =>
            'day' in row ? 'day' : opened.includes(row.homework.id) ? row.homework.id : 'homework'
          }
          empty={withoutCapitals(emptyHomework(isNarrowed(subjects, filter?.period)))}
        />
      </View>
      <HomeworkFilterModal
        isModalVisible={isFiltering}
        toggleModal={toggleFilter}
        allSubjects={student_subject_array}
        onApply={chosen => {
          setSubjects(chosen.subjects);
          askFor({condition, filter: chosen});
        }}
      />
      <AttachmentListModal
        isModalVisible={files !== undefined}
        toggleModal={() => setFiles(undefined)}
        data={files}
      />
      <LoadingModal isModalVisible={sending.busy} title={sending.busyTitle ?? 'Sending...'} />
      <SuccessModal
        isModalVisible={sending.done}
        source={successIcon}
        title="Homework Sent Successfully"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  day: {marginTop: 14, marginHorizontal: 16, marginBottom: -5},
});
