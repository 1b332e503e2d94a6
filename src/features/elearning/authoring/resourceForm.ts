import type {Schema} from '@/components/forms/useForm';
import type {Choice, Switch} from '@/contract/common';
import type {LearningResource} from '@/contract/elearning';
import {readStoredFiles} from '@/lib/readStoredFiles';
import {sameId} from '@/lib/sameId';
import type {PickedFile} from '@/platform/pickedFile';

import type {ResourceType} from './resourceSaves';

export const scheduled = 3;

export const scheduleTypes: Choice[] = [
  {id: 2, name: 'Publish'},
  {id: 1, name: 'Un-publish'},
  {id: scheduled, name: 'Schedule'},
];

type CommentChoice = Choice & {value: Switch};

export const commentChoices: CommentChoice[] = [
  {id: 1, name: 'Yes', value: true},
  {id: 0, name: 'No', value: false},
];

/** What the fields hold. */
export type ResourceInput = {
  title: string;
  url: string;
  schedule?: Choice;
  day: string;
  comment?: CommentChoice;
  description: string;
  file?: PickedFile;
};

export const rules: Partial<Schema<ResourceInput>> = {
  day: [
    ['Select Schedule Date', (day, {schedule}) => day !== '' || !sameId(schedule?.id, scheduled)],
  ],
};

/** Where the record of each kind keeps what the form calls by one name. */
const recordFields: Record<
  ResourceType,
  {
    title: Extract<keyof LearningResource, `${string}title`>;
    url: 'url' | 'web_address_url';
    path?: 'audio_file_path' | 'document_path';
  }
> = {
  Video: {title: 'videotitle', url: 'url'},
  Audio: {title: 'audiotitle', url: 'url', path: 'audio_file_path'},
  Document: {title: 'documenttitle', url: 'url', path: 'document_path'},
  WebLink: {title: 'webtitle', url: 'web_address_url'},
};

/** A resource as the form begins with it: none for a new one. The server tells no planned day. */
export const inputOf = (type: ResourceType, record?: LearningResource): ResourceInput => {
  const fields = recordFields[type];
  const required = record?.comment_required;
  return {
    title: record?.[fields.title] ?? '',
    url: record?.[fields.url] ?? '',
    schedule: scheduleTypes.find(({id}) => sameId(id, record?.schedule_type)),
    day: '',
    // The server gets its own value back until somebody chooses.
    comment: record && {...commentChoices[required ? 0 : 1]!, value: required ?? ''},
    description: record?.description ?? '',
  };
};

/** The stored file of a resource: what goes back to the server, and its name for the eye. */
export const storedFile = (type: ResourceType, record: LearningResource = {}) => {
  const {path} = recordFields[type];
  const text = (path && record[path]) ?? '';
  return {takesFile: Boolean(path), path: text, name: readStoredFiles(text)[0]?.name};
};
