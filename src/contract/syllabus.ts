import {fileText, nonZeroText} from './common';
import {id, list, record, reply, text, type Of} from './kinds';

/** One subject's syllabus for a class. */
export const syllabusRecord = record(
  {
    subject: text,
    /** "DD-MM-YYYY" */
    created_on: text,
    description: text,
    /** the address of its file; empty when it has none */
    serving_url: nonZeroText,
    path: text,
  },
  {id},
);
export interface SyllabusRecord extends Of<typeof syllabusRecord> {}

export const syllabusReply = reply(record({syllabus_array: list(syllabusRecord)}));

/** One subject's syllabus for a section, as the staff edit it. */
export const staffSyllabusRecord = record(
  {
    academicyearid: id,
    classid: id,
    classname: text,
    sectionid: id,
    subjectid: id,
    subjectname: text,
    description: text,
    /** "DD-MM-YYYY" */
    createdon: text,
    /** JSON text of its one file, with `filename` and `servingUrl`; it goes back as it came */
    attachment: fileText,
  },
  {id},
);
export interface StaffSyllabusRecord extends Of<typeof staffSyllabusRecord> {}

export const staffSyllabusReply = reply(
  record({
    /** The server spells it so. */
    sysllabus_array: list(staffSyllabusRecord),
  }),
);
