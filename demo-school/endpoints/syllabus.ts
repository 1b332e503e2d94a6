import type {ApiReply} from '../../src/contract/common';
import type {Sent} from '../../src/contract/kinds';
import type {
  StaffSyllabusRecord,
  staffSyllabusReply,
  syllabusReply,
} from '../../src/contract/syllabus';
import {currentYear, DMY, today} from '../core/dates';
import {done, filled, formFiles, inOrder, required, type Endpoints} from '../core/endpoints';
import {attachment, keepUpload} from '../core/files';
import {refuse} from '../core/request';
import {kept, type School} from '../core/schools';
import {syllabus as texts} from '../data/homework';
import {sectionOf, sectionsOf, subjectsOf, taughtSections, type Section} from '../data/roster';

type Entry = Required<StaffSyllabusRecord> & {id: number; attachment: string};

const fileOf = ({attachment: stored}: Entry) => {
  try {
    return JSON.parse(stored) as {filename?: string; servingUrl?: string};
  } catch {
    return {};
  }
};

/** One subject in three has no file, and the record of one file can't be read. */
const storedFile = (subject: string, place: number) =>
  place % 3 === 2
    ? ''
    : place === 3
      ? '{"filename": "Rivers'
      : JSON.stringify(attachment(`${subject.toLowerCase().replace(/\W+/g, '-')}.pdf`));

const entriesOf = kept((section: Section, school: School): Entry[] =>
  texts.map((description, place) => {
    const {subject, subjectid} = school.teachers[place]!;
    return {
      id: section.id * 100 + place,
      academicyearid: currentYear().id,
      classid: section.classid,
      classname: section.classname,
      sectionid: section.id,
      subjectid,
      subjectname: subject,
      description,
      createdon: today()
        .subtract(place * 17, 'day')
        .format(DMY),
      attachment: storedFile(subject, place),
    };
  }),
);

/** The last number given to a new entry. */
const numbers = kept((_school: School) => ({last: 900_000}));

const remove = (school: School, id: string) => {
  for (const section of sectionsOf(school)) {
    const entries = entriesOf(section, school);
    const place = entries.findIndex(entry => String(entry.id) === id);
    if (place >= 0) {
      return entries.splice(place, 1)[0]!;
    }
  }
  return refuse(404, 'There is no such syllabus');
};

const form =
  'file academicyearid classid sections subjectid description oldfilepath oldsections id'.split(
    ' ',
  );

/** One syllabus for both sides: what the staff write for a section, its pupils read. */
export const syllabus: Endpoints = {
  student: {
    'GET api/mobile/studentSyllabus': ({school, query}): Sent<typeof syllabusReply> => {
      inOrder(query, 'sectionid', 'academciyearid', 'classid');
      const section = sectionOf(school, query.sectionid) ?? refuse(404, 'No such section');
      return {
        ...done,
        data: {
          syllabus_array: entriesOf(section, school).map(entry => {
            const {filename = '', servingUrl = ''} = fileOf(entry);
            return {
              id: entry.id,
              subject: entry.subjectname,
              created_on: entry.createdon,
              description: entry.description,
              serving_url: servingUrl,
              path: filename,
            };
          }),
        },
      };
    },
  },
  staff: {
    'GET api/employee/TeacherSyllabus': ({
      school,
      employee,
      query,
    }): Sent<typeof staffSyllabusReply> => {
      inOrder(query, 'employeeid', 'currentacademicyearid', 'isadmin');
      const isAdmin = query.isadmin === 'true';
      const hers = [employee.subject, 'Social Science'];
      return {
        ...done,
        data: {
          sysllabus_array: taughtSections(school)
            .flatMap(section => entriesOf(section, school))
            .filter(
              ({subjectname, academicyearid}) =>
                String(academicyearid) === query.currentacademicyearid &&
                (isAdmin || hers.includes(subjectname)),
            ),
        },
      };
    },
    'DELETE api/employee/deleteSyllabus': ({school, query}): ApiReply => {
      remove(school, filled(query, 'id'));
      return done;
    },
    'POST api/employee/CreateUpdateTeacherSyllabus': (call): ApiReply => {
      const {school, fields} = call;
      const [file] = formFiles(call, form, {takesEmpty: true});
      if (!file) {
        refuse(400, 'The file part is missing');
      }
      form.slice(1, 6).forEach(name => filled(fields, name));
      form.slice(6).forEach(name => required(fields, name));
      const section = sectionOf(school, fields.sections) ?? refuse(400, 'No such section');
      const subject =
        subjectsOf(school, fields.classid).find(({id}) => String(id) === fields.subjectid) ??
        refuse(400, 'This subject is not taught in the class');
      const old = fields.id ? remove(school, String(fields.id)) : undefined;
      entriesOf(section, school).unshift({
        id: old?.id ?? ++numbers(school).last,
        academicyearid: String(fields.academicyearid),
        classid: section.classid,
        classname: section.classname,
        sectionid: section.id,
        subjectid: subject.id,
        subjectname: subject.name,
        description: String(fields.description),
        createdon: old?.createdon ?? today().format(DMY),
        attachment: file!.bytes.length
          ? JSON.stringify(keepUpload(school, file!))
          : String(fields.oldfilepath),
      });
      return {success: true, message: 'Successfully data saved'};
    },
  },
};
