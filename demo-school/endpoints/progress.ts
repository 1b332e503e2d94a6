/*
 * Serves a student's remarks, results, marks, achievements and meeting talks, and an HTML page of
 * marks. The lists are built from samples or arithmetic by functions wrapped in kept, often with
 * the student's profile id deciding what comes out. Handlers and the exported functions work on
 * those lists directly, so a change shows in later replies only as long as kept hands back the
 * same list for the same student. Marks are found by their position: term after term, with the
 * subjects in one fixed order.
 */
import type {Sent} from '../../src/contract/kinds';
import type {studentPtmReply, StudentPtmRecord} from '../../src/contract/meetings';
import type {
  achievementGroupsReply,
  achievementsReply,
  performanceReply,
  resultReply,
  studentRemarksReply,
  subActivityReply,
  subjectPerformanceReply,
  teacherRemarksReply,
  AchievementRecord,
  RemarkRecord,
  ResultRecord,
} from '../../src/contract/progress';
import {currentYear, daysAgo, DMY, schoolYears, today} from '../core/dates';
import {done, filled, inOrder, type Endpoints} from '../core/endpoints';
import {Page} from '../core/replies';
import {refuse} from '../core/request';
import {kept, type School, type Student} from '../core/schools';
import {startingAt as from} from '../core/text';
import {groups, meetings, remarks as sampleRemarks, reports} from '../data/progress';
import {recordOf} from '../data/pupilRecords';
import {pupilWithProfile} from '../data/roster';

/** Also what the staff enter: their requests change the same lists. */
export const remarksOf = kept((student: Student, school: School): RemarkRecord[] =>
  from(sampleRemarks, student.studentprofileid).map(([remarktype, category, remarks], place) => {
    // Spreads the remarks over the staff in steps of three. With profile id 7 and five teachers,
    // the first three remarks go to teachers 2, 0 and 3. The fifth remark gets neither author nor
    // picture.
    const teacher =
      school.teachers[(student.studentprofileid + place * 3) % school.teachers.length]!;
    return {
      ...{remarktype, category, remarks},
      createdby: place === 4 ? '' : teacher.name,
      image_path: place === 4 ? '' : teacher.photo,
      remarksdate: daysAgo(place * 6 + 1).format(DMY),
    };
  }),
);

const subjects = ['English', 'Mathematics', 'Science', 'Social Science', 'Hindi', 'Music'];
/**
 * Counts the limits that the marks exceed and takes the grade at that index. 85 exceeds 70 and 80,
 * so the count is 2 and the grade A2. The comparison is strict: 70 is still B2 and 90 still A2.
 * Blank marks give a blank grade, not B2.
 */
const gradeOf = (marks: string | number) =>
  marks === ''
    ? ''
    : ['B2', 'B1', 'A2', 'A1'][[70, 80, 90].filter(least => Number(marks) > least).length];

type Marks = {subject: string; termname: string; marks: string | number; maxmarks: number};

/** Also what teachers enter: '' where they took a mark back. */
export const marksOf = kept((student: Student): Marks[] =>
  ['Term I', 'Term II'].flatMap((termname, term) =>
    subjects.map((subject, place) => {
      // The remainder keeps marks from 62 to 98. For profile id 10, Science in Term II gives 62 +
      // (70 + 22 + 5) % 37 = 85.
      const marks = 62 + ((student.studentprofileid * 7 + place * 11 + term * 5) % 37);
      return {subject, termname, marks, maxmarks: 100};
    }),
  ),
);

const resultsOf = kept((student: Student): Record<string, ResultRecord[]> => {
  // Takes up to five reports for the present year (back is 0). For the year before it begins one
  // sample later, takes up to three and dates them 365 days earlier.
  const of = (back: number) =>
    from(reports, back ? 1 : 0)
      .slice(0, back ? 3 : 5)
      .map(([reportname, days, kind]) => {
        // A kind that begins with a slash gives a path with a leading slash, the others a relative
        // one, so both forms reach the app.
        const slash = kind.startsWith('/') ? '/' : '';
        // Each run of other characters becomes one hyphen: Annual Report Card turns into
        // Annual-Report-Card.
        const name = reportname.replace(/[^\w]+/g, '-');
        return {
          reportname,
          publishdate: daysAgo(days + 365 * back).format(DMY),
          report: kind.endsWith('pdf')
            ? `${slash}files/${name}.pdf`
            : `${slash}reports/marks?of=${student.studentprofileid}&title=${encodeURIComponent(reportname)}`,
        };
      });
  // Relies on the order of schoolYears: the second entry is taken as the last year and the third
  // as the current one.
  const [, last, current] = schoolYears();
  return {[current!.id]: of(0), [last!.id]: of(1)};
});

