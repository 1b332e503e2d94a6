import type {ReactElement} from 'react';

import arrow from '@/Assets/Images/arrowRightLight.png';
import {ListBody} from '@/components/states/ListBody';
import type {LearningSubject} from '@/contract/elearning';
import type {AppNavigation} from '@/navigation/params';

import {ChapterCard} from './ChapterCard';
import type {useChapters} from './useChapters';

type Props = ReturnType<typeof useChapters> & {
  subject: LearningSubject;
  navigation: AppNavigation;
  /** what the page says of the subject, above its chapters */
  head: ReactElement;
};

/** The chapters of a subject. What `useChapters` gives is handed in, since the page's search needs it too. */
export const SubjectChapterList = ({subject, chapters, navigation, ...list}: Props) => (
  <ListBody
    key={subject.id} // another subject's begin at their top
    {...list}
    inPlace
    rows={chapters}
    renderRow={(chapter, place) => (
      <ChapterCard
        data={chapter}
        navigation={navigation}
        serialNo={place + 1}
        subjectName={subject.name}
        iconSource={arrow}
      />
    )}
  />
);
