import type {FormPart} from '@/services/http/uploadForm';

import * as econtent from './econtentService';
import {inputOf, rules, scheduleTypes, storedFile} from './resourceForm';
import {mayEdit, placeOf} from './resourcePlace';
import {resourceSaves, type ResourceValues} from './resourceSaves';

jest.mock('./econtentService');

const values: ResourceValues = {
  id: '',
  chapterid: 7,
  topicid: 8,
  subtopicid: '',
  description: 'For Monday',
  url: 'school.example',
  title: 'Rivers',
  schedule_type: 2,
  scheduledate: '',
  comment_required: false,
  classid: '',
  subjectid: '',
  oldfilepath: '{"filename":"rivers.pdf"}',
  file: '',
};

it('sends the parts of a sound in the order that the school reads, with an empty file when there is no new one', async () => {
  await resourceSaves.Audio({...values, id: 5});
  const [parts] = jest.mocked(econtent.AddAudio).mock.lastCall as [FormPart[]];
  expect(parts.map(([name, value]) => `${name}=${String(value)}`)).toEqual([
    'audioid=5',
    'audiochapterId=7',
    'audiotopicId=8',
    'audiosubtopicId=',
    'audiodescription=For Monday',
    'audiourl=school.example',
    'subjectid=',
    'classid=',
    'audiotitle=Rivers',
    'audio_schedule_type=2',
    'audioscheduledate=',
    'audio_comment_required=false',
    'audio_file_oldfilepath={"filename":"rivers.pdf"}',
    'file=',
  ]);
});

it.each([
  ['', 'webcontentId', 'id'],
  [5, 'id', 'webcontentId'],
])('names the id of a link %j as %s', async (id, name, other) => {
  await resourceSaves.WebLink({...values, id});
  const [link] = jest.mocked(econtent.AddWebContent).mock.lastCall!;
  expect(link).toHaveProperty(name, id);
  expect(link).not.toHaveProperty(other);
});

it.each([
  ['video', 'chapter', '', '', true],
  ['video', 'chapter', 8, '', false],
  ['video', 'topic', 8, '', true],
  ['video', 'topic', 8, 9, false],
  ['video', 'subtopic', 8, 9, true],
  ['video', 'topic', undefined, undefined, false],
  ['document', 'topic', 8, 9, true],
] as const)(
  'a %s on the page of a %s, of topic %j and subtopic %j',
  (type, level, topic_id, sub_topic_id, isEdited) => {
    expect(mayEdit({type, topic_id, sub_topic_id}, level)).toBe(isEdited);
  },
);

it('leaves what is corrected where it stands, and puts what is new onto the page', () => {
  const page = {topicid: 8, subtopic: ''};
  expect(placeOf(page, {topic_id: 8, sub_topic_id: 9})).toEqual({topicid: 8, subtopicid: 9});
  expect(placeOf({topicid: 8, subtopic: 9}, {topic_id: 8, sub_topic_id: ''}).subtopicid).toBe('');
  expect(placeOf(page)).toEqual({topicid: 8, subtopicid: ''});
  expect(placeOf(page, {})).toEqual({topicid: 8, subtopicid: ''});
});

it('begins with what the record holds; a planned one needs its day again', () => {
  const record = {
    audiotitle: 'Rivers',
    schedule_type: '3',
    comment_required: 0,
    audio_file_path: '{"filename":"a.wav"}',
  };
  const input = inputOf('Audio', record);
  expect(input).toMatchObject({
    title: 'Rivers',
    schedule: {name: 'Schedule'},
    comment: {name: 'No', value: 0},
  });
  expect(storedFile('Audio', record)).toMatchObject({path: record.audio_file_path, name: 'a.wav'});
  expect(storedFile('Document', {document_path: '{}'}).name).toBeUndefined();
  const [, holds] = rules.day![0]!;
  expect(holds('', input)).toBe(false);
  expect(holds('05-03-2026', input)).toBe(true);
  expect(holds('', {...input, schedule: scheduleTypes[0]})).toBe(true);
});
