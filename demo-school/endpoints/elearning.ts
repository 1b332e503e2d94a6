import dayjs from 'dayjs';

import type {
  chaptersReply,
  LearningResource,
  ResourceKind,
  resourcesReply,
  subjectsReply,
} from '../../src/contract/elearning';
import type {Sent} from '../../src/contract/kinds';
import {daysAgo, DMY, today} from '../core/dates';
import {
  done,
  filled,
  inOrder,
  onlyFields,
  required,
  type Endpoints,
  type OutsideCall,
  type SharedCall,
} from '../core/endpoints';
import {attachment, fileAt} from '../core/files';
import {Redirect} from '../core/replies';
import {refuse} from '../core/request';
import {kept, type School} from '../core/schools';
import {startingAt} from '../core/text';
import {generalKnowledge, oddResources, quizRounds, subjectsOf} from '../data/elearning';
import {classNames} from '../data/people';

/** A chapter, topic or subtopic as the school keeps it. */
export type Level = {
  id: number;
  name: string;
  description?: string;
  chapter_no?: string;
  below: Level[];
  holds?: 'many' | 'odd' | 'nothing';
};
type Subject = {id: number; classid: number; name: string; chapters: Level[]};

/** "Topic (subtopic; subtopic)" */
const outline = /^([^(]+?)(?: \((.+)\))?$/;

const describe = (name: string, place: number) =>
  [
    undefined,
    `what ${name.toLowerCase()} means, with examples from everyday life and a few questions to think about before the next lesson begins`,
    'short notes and exercises',
  ][place % 3];

/** The subjects of each class, by the class's id: also what teachers change. */
export const contentOf = kept((school: School) => {
  let lastId = 2000 + school.facts.slug.length;
  const level = (name: string, place: number): Level => ({
    ...{id: ++lastId, name, below: []},
    description: describe(name, place),
  });
  const chapterOf = (line: string, place: number) => {
    const [name = '', topics = ''] = line.split(': ');
    const below = topics.split(' | ').map((text, at) => {
      const [, topic = text, subtopics] = outline.exec(text) ?? [];
      return {...level(topic, at), below: subtopics?.split('; ').map(level) ?? []};
    });
    // The second chapter of each subject also has what should not be there, but is at every school.
    return {...level(name, place), below, ...(place === 1 && {holds: 'odd' as const})};
  };
  return new Map(
    classNames.map((_, index): [number, Subject[]] => {
      const classid = 101 + index;
      const subjects = subjectsOf(index + 1).map(([name, ...lines], place): Subject => {
        const own = startingAt(lines, index).slice(0, 5);
        // All classes of a stage learn Hindi together, as a class of its own.
        return {
          id: classid * 10 + place,
          classid: name === 'Hindi' ? 190 : classid,
          name,
          chapters: own.map(chapterOf),
        };
      });
      const rounds = quizRounds.map(level);
      const quiz = {...level('The Great School Quiz', 0), below: rounds, holds: 'many' as const};
      const large = {id: classid * 10 + 9, classid, name: 'General Knowledge'};
      const chapters = [quiz, ...generalKnowledge.slice(1).map(chapterOf)];
      return [classid, [...subjects, {...large, chapters}]];
    }),
  );
});

/** The day from which a planned one is published stays with the school. */
export type KeptResource = LearningResource & {scheduledate?: string};
export type Shelf = Record<ResourceKind, KeptResource[]>;

/** YouTube's ids have eleven signs. */
const filmId = (seed: number) => `demo${String(seed).padStart(7, '0')}`;

/** Made-up resources that carry a name; `round` numbers them for a chapter that has many. */
const resourcesFor = (name: string, seed: number, round = 0): Shelf => {
  const mark = round ? ` ${round}` : '';
  const made = (days: number, time: string) => ({
    description: [
      `For everybody who wants to look at “${name}” once more.`,
      'Ten minutes are enough. Write down what you don’t understand and ask in the next lesson.',
      '',
    ][(seed + days) % 3],
    created_on: `${daysAgo(days + (seed % 40)).format(DMY)}${time && ` ${time}`}`,
  });
  const file = (fileName: string) => JSON.stringify(attachment(fileName));
  const slug = name.replace(/[^\w]+/g, '-');
  const documents = [
    [`${name}: worksheet`, file(`${slug}-worksheet.pdf`)],
    [`${name}: summary`, file(`${slug}-summary.txt`)],
    ...(round ? [] : [['Poster for the classroom', file('science-fair.png')]]),
  ];
  const films = [
    [`${name} in five minutes`, `https://www.youtube.com/watch?v=${filmId(seed + round)}&t=30s`],
    [`${name}: the lesson`, `https://youtu.be/${filmId(seed)}`],
    ['Try it at home', fileAt('bouncing-ball.mp4')],
  ];
  const links = [
    [`More about ${name}`, 'greenvalley.example/library'],
    ['Questions and answers', fileAt(`${slug}-questions.html`)],
  ];
  return {
    document: documents.map(([title, document_path], at) => ({
      ...{documenttitle: title + mark, document_path},
      ...made(at * 3, '10:15'),
    })),
    video: films.map(([title, url], at) => ({
      ...{videotitle: title + mark, url},
      ...made(at * 5 + 1, at ? '09:40' : ''),
    })),
    audio: [
      {
        ...{audiotitle: `${name}, read aloud${mark}`, audio_file_path: file('morning-song.wav')},
        ...made(2, '14:05'),
      },
    ],
    link: links.map(([title, web_address_url], at) => ({
      ...{webtitle: title + mark, web_address_url},
      ...made(at + 4, '16:30'),
    })),
  };
};

const odd = (): Shelf => ({
  document: oddResources.document.map(([documenttitle, document_path, url]) => ({
    ...{documenttitle, document_path, url},
  })),
  video: oddResources.video.map(([videotitle, url]) => ({videotitle, url})),
  audio: oddResources.audio.map(([audiotitle, audio_file_path, url]) => ({
    ...{audiotitle, audio_file_path, url},
  })),
  link: oddResources.link.map(([webtitle, web_address_url]) => ({webtitle, web_address_url})),
});

const kinds = ['document', 'video', 'audio', 'link'] as const;

export const joined = (shelves: readonly Shelf[]): Shelf => ({
  document: shelves.flatMap(({document}) => document),
  video: shelves.flatMap(({video}) => video),
  audio: shelves.flatMap(({audio}) => audio),
  link: shelves.flatMap(({link}) => link),
});

/** What hangs on a chapter, topic or subtopic. */
export const shelfOf = kept((level: Level): Shelf => {
  const shelf = filledShelf(level);
  kinds.forEach((kind, at) =>
    shelf[kind].forEach((one, place) =>
      Object.assign(one, {id: level.id * 10_000 + at * 1000 + place, schedule_type: 2}),
    ),
  );
  return shelf;
});

const filledShelf = ({id, name, holds}: Level): Shelf => {
  if (holds === 'nothing') {
    return {document: [], video: [], audio: [], link: []};
  }
  const own = resourcesFor(name, id);
  if (holds === 'many') {
    return joined(Array.from({length: 100}, (_, round) => resourcesFor(name, id, round + 1)));
  }
  return holds === 'odd' ? joined([own, odd()]) : id % 4 ? own : {...own, audio: [], link: []};
};

/** What students see: hidden resources never, planned ones from their day on. */
const published = (shelf: Shelf) => {
  const isOut = ({schedule_type, scheduledate}: KeptResource) =>
    schedule_type === 2 ||
    (schedule_type === 3 && !dayjs(scheduledate?.split('-').reverse().join('-')).isAfter(today()));
  return Object.fromEntries(kinds.map(kind => [kind, shelf[kind].filter(isOut)])) as Shelf;
};

/** Some replies count in text or not at all, and a kind without resources may lack its list. */
export const replyOf = (shelf: Shelf, type: string): Sent<typeof resourcesReply> => {
  const count = (list: LearningResource[]) =>
    type === 'subtopic' ? undefined : type === 'topic' ? String(list.length) : list.length;
  const list = (rows: LearningResource[]) => (rows.length ? rows : undefined);
  return {
    ...done,
    data: {
      documentlist: list(shelf.document),
      videolist: list(shelf.video),
      audiolist: list(shelf.audio),
      webcontentlist: list(shelf.link),
      documentcount: count(shelf.document),
      videocount: count(shelf.video),
      audiocount: count(shelf.audio),
      weblinkcount: count(shelf.link),
    },
  };
};

export const named = <One extends {id: number}>(list: readonly One[], id: string | undefined) =>
  list.find(one => String(one.id) === id) ?? refuse(404, `There is no ${id ?? 'such'} here`);

/** The ids that each level needs; the others are sent empty. */
const levels: Record<string, readonly string[]> = {
  chapter: ['chapterid'],
  topic: ['chapterid', 'topicid'],
  subtopic: ['chapterid', 'topicid', 'subtopicid'],
};

const placeNames = ['chapterid', 'topicid', 'subtopicid'];

/** The chapter that a request names and, as far down as its `type` goes, the topic and subtopic. */
export const levelAt = (chapters: Level[], fields: Record<string, unknown>): Level[] => {
  const type = required(fields, 'type');
  const needed = levels[type] ?? refuse(400, 'The type must be chapter, topic or subtopic');
  placeNames.forEach(name =>
    needed.includes(name)
      ? filled(fields, name)
      : required(fields, name) && refuse(400, `The ${name} of a ${type} must be empty`),
  );
  let below = chapters;
  return needed.map(name => {
    const level = named(below, String(fields[name]));
    below = level.below;
    return level;
  });
};

/** YouTube's place: a picture of each film, but for those that have gone. */
export const filmPictures = {
  vi: ({path}: OutsideCall) => {
    const film = /^vi\/demo(\d{7})\/default\.jpg$/.exec(path)?.[1] ?? refuse(404, 'No such film');
    const pictures = ['science-fair', 'art-exhibition', 'tree-planting', 'book-fair', 'annual-day'];
    return new Redirect(fileAt(`${pictures[Number(film) % pictures.length]}.png`));
  },
};

/** A student's own subjects, for the staff those of all classes. */
const subjectsFor = ({school, student}: SharedCall) =>
  student
    ? (contentOf(school).get(student.classid as number) ?? [])
    : [...contentOf(school).values()].flat();

export const elearning: Endpoints = {
  student: {
    'GET api/mobile/studentlmssubject': ({school, student, query}): Sent<typeof subjectsReply> => {
      inOrder(query, 'studentid', 'academicyearid');
      const subjects = contentOf(school).get(student.classid as number) ?? [];
      const counts = subjects.map(({id, name, chapters}, place) => [
        id,
        // Nobody has counted these yet.
        name === 'Value Education'
          ? undefined
          : place % 2
            ? String(chapters.length)
            : chapters.length,
      ]);
      return {
        ...done,
        data: {
          subjectlist: subjects.map(({id, name, classid}) => ({id, name, classid})),
          chaptercount: Object.fromEntries(counts),
        },
      };
    },
  },
  shared: {
    'GET api/mobile/studentlmssubjectchapter': (call): Sent<typeof chaptersReply> => {
      const {query} = call;
      inOrder(query, 'subjectid', 'classid');
      const subject = named(subjectsFor(call), query.subjectid);
      if (String(subject.classid) !== query.classid) {
        refuse(400, 'This subject belongs to another class');
      }
      return {
        ...done,
        data: {
          chapterlist: subject.chapters.map(({id, name, below}) => ({
            ...{id, name},
            topiclist: below.map(topic => ({
              ...{id: topic.id, chapter_id: id, name: topic.name, description: topic.description},
              subtopiclist: topic.below.length
                ? topic.below.map(({id, name, description}) => ({id, name, description}))
                : undefined,
            })),
          })),
        },
      };
    },
    'GET api/mobile/studentlmsresourcedetails': (call): Sent<typeof resourcesReply> => {
      const {query} = call;
      onlyFields(query, ...placeNames, 'type');
      const chapters = subjectsFor(call).flatMap(subject => subject.chapters);
      const level = levelAt(chapters, query).at(-1)!;
      return replyOf(published(shelfOf(level)), query.type!);
    },
  },
};
