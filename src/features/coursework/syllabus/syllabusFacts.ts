import type {ServerAttachment} from '@/contract/common';
import type {StaffSyllabusRecord, SyllabusRecord} from '@/contract/syllabus';
import {formatDay} from '@/lib/dates';
import {matchesText} from '@/lib/matchesText';
import {readStoredFiles} from '@/lib/readStoredFiles';

export const syllabusDay = ({created_on}: SyllabusRecord) => formatDay(created_on, 'DD MMM, YY');

/** The entries whose subject or date, as it is shown, holds the text. */
export const searchSyllabus = (entries: readonly SyllabusRecord[], text: string) =>
  entries.filter(entry =>
    matchesText({subject: entry.subject, day: syllabusDay(entry)}, ['subject', 'day'], text),
  );

/** Its file is named by `path`, which may hold folders, or else by its address. */
export const syllabusFile = ({path, serving_url}: SyllabusRecord): ServerAttachment => ({
  filename: path?.split(/[\\/]/).at(-1),
  cloud_front_serving_url: serving_url,
});

/** The staff's record as the card shows it; an `attachment` that can't be read is no file. */
export const asEntry = (record: StaffSyllabusRecord): SyllabusRecord => {
  const [file] = readStoredFiles(record.attachment);
  return {
    id: record.id,
    subject: record.subjectname,
    created_on: record.createdon,
    description: record.description,
    serving_url: file?.url,
    path: file?.name,
  };
};
