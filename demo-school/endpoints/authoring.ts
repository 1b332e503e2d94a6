/*
 * Lets teachers read and change the learning content: classes, subjects, chapters, topics,
 * subtopics and the resources on them. It keeps no content of its own but works on the objects
 * that contentOf returns, which is why the lists are changed in place and never replaced. Reading
 * goes through named or levelAt to a level and from there to its children or shelves. Writing goes
 * through saveLevel for the levels and saveResource for videos, audio, documents and links, and
 * both take new ids from the same counter.
 */
import type {
  econtentChaptersReply,
  econtentClassesReply,
  econtentSubjectsReply,
  econtentSubtopicsReply,
  econtentTopicsReply,
  ResourceKind,
  resourcesReply,
} from '../../src/contract/elearning';
import type {Sent} from '../../src/contract/kinds';
import {currentYear, DMY, now} from '../core/dates';
import {done, filled, inOrder, onlyFields, type Call, type Endpoints} from '../core/endpoints';
import {keepUpload} from '../core/files';
import {refuse} from '../core/request';
import {kept, type School} from '../core/schools';
import {classNames} from '../data/people';
import {classesAround} from '../data/roster';
import {
  contentOf,
  joined,
  levelAt,
  named,
  replyOf,
  shelfOf,
  type KeptResource,
  type Level,
  type Shelf,
} from './elearning';

type Values = Record<string, unknown>;

/**
 * An object and not a bare number, so that newId can raise the value that is kept for the school.
 * The first id handed out is 900001, and levels and resources share the sequence.
 */
const lastId = kept(() => ({value: 900_000}));
const newId = (school: School) => ++lastId(school).value;

/**
 * The class id may arrive as text, while the map has numbers as keys; without Number the lookup
 * would miss.
 */
const subjectsIn = (school: School, classid: unknown) =>
  contentOf(school).get(Number(classid)) ?? refuse(404, 'There is no such class');

/**
 * One flat list over all classes and subjects, because requests for topics and resources name a
 * chapter without its class.
 */
const chaptersOf = (school: School) =>
  [...contentOf(school).values()].flat().flatMap(({chapters}) => chapters);

/**
 * Gives true or refuses, so callers can ignore the result. The id is compared as text, the form in
 * which the field arrives.
 */
const thisYear = (fields: Values, name: string) =>
  filled(fields, name) === String(currentYear().id) ||
  refuse(400, 'The content of this year is kept here, and no other');

/** Adds a chapter, topic or subtopic to its list, or changes one of them. */
const saveLevel = (call: Call, list: Level[], what: string, ...names: string[]) => {
  const {school, fields} = call;
  // Without a description the old one stays.
  const told = fields.description === undefined ? [] : ['description'];
  // The description is on the list of expected fields only if it came, so that leaving it out is
  // not an error.
  onlyFields(fields, 'name', ...told, ...names);
  const {id, description, chapter_no} = fields as Record<string, string>;
  const name = String(fields.name).trim() || refuse(422, `Please enter the name of the ${what}`);
  // An empty id asks for a new level, any other has to be found in this very list.
  const old = id === '' ? undefined : named(list, String(id));
  // The level being changed is left out of the comparison, so it can be saved under its own name
  // or with other capitals. "algebra" still collides with another level called "Algebra".
  if (list.some(one => one !== old && one.name.toLowerCase() === name.toLowerCase())) {
    return {success: false, message: `There is a ${what} of this name already`};
  }
  // Holds only what was sent. A key with the value undefined would wipe out the old text in
  // Object.assign, so missing fields must be absent here.
  const texts = {
    name,
    ...(told.length && {description}),
    ...(chapter_no !== undefined && {chapter_no}),
  };
  // Changing the old object in place keeps its id, its children and its resources.
  if (old) {
    Object.assign(old, texts);
  } else {
    // The list belongs to the parent level, so pushing to it is all it takes for the new one to
    // show up in later replies.
    list.push({id: newId(school), below: [], holds: 'nothing', ...texts});
  }
  return done;
};

/** What each kind calls its values, in the order in which they have to arrive. */
const forms = {
  video: `videoid videochapterId videotopicId videosubtopicId videodescription videourl videotitle
    video_schedule_type videoscheduledate comment_required classid subjectid`,
  audio: `audioid audiochapterId audiotopicId audiosubtopicId audiodescription audiourl subjectid
    classid audiotitle audio_schedule_type audioscheduledate audio_comment_required
    audio_file_oldfilepath file`,
  document: `documentid documentchapterId documenttopicId documentsubtopicId documentdescription
    documenturl documenttitle document_schedule_type documentscheduledate document_comment_required
    document_file_oldfilepath file`,
  link: `webchapterId webtopicId websubtopicId description url webtitle webcontent_schedule_type
    webcontentscheduledate webcontent_comment_required`,
};

