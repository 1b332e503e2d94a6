/*
 * Serves a teacher's diary of what was taught and the dated plans of each chapter. Both rest on
 * the same tree, where a chapter's `below` holds topics and a topic's `below` holds subtopics.
 * Handlers resolve the section first, then a subject within its class, then chapters by the
 * subject's name. The diary is an array per section that saving changes in place and reading
 * filters by subject and day, so it too depends on `kept` returning the same array. Plans are
 * computed for each request and are not stored here.
 */
import type {ApiReply} from '../../src/contract/common';
import type {Sent} from '../../src/contract/kinds';
import type {
  diaryTopicsReply,
  lessonPlanReply,
  plannerClassesReply,
  plannerSectionsReply,
  plannerSubjectsReply,
  teacherDiariesReply,
  teacherDiaryEntry,
} from '../../src/contract/lessons';
import {currentYear, daysAgo, DMY, readDay, today} from '../core/dates';
import {done, filled, inOrder, onlyFields, required, type Endpoints} from '../core/endpoints';
import {refuse} from '../core/request';
import {kept, type School} from '../core/schools';
import {classNames} from '../data/people';
import {classesAround, sectionOf, sectionsOf, subjectsOf, type Section} from '../data/roster';
import {contentOf, type Level} from './elearning';

/**
 * The subject and the date are there to find entries by; the reply leaves both out.
 */
type Entry = Sent<typeof teacherDiaryEntry> & {subjectid: string; date: string};
type Taught = {chapter: Level; topic: Level; subtopic: Level};

/**
 * Ids are compared as text, since the rows may hold numbers while a query holds strings.
 */
const named = <Row extends {id: unknown}>(rows: readonly Row[], id: unknown, what: string): Row =>
  rows.find(row => String(row.id) === String(id)) ?? refuse(404, `There is no such ${what}`);

const sectionNamed = (school: School, id: unknown) =>
  sectionOf(school, id) ?? refuse(404, 'There is no such section');

/** Each subject ends with a revision, which has no topics. */
const revision = (subjectid: number): Level => ({
  id: 800_000 + subjectid,
  name: 'Revision',
  below: [],
});

/** What a class learns in a subject of its timetable. "Computer Science", for one, has no chapters. */
const chaptersOf = (school: School, {classid}: Section, subjectname: string) => {
  // The timetable's subject and the content's subject are joined by name, so the two spellings
  // have to agree exactly.
  const subject = contentOf(school)
    .get(classid)
    ?.find(({name}) => name === subjectname);
  // The revision goes into a new array, not into the shared content. A subject that is unknown or
  // has no chapters gets an empty list, without a revision.
  return subject?.chapters.length ? [...subject.chapters, revision(subject.id)] : [];
};

/**
 * One row per subtopic. A chapter without topics, such as the revision, or a topic without
 * subtopics yields no row and so can't be written in the diary.
 */
const taughtIn = (chapters: readonly Level[]): Taught[] =>
  chapters.flatMap(chapter =>
    chapter.below.flatMap(topic => topic.below.map(subtopic => ({chapter, topic, subtopic}))),
  );

const about = ({chapter, topic, subtopic}: Taught) => ({
  ...{chapter_id: chapter.id, chapter_name: chapter.name},
  ...{topic_id: topic.id, topic_name: topic.name},
  ...{subtopic_id: subtopic.id, sub_topicname: subtopic.name},
});

const statuses: Record<string, string> = {1: 'In Process', 2: 'Completed'};

/**
 * The percentage keeps the type it came in, number or text; only the status id is turned into a
 * number.
 */
const covered = (statusid: string, percent: number | string) => ({
  ...{coverage_statusid: Number(statusid), coverage_status: statuses[statusid]},
  coverage_per: percent,
});

/** On which day what was covered; on all others the diary is empty. */
const written = [
  {daysBack: 0, ...covered('1', 60), remark: 'Two groups still have to show their charts.'},
  {daysBack: 1, ...covered('2', '100'), remark: 'Went well, also for those who were ill.'},
  {daysBack: 1, ...covered('1', 25), remark: null},
  {daysBack: 4, ...covered('2', 100), remark: ''},
];

/** The diary of a section. */
const diaryOf = kept((section: Section, school: School): Entry[] =>
  subjectsOf(school, section.classid).flatMap(({id, name}, subject) => {
    const taught = taughtIn(chaptersOf(school, section, name));
    // The slice guarantees that `taught[place]` exists: with two subtopics only the first two
    // facts are used, with none the subject has no entries. `place` stays below 4, so the factor
    // 10 keeps subjects apart: section 12, subject index 3, place 1 gives 12031.
    return written.slice(0, taught.length).map(({daysBack, ...facts}, place) => ({
      id: section.id * 1000 + subject * 10 + place,
      ...{subjectid: String(id), subjectname: name},
      date: daysAgo(daysBack).format(DMY),
      ...about(taught[place]!),
      ...facts,
    }));
  }),
);