/** A new report of the present year. */
export const publishResult = (student: Student, reportname = 'Annual Report Card') => {
  // The new report goes to the top. The list is there only if currentYear has the same id as the
  // third entry of schoolYears, under which resultsOf stored it.
  resultsOf(student)[currentYear().id]!.unshift({
    reportname,
    publishdate: today().format(DMY),
    report: `reports/marks?of=${student.studentprofileid}&title=${encodeURIComponent(reportname)}`,
  });
};

/**
 * Group ids count up from 40, and the dates go further back with each group and entry: the third
 * entry of the second group lies 20 + 31 + 86 = 137 days back.
 */
const achievementsOf = kept((student: Student) =>
  from(groups, student.studentprofileid).map(([name, list], group) => ({
    id: 40 + group,
    name,
    list: list.map(([only_activity_name, level, position_no, description], place) => ({
      ...{only_activity_name, level, position_no, description},
      activity_date: daysAgo(20 + group * 31 + place * 43).format(DMY),
    })) as AchievementRecord[],
  })),
);

/** Many more achievements in a student's first group. */
export const setAchievements = (student: Student, count = 1) => {
  // This is the list that both achievement requests read, so the count and the entries grow
  // together.
  const {list} = achievementsOf(student)[0]!;
  const samples = [...list];
  list.push(
    ...Array.from({length: count}, (_, place) => {
      // Goes round the samples, so with three of them the fourth addition copies the first and
      // gets the suffix 4. The group must hold at least one entry to copy from.
      const one = samples[place % samples.length]!;
      return {
        ...one,
        only_activity_name: `${one.only_activity_name} ${place + 1}`,
        activity_date: daysAgo(place % 240).format(DMY),
      };
    }),
  );
};

/** What was said about the student; the teachers' talks of today join it. */
export const meetingsOf = kept((student: Student): StudentPtmRecord[] =>
  from(meetings, student.studentprofileid).map(
    ([who, teacher_remark, parent_remark, recommendation]) => ({
      ...{teacher_remark, parent_remark, recommendation},
      ptmattendby: who === 'mother' ? 2 : 1,
    }),
  ),
);

/**
 * Finds the student's record by profile id. Callers go on with the result unchecked, so refuse has
 * to end the request and must not return.
 */
const pupil = (school: School, profile: string) =>
  recordOf(pupilWithProfile(school, profile) ?? refuse(404, 'There is no such student'), school);

/**
 * Turns each sign into its numeric entity, such as < into &#60;. It is done in one pass, so the
 * ampersands of new entities are not escaped again.
 */