/** Reads the value whose name ends like this; the names are known to be right. */
const reader = (fields: Values) => (ending: RegExp) =>
  String(Object.entries(fields).find(([name]) => ending.test(name))?.[1] ?? '');

/**
 * Makes the handler for one kind of resource. It checks the fields, finds the shelf of the deepest
 * level named, and then changes the resource there or adds one.
 */
const saveResource = (kind: ResourceKind) => (call: Call) => {
  const {school, fields, files, names} = call;
  const order = forms[kind].split(/\s+/);
  if (kind === 'link') {
    // A link's form has two possible names for its id, so it isn't in the fixed list. It has to go
    // in front, as the id is read from the first name below.
    order.unshift('id' in fields ? 'id' : 'webcontentId');
  }
  // Comparing the joined names checks three things at once: nothing missing, nothing extra, and
  // the right order. The reader below depends on that order.
  if (names.join(' ') !== order.join(' ')) {
    refuse(400, `The fields must be ${order.join(', ')}`);
  }
  const read = reader(fields);
  const id = String(fields[order[0]!]);
  const title = read(/title$/);
  // An empty text or "0" becomes 0 and is then stored as ''.
  const schedule = Number(read(/schedule_type$/)) || '';
  const day = read(/scheduledate$/);
  if (!title.trim()) {
    refuse(422, 'Please enter a title');
  }
  // Type 3 is the one that needs a day.
  if (schedule === 3 && !day) {
    refuse(422, 'Please choose the day on which it is to be published');
  }
  // The topic's id comes before the subtopic's.
  const [topicid, subtopicid] = [read(/topicId$/), read(/subtopicId$/)];
  // The deepest id that was filled in decides the type: with chapter and topic but no subtopic it
  // is 'topic'.
  const place = {
    type: subtopicid ? 'subtopic' : topicid ? 'topic' : 'chapter',
    ...{chapterid: read(/chapterId$/), topicid, subtopicid},
  };
  // The last level on the path is the one that holds the resource. This has to be the kept list
  // itself, since the push below changes it.
  const shelf = shelfOf(levelAt(chaptersOf(school), place).at(-1)!)[kind];
  // The search covers this one shelf only, so a change cannot move a resource to another level.
  const old = id ? shelf.find(one => String(one.id) === id) : undefined;
  if (id && !old) {
    refuse(404, 'This resource stands in another place');
  }
  const [file] = files;
  // A new upload takes the place of the old file; without one the path sent along is stored again.
  // A form with no such field gives ''.
  const path = file ? JSON.stringify(keepUpload(school, file)) : read(/oldfilepath$/);
  const address = read(/url$/);
  // Each kind has its own names for title and file. All four records are built, but only the one
  // for this kind is used.
  const own: Record<ResourceKind, KeptResource> = {
    video: {videotitle: title, url: address},
    audio: {audiotitle: title, url: address, audio_file_path: path},
    document: {documenttitle: title, url: address, document_path: path},
    link: {webtitle: title, web_address_url: address},
  };
  const record = {
    ...own[kind],
    description: read(/description$/),
    schedule_type: schedule,
    scheduledate: day,
    comment_required: /^(true|1)$/.test(read(/comment_required$/)) ? 1 : 0,
  };
  // The id and the creation time are not part of the record, so a change leaves both as they were.
  if (old) {
    Object.assign(old, record);
  } else {
    shelf.push({id: newId(school), created_on: now().format(`${DMY} HH:mm`), ...record});
  }
  return done;
};

/** A level's resources as the staff see them: where each one stands, and its day in another form. */
const staffShelf = (level: Level, topic_id: number | '', sub_topic_id: number | ''): Shelf => {
  // Takes the publishing day out and turns the creation time into a date with the year first:
  // "05-03-2024 10:30" becomes "2024-03-05".
  const told = ({scheduledate: _, created_on, ...one}: KeptResource): KeptResource => ({
    ...one,
    ...{topic_id, sub_topic_id},
    created_on: created_on?.slice(0, 10).split('-').reverse().join('-'),
  });
  const {document, video, audio, link} = shelfOf(level);
  return {
    document: document.map(told),
    video: video.map(told),
    audio: audio.map(told),
    link: link.map(told),
  };
};

/**
 * Keeps a level's children and its other inner fields out of the lists.
 */
const described = ({id, name, description}: Level) => ({id, name, description});

