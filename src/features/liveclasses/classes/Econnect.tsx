/*
 * Shows the student's online classes in three tabs and lets a running one be joined.
 * `useLiveClasses` supplies one list for each tab, with rows and load state, and `textsOf` turns a
 * record into the words on its card. Joining goes through `joinClass`, with a modal over the
 * screen until it is done.
 */
import {useEffect, useState} from 'react';
import {View} from 'react-native';

import noClasses from '@/Assets/Images/E-connect/EconnectNDF.png';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {TabPages} from '@/components/lists/TabPages';
import {ListBody} from '@/components/states/ListBody';
import {LoadingModal} from '@/components/states/LoadingModal';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import type {LiveClassRecord} from '@/contract/liveclasses';
import {formatDay, formatTime} from '@/lib/dates';
import type {ScreenProps} from '@/navigation/params';
import {startMeetingSdk} from '@/platform/meeting';
import {useStudent} from '@/Store/people';
import {globalStyles} from '@/styling/shared';

import {ClassCard, type ClassTexts} from './ClassCard';
import {joinClass} from './joinClass';
import {useLiveClasses} from './useLiveClasses';

/**
 * The order must match that of the lists from `useLiveClasses`, since tab and list are paired by
 * place alone.
 */
const tabs = ['Today', 'Upcoming', 'Completed'];
/**
 * The place of "Completed" in `tabs`; it has to move along if the tabs are reordered.
 */
const completed = 2;

const empty = {
  imgSource: noClasses,
  heading: 'E-connect Not Found !',
  subheading: 'What you’re looking for hasn’t been added yet, so check back soon.',
};

/**
 * The record's `subject` is the topic on the card, while the subject comes from `subjectName`.
 * `||` lets an empty teacher's name become "NA" too, which `??` would not.
 */
const textsOf = (lesson: LiveClassRecord): ClassTexts => ({
  subject: lesson.subjectName ?? '',
  topic: lesson.subject ?? '',
  description: lesson.description ?? '',
  time: formatTime(lesson.meeting_start_time) ?? 'NA',
  date: formatDay(lesson.meeting_date, 'DD MMM, YY', 'NA'),
  teacher: lesson.employeename || 'NA',
});

/** The online classes of the student; one that runs can be joined. */
export default function Econnect({navigation}: ScreenProps<'Econnect'>) {
  const {studentname = ''} = useStudent();
  const lists = useLiveClasses();
  const [isJoining, setIsJoining] = useState(false);
  // The empty list of dependencies starts the SDK once, after the screen first appears, and not
  // with each poll that redraws it.
  useEffect(startMeetingSdk, []);

  // `joinClass` catches a refusal by the meeting SDK and shows its own message, so the modal is
  // taken away after that case as well.
  const join = async (lesson: LiveClassRecord) => {
    setIsJoining(true);
    await joinClass(lesson, studentname);
    setIsJoining(false);
  };

  return (
    <View style={globalStyles.page}>
      <ActionHeader heading={useFeatureTitle('econnect')} navigation={navigation} />
      <TabPages tabs={tabs}>
        {lists.map((list, tab) => (
          <ListBody
            key={tab}
            {...list}
            empty={empty}
            renderRow={(lesson, index) => {
              // A missing flag counts as not live. A live class can be joined in any tab; one that
              // is not live shows a disabled button under "Today" and "Upcoming", and none under
              // "Completed".
              const isLive = lesson.is_start_meeting ?? false;
              return (
                <ClassCard
                  {...textsOf(lesson)}
                  index={index}
                  isLive={isLive}
                  canJoin={isLive || tab !== completed}
                  onJoin={isLive ? () => void join(lesson) : undefined}
                />
              );
            }}
          />
        ))}
      </TabPages>
      <LoadingModal isModalVisible={isJoining} title="Joining..." />
    </View>
  );
}
