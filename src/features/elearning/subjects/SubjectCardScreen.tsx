/*
 * Shows the chapters of the one subject that the route carries. useChapters is called here and not
 * in the list, because the heading's count needs the chapters too.
 */
import {View} from 'react-native';

import {ActionHeader} from '@/components/headers/ActionHeader';
import type {ScreenProps} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';

import {LevelHeading} from '../levels/LevelHeading';
import {SubjectChapterList} from './SubjectChapterList';
import {useChapterCountText, useChapters} from './useChapters';

/** One subject with its chapters. */
export default function SubjectCardScreen({navigation, route}: ScreenProps<'SubjectCardScreen'>) {
  const {data: subject} = route.params;
  const chapters = useChapters(subject);
  // The server's count wins; until it or the chapters are there, the text reads "0 Chapters".
  const count = useChapterCountText(subject, chapters.chapters);
  return (
    <View style={globalStyles.page}>
      <ActionHeader heading="Details" navigation={navigation} />
      <SubjectChapterList
        {...chapters}
        subject={subject}
        navigation={navigation}
        head={<LevelHeading name={subject.name} detail={count} subjectName={subject.name} />}
      />
    </View>
  );
}