/**
 * An object and not a bare number, so that raising `value` is remembered between calls. The first
 * new entry gets 7000001.
 */
const lastId = kept(() => ({value: 7_000_000}));

const allChapters = (school: School) =>
  [...contentOf(school).values()].flat().flatMap(({chapters}) => chapters);

/** What the diary's lists hold of a level. */
const choicesBelow = (level?: Level): Sent<typeof diaryTopicsReply> => ({
  ...done,
  topic_array: level?.below.map(({id, name}) => ({id, name})) ?? [],
});

/**
 * The order matters: the save handler demands a value in the first nine, while `remark`, `date`
 * and `id` stand after them. An empty `id` means a new entry.
 */
const saved =
  `sectionid subjectid employeeid chapterid topicid subtopicid coverage_statusid coverage_per
  academicyearid remark date id`.split(/\s+/);

/** Every pair of status and coverage, as schools write them: by numbers and by texts. */
const plans = [
  {chapter_coverage_status_id: 2, coverage_percentage: '100.0'},
  {chapter_coverage_status_id: '2', coverage_percentage: 90},
  {chapter_coverage_status_id: 1, coverage_percentage: 100},
  {chapter_coverage_status_id: 1, coverage_percentage: 75.6},
  {chapter_coverage_status_id: '1', coverage_percentage: '0'},
];

/** The last plan has neither dates nor topics yet. */
const planned = ({name, below}: Level, place: number) => {
  const plan = plans[place % plans.length]!;
  // The text '0' marks the open plan, and the comparison is strict, so a number 0 in `plans` would
  // not count as open. With five plans, the chapters at places 4, 9, 14 and so on are open.
  const isOpen = plan.coverage_percentage === '0';
  // Each chapter starts 14 days after the one before and ends 12 days after its start. Place 0
  // runs from 40 to 28 days ago, place 2 from 12 days ago to today, and place 3 starts in 2 days.
  const day = (more: number) => daysAgo(40 - (place % 30) * 14 - more).format('DD MMM, YYYY');
  // Topics start at 0, 3, 6 or 9 days into the chapter and last 2 more, so the latest ends on day
  // 11, within the chapter. The third topic has empty dates. All topics of the first two chapters
  // have status 2; in later ones only the first topic does.
  return {
    name,
    chapter_fromdate: isOpen ? '' : day(0),
    chapter_enddate: isOpen ? null : day(12),
    ...plan,
    topic_array: isOpen
      ? []
      : below.map((topic, at) => ({
          topicname: topic.name,
          topic_fromdate: at === 2 ? '' : day((at % 4) * 3),
          topic_enddate: at === 2 ? '' : day((at % 4) * 3 + 2),
          topic_coverage_status_id: place < 2 || at === 0 ? 2 : 1,
        })),
  };
};

/** The sections "E" have no plans yet. */
const planSubjects = (school: School, query: Record<string, string>) => {
  const section = sectionNamed(school, query.sectionid);
  if (String(section.classid) !== query.classid) {
    refuse(400, 'This section belongs to another class');
  }
  // Also empty when the content has nothing for this class, so callers get a list in either case.
  return section.name === 'E' ? [] : (contentOf(school).get(section.classid) ?? []);
};

