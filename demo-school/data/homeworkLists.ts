import type {HomeworkRecord} from '../../src/contract/coursework';
import {daysAgo, DMY} from '../core/dates';
import {attachment} from '../core/files';
import {kept, type School, type Student} from '../core/schools';
import {asHtml} from '../core/text';
import {answers, homework as samples, remarks} from './homework';

/**
 * What the list sends; besides, the day it was set in a form that can be compared, and when the pupil
 * opened it.
 */
export type Kept = HomeworkRecord & {setOn: string; seenAt?: string};

/** The ids of one owner's homework begin with the number of that pupil or section. */
export const recordOf = (
  school: School,
  owner: number,
  place: number,
  days: number,
  sample = samples[place % samples.length]!,
): Kept => {
  const {subject, title, text, files = [], due} = sample;
  const teacher = school.teachers[subject]!;
  const day = daysAgo(days);
  const html = text.startsWith('<') ? text : asHtml(text);
  const isWanted = due !== undefined;
  // Whatever is older than a week was handed in, but for every seventh.
  const isIn = isWanted && days > 7 && place % 7 !== 0;
  const handedIn = day.add(1, 'day').hour(17).minute(40);
  return {
    id: owner * 10_000 + place,
    assignmentname: title,
    subjectname: teacher.subject,
    date: day.format('DD MMM,YY'),
    setOn: day.format('YYYY-MM-DD'),
    deadlinedate: typeof due === 'number' ? day.add(due, 'day').format(DMY) : '',
    deadlinetime: typeof due === 'number' && place % 2 ? '18:00' : '',
    description: html,
    description_wh: html,
    status: isIn ? 'Submit' : 'Not Submit',
    submission_required: isWanted,
    submission_date_time: isIn ? handedIn.format(`${DMY} HH:mm`) : '',
    createdbyname: teacher.name,
    createdbyimage: place % 5 === 3 ? '' : teacher.photo,
    attachment_array: {image_array: files.map(attachment)},
    ...(isIn && {
      student_submit_homework_data: {
        description: answers[place % answers.length],
        remarks: remarks[place % remarks.length],
        image_array: place % 2 ? [attachment('science-fair.png')] : [],
      },
    }),
  };
};

/** Five weeks, two each day, newest first; but the second of a day comes after the next day's first. */
export const homeworkOf = kept((student: Student, school: School): Kept[] =>
  Array.from({length: 50}, (_, place) => {
    const day = Math.floor(place / 2) - (place % 2 && place > 1 ? 1 : 0);
    return recordOf(school, student.studentprofileid, place, Math.floor(day * 1.4));
  }),
);

/** Many more of them, spread over the days before today. */
export const setHomework = (school: School, student: Student, count = 1) => {
  const list = homeworkOf(student, school);
  const first = list.length;
  list.push(
    ...Array.from({length: count}, (_, index) =>
      recordOf(school, student.studentprofileid, first + index, Math.floor(index / 8)),
    ),
  );
};