const escaped = (text: string) => text.replace(/[&<>"]/g, sign => `&#${sign.charCodeAt(0)};`);

export const progress: Endpoints = {
  open: {
    // A browser opens it without the app's token.
    'GET reports/marks': ({school, query}) => {
      const student = pupil(school, filled(query, 'of'));
      const lines = marksOf(student)
        .slice(0, subjects.length)
        .map(
          ({subject, maxmarks, marks}) =>
            `<tr><td>${subject}<td>${maxmarks}<td>${escaped(String(marks))}<td>${gradeOf(marks)}`,
        );
      return new Page(`<!doctype html><html lang="en"><meta charset="utf-8"><title>Report</title>
<style>body{font:18px/1.5 sans-serif;margin:40px;color:#0f2641}table{border-collapse:collapse;width:100%}
td,th{border:1px solid #c5d3e0;padding:12px;text-align:left}th{background:#eaf7fe}</style>
<h1>${escaped(filled(query, 'title'))}</h1><p>${student.studentname}, class ${student.classname}</p>
<table><tr><th>Subject<th>Maximum<th>Marks<th>Grade${lines.join('')}</table>`);
    },
  },
  student: {
    'GET api/mobile/studentRemarks': ({
      school,
      student,
      query,
    }): Sent<typeof studentRemarksReply> => {
      inOrder(query, 'studentprofileid', 'academicyearid');
      return {...done, data: {studentdailyremarks: remarksOf(student, school)}};
    },
    'GET api/mobile/studentResult': ({student, query}): Sent<typeof resultReply> => {
      inOrder(query, 'studentprofileid', 'academicyearid');
      // A year without results gives an empty list, not an error.
      return {...done, data: {resultdata: resultsOf(student)[query.academicyearid!] ?? []}};
    },
    'GET api/mobile/studentPerformance': ({student, query}): Sent<typeof performanceReply> => {
      inOrder(query, 'studentprofileid', 'academicyearid', 'studentid');
      // Both lists below keep the order of marksOf, so entries at the same index belong together.
      // The activity id 700 + place carries that index to getSubActivityDetails.
      const all = marksOf(student);
      return {
        ...done,
        data: {
          analysis_data: {
            // Some classes have no parts.
            subactivityshow: student.studentprofileid % 3 !== 1,
            detaildata: all.map(({subject, termname, marks}) => ({
              ...{subjectname: subject, termname, grade: gradeOf(marks)},
            })),
          },
          // The last subject has no marks yet.
          analysis_performence_data: all.slice(0, -1).map(({marks}, place) => ({
            marksgrade: [{data: marks === '' ? '' : `${marks}%`, activityid: 700 + place}],
          })),
        },
      };
    },
    'GET api/mobile/getSubjectPerformance': ({
      student,
      query,
    }): Sent<typeof subjectPerformanceReply> => {
      inOrder(query, 'studentprofileid', 'academicyearid', 'studentid');
      const subjectsMarks = marksOf(student).map(each => ({...each, grade: gradeOf(each.marks)}));
      return {...done, data: {subjectsMarks}};
    },
    'GET api/mobile/getSubActivityDetails': ({student, query}): Sent<typeof subActivityReply> => {
      inOrder(query, 'studentid', 'activityid');
      // Undoes the numbering of studentPerformance: 707 becomes 7, which is Mathematics in Term
      // II. An id that is no number or out of range finds no record and is refused.
      const place = Number(query.activityid) - 700;
      const record = marksOf(student)[place] ?? refuse(404, 'There is no such activity');
      const marks = Number(record.marks);
      // Splits the marks 80 to 20 over the parts. For 85 the paper gets 68, and the remaining 17
      // are halved into 8 and 9; rounding one half down and the other up keeps the sum at 85.
      const written = Math.round(marks * 0.8);
      const parts = [
        {activity: 'Written Paper', max_marks: 80, marks: Math.min(written, 80)},
        {activity: 'Project', max_marks: 10, marks: Math.floor((marks - written) / 2)},
        {activity: 'Notebook', max_marks: 10, marks: Math.ceil((marks - written) / 2)},
      ];
      // Index 5 in either term is Music, which has no parts, so the app also meets an empty list.
      return {...done, data: {modalboxdata: place % subjects.length === 5 ? [] : parts}};
    },
    'GET api/mobile/studentAchievement': ({
      student,
      query,
    }): Sent<typeof achievementGroupsReply> => {
      inOrder(query, 'studentprofileid', 'academicyearid');
      const activity_group_list = achievementsOf(student).map(({id, name, list}) => ({
        ...{activity_group_name: name, activitygroupid: id, activitycount: list.length},
      }));
      return {...done, data: {activity_group_list}};
    },
    'GET api/mobile/studentachivementlist': ({student, query}): Sent<typeof achievementsReply> => {
      inOrder(query, 'studentprofileid', 'activitygroupid', 'academicyearid');
      // The query holds text while the group ids are numbers, hence the comparison as text.
      const group = achievementsOf(student).find(({id}) => String(id) === query.activitygroupid);
      return {
        ...done,
        data: {activity_array: group?.list ?? refuse(404, 'There is no such group')},
      };
    },
    'GET api/mobile/studentptmdetails': ({student}): Sent<typeof studentPtmReply> => ({
      ...done,
      data: {
        ptm_details_list: meetingsOf(student),
        ptmattendbylist: [
          {id: '1', name: student.parent_obj?.fathername},
          {id: '2', name: student.parent_obj?.mothername},
          {id: '3', name: 'Guardian'},
        ],
      },
    }),
  },
  staff: {
    'POST api/employee/studentRemarks': ({school, fields}): Sent<typeof studentRemarksReply> => {
      // The year must be sent but selects nothing; the remarks are not divided by year.
      filled(fields, 'academicyearid');
      const student = pupil(school, filled(fields, 'studentprofileid'));
      return {...done, data: {studentdailyremarks: remarksOf(student, school)}};
    },
    'GET api/employee/DailyRemarkServices': ({school}): Sent<typeof teacherRemarksReply> => {
      // The first teacher of the school stands for the one who asks. Remarks are matched by name,
      // so those with a blank author drop out.
      const me = school.teachers[0]!.name;
      const teacherdailyremarks = school.accounts
        .flatMap(({students}) => students)
        .flatMap(student => remarksOf(student, school))
        .filter(({createdby}) => createdby === me);
      return {...done, data: {teacherdailyremarks}};
    },
  },
};