/** The teacher's diary, and the plans of what is taught when. */
export const lessons: Endpoints = {
  staff: {
    'GET api/employee/LMSTeacherDiaries': ({school, query}): Sent<typeof teacherDiariesReply> => {
      inOrder(query, 'subjectid', 'sectionid', 'date');
      // Called only for its check. The entries are filtered by the date's text, which has to match
      // the form they are stored in.
      readDay(query.date!);
      const section = sectionNamed(school, query.sectionid);
      const subject = named(subjectsOf(school, section.classid), query.subjectid, 'subject');
      return {
        ...done,
        chapter_array: chaptersOf(school, section, subject.name).map(({id, name}) => ({
          chapterid: id,
          chaptername: name,
        })),
        teacher_diaries_array: diaryOf(section, school)
          .filter(({subjectid, date}) => subjectid === query.subjectid && date === query.date)
          .map(({subjectid: _subject, date: _date, ...entry}) => entry),
      };
    },
    'GET api/employee/LMSTopicDetails': ({school, query}): Sent<typeof diaryTopicsReply> => {
      inOrder(query, 'chapterid');
      // The revision is not among these chapters, so its id finds nothing and gives an empty list
      // of topics instead of a refusal.
      return choicesBelow(allChapters(school).find(({id}) => String(id) === query.chapterid));
    },
    'GET api/employee/LMSSubTopicDetails': ({school, query}): Sent<typeof diaryTopicsReply> => {
      inOrder(query, 'topicid');
      const topics = allChapters(school).flatMap(({below}) => below);
      // Unlike an unknown chapter above, an unknown topic is refused with 404.
      return choicesBelow(named(topics, query.topicid, 'topic'));
    },
    'POST api/employee/updateLMSTeacherDiaries': ({school, employee, fields}): ApiReply => {
      onlyFields(fields, ...saved);
      const values = Object.fromEntries(saved.map(name => [name, required(fields, name)]));
      saved.slice(0, 9).forEach(name => filled(fields, name));
      const {employeeid, academicyearid, coverage_statusid = '', date = '', id} = values;
      if (employeeid !== String(employee.id) || academicyearid !== String(currentYear().id)) {
        refuse(400, 'Only your own diary of this school year is open');
      }
      // The coverage is tested on the raw field, because it has to arrive as a number and not as
      // text.
      if (!(coverage_statusid in statuses) || typeof fields.coverage_per !== 'number') {
        refuse(400, 'The coverage must have a known status and a number');
      }
      if (readDay(date).isAfter(today())) {
        refuse(422, 'The diary has no page for a day to come');
      }
      const section = sectionNamed(school, values.sectionid);
      const subject = named(subjectsOf(school, section.classid), values.subjectid, 'subject');
      // All three ids have to match in one row, so a subtopic sent with another topic or chapter
      // is refused even if each id exists.
      const matter =
        taughtIn(chaptersOf(school, section, subject.name)).find(
          ({chapter, topic, subtopic}) =>
            [chapter.id, topic.id, subtopic.id].join() ===
            [values.chapterid, values.topicid, values.subtopicid].join(),
        ) ?? refuse(400, 'This is not taught here');
      const diary = diaryOf(section, school);
      // An id that is not in this section's diary is refused here, before anything is changed.
      const old = id ? named(diary, id, 'entry') : undefined;
      // An entry may be saved again on its own day, because `old` is left out by identity. Any
      // other entry with the same subtopic and date blocks the save, and the reply then says so
      // with `success: false` instead of a refusal.
      if (
        diary.some(
          one => one !== old && one.date === date && one.subtopic_id === matter.subtopic.id,
        )
      ) {
        return {
          success: false,
          message: `“${matter.subtopic.name}” stands in the diary of this day`,
        };
      }
      // An edited entry keeps its id; the counter rises only when there is no old one.
      const entry = {
        id: old?.id ?? ++lastId(school).value,
        ...{subjectid: String(subject.id), subjectname: subject.name, date},
        ...about(matter),
        ...covered(coverage_statusid, fields.coverage_per as number),
        remark: values.remark,
      };
      if (old) {
        // Overwrites the object that already stands in the diary, so it keeps its place in the
        // array.
        Object.assign(old, entry);
      } else {
        diary.push(entry);
      }
      return done;
    },
    'GET api/employee/LPClasses': ({school}): Sent<typeof plannerClassesReply> => ({
      ...done,
      class_array: classesAround(school).map(id => ({id, name: classNames[id - 101]!})),
    }),
    'GET api/employee/LPClassSections': ({school, query}): Sent<typeof plannerSectionsReply> => {
      inOrder(query, 'classid');
      return {
        ...done,
        section_array: sectionsOf(school)
          .filter(({classid}) => String(classid) === query.classid)
          .map(({id, name}) => ({id, name})),
      };
    },
    'GET api/employee/LPSubjects': ({school, query}): Sent<typeof plannerSubjectsReply> => {
      inOrder(query, 'classid', 'sectionid');
      // A count of 0 becomes undefined, which JSON leaves out. The revision is not counted, as
      // these chapters come straight from the content.
      return {
        ...done,
        subject_array: planSubjects(school, query).map(({id, name, chapters}) => ({
          ...{subjectid: id, name},
          chaptercount: chapters.length || undefined,
        })),
      };
    },
    'GET api/employee/LPSubjectChapterDetails': ({school, query}): Sent<typeof lessonPlanReply> => {
      inOrder(query, 'classid', 'sectionid', 'subjectid');
      // For a section without plans the list of subjects is empty, so any subject id ends in a 404
      // here.
      const {chapters} = named(planSubjects(school, query), query.subjectid, 'subject');
      return {...done, chapter_array: chapters.map(planned)};
    },
  },
};