/** The learning content as its teachers see it: the same chapters that students open. */
export const authoring: Endpoints = {
  staff: {
    'GET api/employee/ElearningClasses': ({school}): Sent<typeof econtentClassesReply> => ({
      ...done,
      data: {
        class_arary: classesAround(school).map(id => ({
          ...{id, name: classNames[id - 101]!},
          subject_count: contentOf(school).get(id)!.length,
        })),
      },
    }),
    'GET api/employee/ElearningSubjects': ({school, query}): Sent<typeof econtentSubjectsReply> => {
      inOrder(query, 'classid');
      return {
        ...done,
        data: {
          subject_array: subjectsIn(school, query.classid).map(({id, name, chapters}) => ({
            ...{id, name},
            subject_count: chapters.length || '',
          })),
        },
      };
    },
    'POST api/employee/ElearningChapterDetails': ({
      school,
      fields,
    }): Sent<typeof econtentChaptersReply> => {
      onlyFields(fields, 'classid', 'subjectid', 'academicyearid');
      thisYear(fields, 'academicyearid');
      const {chapters} = named(subjectsIn(school, fields.classid), String(fields.subjectid));
      // A chapter without a number of its own gets its place in the list, counted from 1.
      return {
        ...done,
        data: {
          chapter_arary: chapters.map((chapter, place) => ({
            ...described(chapter),
            chapter_no: chapter.chapter_no ?? place + 1,
          })),
        },
      };
    },
    'POST api/employee/ElearningTopicDetails': ({
      school,
      fields,
    }): Sent<typeof econtentTopicsReply> => {
      onlyFields(fields, 'chapterid');
      const {below} = named(chaptersOf(school), String(fields.chapterid));
      return {...done, data: {topic_array: below.map(described)}};
    },
    'POST api/employee/ElearningSubTopicDetails': ({
      school,
      fields,
    }): Sent<typeof econtentSubtopicsReply> => {
      onlyFields(fields, 'topicid');
      // A topic is looked for across all chapters, since the request names nothing above it.
      const topics = chaptersOf(school).flatMap(({below}) => below);
      const {below} = named(topics, String(fields.topicid));
      return {...done, data: {subtopic_array: below.map(described)}};
    },
    'POST api/employee/ElearningResourceDetails': ({
      school,
      fields,
    }): Sent<typeof resourcesReply> => {
      const isSubtopic = fields.type === 'subtopic';
      // A request for a subtopic comes without the year; for the other types the year must be
      // there and be the current one.
      const year = isSubtopic ? [] : ['academicyearid'];
      onlyFields(fields, 'chapterid', 'topicid', 'subtopicid', 'type', ...year);
      year.forEach(name => thisYear(fields, name));
      // Levels below the one asked for are undefined, and the choice that follows goes from the
      // deepest upwards.
      const [chapter, topic, subtopic] = levelAt(chaptersOf(school), fields);
      const shelves = subtopic
        ? [staffShelf(subtopic, topic!.id, subtopic.id)]
        : topic
          ? // A topic's page also lists what belongs to its subtopics.
            [
              staffShelf(topic, topic.id, ''),
              ...topic.below.map(one => staffShelf(one, topic.id, one.id)),
            ]
          : [staffShelf(chapter!, '', '')];
      return replyOf(joined(shelves), String(fields.type));
    },
    'POST api/employee/AddChapter': call => {
      const {school, fields} = call;
      // The year is checked before anything is looked up or changed; here its field has a plural
      // name.
      thisYear(fields, 'academicyearids');
      const {chapters} = named(subjectsIn(school, fields.classid), String(fields.subjectid));
      const names = ['subjectid', 'classid', 'chapter_no', 'academicyearids', 'id'];
      return saveLevel(call, chapters, 'chapter', ...names);
    },
    'POST api/employee/AddTopic': call => {
      // What is passed on is the chapter's own list of topics, so saveLevel adds to the content
      // itself.
      const {below} = named(chaptersOf(call.school), String(call.fields.chapterid));
      return saveLevel(call, below, 'topic', 'chapterid', 'id');
    },
    'POST api/employee/AddSubTopic': call => {
      const topics = chaptersOf(call.school).flatMap(({below}) => below);
      const {below} = named(topics, String(call.fields.topicid));
      return saveLevel(call, below, 'subtopic', 'topicid', 'id');
    },
    'POST api/employee/AddVideo': saveResource('video'),
    'POST api/employee/AddAudio': saveResource('audio'),
    'POST api/employee/AddDocument': saveResource('document'),
    'POST api/employee/AddWebContent': saveResource('link'),
  },
};
