import type {ImageSourcePropType} from 'react-native';

import {SetSubjectImage} from '@/components/text/subjects';
import type {Id} from '@/contract/common';
import type {EcontentChapter} from '@/contract/elearning';
import type {AppNavigation} from '@/navigation/params';
import {getColor} from '@/styling/statusColours';

import type {ContentLevel} from './enterLevel';
import {ElearningChapterDetails, ElearningClasses, ElearningSubjects} from './econtentService';

/** A class, a subject or a chapter. */
type ContentRecord = EcontentChapter & {subject_count?: Id};

/** Where a list stands: what its route was given, as far down as it is. */
export type ContentPlace = {
  className?: string;
  subject_count?: Id;
  classid?: Id;
  subjectName?: string;
  subjectid?: Id;
};

export type RowLook = {
  name: string;
  detail?: string;
  picture?: ImageSourcePropType;
  edge?: string;
};

type ContentListTable = {
  title: string;
  heading: (at: ContentPlace) => string;
  none: string;
  request: (at: ContentPlace, academicyearid?: Id) => Promise<ContentRecord[] | undefined>;
  /** what its rows are */
  level: ContentLevel;
  look: (record: ContentRecord, place: number) => RowLook;
  open: (navigation: AppNavigation, record: ContentRecord, at: ContentPlace) => void;
  /** the form of a record, or of a new one; without it the list can only be read */
  edit?: (navigation: AppNavigation, record: ContentRecord | undefined, at: ContentPlace) => void;
};

/** The three lists on the way to a chapter, by their routes. */
export const contentLists: Record<
  'TeacherCreateChapter' | 'ElearingSubject' | 'SubjectListElearning',
  ContentListTable
> = {
  TeacherCreateChapter: {
    title: 'E-learning',
    heading: () => 'Classes',
    none: 'No class found',
    request: async () => (await ElearningClasses()).data?.class_arary,
    level: 'classid',
    look: ({name = '', subject_count = 0}, place) => ({
      name: `${name} | ${subject_count}`,
      edge: getColor(place).textColor,
    }),
    open: (navigation, {id, name = '', subject_count}) =>
      navigation.navigate('ElearingSubject', {className: name, subject_count, classid: id}),
  },
  ElearingSubject: {
    title: 'E-Learning',
    heading: ({className, subject_count = 0}) => `${className}-${subject_count}`,
    none: 'No subject found',
    request: async ({classid = ''}) => (await ElearningSubjects(classid)).data?.subject_array,
    level: 'subjectid',
    look: ({name = '', subject_count}) => ({
      name,
      detail: `${subject_count || 0} Chapters`,
      picture: SetSubjectImage(name),
    }),
    open: (navigation, {id, name = ''}, {className = '', classid = ''}) =>
      navigation.navigate('SubjectListElearning', {
        className,
        classid,
        subjectName: name,
        subjectid: id,
      }),
  },
  SubjectListElearning: {
    title: 'Chapters',
    heading: ({className, subjectName}) => `${className} - ${subjectName}`,
    none: 'No chapter found',
    request: async ({classid = '', subjectid = ''}, academicyearid) =>
      (await ElearningChapterDetails({classid, subjectid, academicyearid})).data?.chapter_arary,
    level: 'chapterid',
    look: ({name = ''}, place) => ({name, edge: getColor(place).textColor}),
    open: (navigation, chapter) =>
      navigation.navigate('TeacherSubjectSummary', {
        data: chapter,
        subjectName: chapter.name ?? '',
      }),
    edit: (navigation, chapter, {classid = '', subjectid = ''}) =>
      navigation.navigate('CreateSubjectElearning', {
        classid,
        subjectid,
        isEdit: Boolean(chapter),
        ...(chapter && {
          chapter_no: chapter.chapter_no,
          chapter_name: chapter.name,
          description: chapter.description,
          id: chapter.id,
        }),
      }),
  },
};
