/*
 * Serves homework to teachers, who set it, follow its submissions and check them, and to
 * administrators, who count it by class and subject. Requests are checked and ids resolved here,
 * while the assignments themselves are kept and turned into records by the assignment data module.
 * An id that leads nowhere is refused, whereas a gap in the homework form comes back as an
 * ordinary reply with a message. The two writing handlers, save and check, gather their result
 * first and hand it over in one call at the end.
 */
import type {ApiReply, ServerAttachment} from '../../src/contract/common';
import type {
  assignmentsReply,
  classCountsReply,
  homeworkInfoReply,
  homeworkStudentsReply,
  subjectCountsReply,
  submissionDetailReply,
} from '../../src/contract/coursework';
import type {Sent} from '../../src/contract/kinds';
import {done, filled, formFiles, inOrder, onlyFields, required} from '../core/endpoints';
import type {Endpoints, StaffCall} from '../core/endpoints';
import {keepUpload} from '../core/files';
import {refuse} from '../core/request';
import type {School} from '../core/schools';
import {
  asRecord,
  assignmentsBy,
  assignmentsOf,
  checkSubmission,
  dayFields,
  findAssignment,
  saveAssignment,
  slotsOf,
  statusesOf,
  submissionOf,
} from '../data/assignments';
import {employeeRecord} from '../data/employee';
import {pupilOf, sectionOf, sectionsOf, subjectsOf} from '../data/roster';

type Fields = Record<string, unknown>;

/**
 * Callers can use the result without a test, because an unknown id ends the request here.
 */
const assignmentIn = (school: School, id: unknown) =>
  findAssignment(school, id) ?? refuse(404, 'There is no such homework');

const pupilIn = (school: School, id: unknown) =>
  pupilOf(school, id) ?? refuse(404, 'There is no such pupil');

const day = /^\d\d-\d\d-\d{4}$/;
/**
 * Turns '05-03-2024' into '2024-03-05', so that comparing two texts compares their dates.
 */
const yearFirst = (text: string) => text.split('-').reverse().join('-');

/** What the school says of a homework that it doesn't take, in the order of its form. */
const lacks = (fields: Fields) => {
  // The first check that is true decides the message, so the order of the list matters. An empty
  // due date or time is allowed, and a due date equal to the date passes. For 04-03-2024 against
  // 28-02-2024 the reversed texts compare rightly, where the plain ones would put 04 before 28.
  const [date, due] = [String(fields.date), String(fields.duedate)];
  const checks: [boolean, string][] = [
    [!fields.classid, 'Please select a class'],
    [!fields.sectionid, 'Please select at least one section'],
    [!fields.subjectid, 'Please select a subject'],
    [!fields.name, 'Please enter a title'],
    [!day.test(date), 'Please select the date'],
    [due !== '' && !day.test(due), 'The due date can not be read'],
    [due !== '' && yearFirst(due) < yearFirst(date), 'The due date lies before the date'],
    [!/^(\d\d:\d\d)?$/.test(String(fields.duetime)), 'The due time can not be read'],
  ];
  return checks.find(([isMissing]) => isMissing)?.[1];
};

/**
 * Serves both as the expected order of the form and as the list of fields that must be present.
 */
const saved =
  'academicyearid classid sectionid subjectid assignmenttypeid date duedate description duetime name'.split(
    ' ',
  );

const save = (call: StaffCall): ApiReply => {
  const {school, employee, fields} = call;
  // The id may be missing, as it is for new homework, and so it is named here but not among the
  // required fields below.
  const files = formFiles(call, [...saved, 'id', 'files', 'oldfilepath']);
  [...saved, 'oldfilepath'].forEach(name => required(fields, name));
  const message = lacks(fields);
  if (message) {
    return {success: false, message};
  }
  // Several sections come in one text, parted by a comma and a space: '12, 13' gives two. One
  // unknown id refuses the whole homework.
  const sections = String(fields.sectionid)
    .split(', ')
    .map(id => sectionOf(school, id) ?? refuse(400, `There is no section ${id}`));
  const subject = subjectsOf(school, fields.classid).find(
    ({id}) => String(id) === String(fields.subjectid),
  );
  // Every section has to be of the chosen class, not just the first. The code below uses subject
  // without a further test and so relies on refuse not returning.
  if (!subject || sections.some(({classid}) => String(classid) !== String(fields.classid))) {
    refuse(400, 'Section and subject must belong to the class');
  }
  const kinds = employeeRecord(school).assigntypearray!;
  // The attachments are the earlier ones that the client still lists in oldfilepath, followed by
  // the new uploads; an earlier one that is left out of that list is dropped. An unknown type
  // becomes an empty one, and without an id the last argument is undefined, which marks new
  // homework.
  saveAssignment(
    school,
    sections,
    {
      ...dayFields(String(fields.date)),
      assignmentname: String(fields.name),
      subjectname: subject!.name,
      deadlinedate: String(fields.duedate),
      deadlinetime: String(fields.duetime),
      description: String(fields.description),
      description_wh: String(fields.description),
      submission_required: true,
      createdbyname: employee.name,
      createdbyimage: employee.photo,
      attachment_array: {
        image_array: [
          ...(JSON.parse(String(fields.oldfilepath)) as ServerAttachment[]),
          ...files.map(file => keepUpload(school, file)),
        ],
      },
    },
    kinds.find(({id}) => String(id) === fields.assignmenttypeid) ?? {id: '', name: ''},
    fields.id ? assignmentIn(school, fields.id) : undefined,
  );
  return {success: true, message: 'Successfully data saved'};
};

/**
 * Gives attachment_1_changed up to attachment_5_changed, one for each image slot.
 */
const changed = [1, 2, 3, 4, 5].map(number => `attachment_${number}_changed`);

const check = (call: StaffCall): ApiReply => {
  const {school, fields} = call;
  // The files stand first so that slice(1) can leave them out of the required fields: a check may
  // come without any image.
  const order = ['files', 'homeworkid', 'studentid', 'remarks', 'ischeck', ...changed];
  const files = formFiles(call, order);
  order.slice(1).forEach(name => required(fields, name));
  const assignment = assignmentIn(school, fields.homeworkid);
  const pupil = pupilIn(school, fields.studentid);
  // Works on a copy, so that a refusal at a later slot leaves the stored submission as it was.
  const slots = {...slotsOf(school, assignment, pupil)};
  // Place 0 pairs attachment_1_changed with a file named exactly image_1. The flag 'true' with a
  // file replaces the image, 'true' without one removes it, and another value without a file keeps
  // it.
  changed.forEach((name, place) => {
    const slot = `image_${place + 1}`;
    const file = files.find(({filename}) => filename === slot);
    if (file && fields[name] !== 'true') {
      refuse(400, `${slot} came without ${name}`);
    }
    // The removal has to come before the upload is put in, or it would delete the new image.
    if (fields[name] === 'true') {
      delete slots[slot];
    }
    if (file) {
      slots[slot] = keepUpload(school, file);
    }
  });
  // Remarks and slots are handed over together, once all five slots have passed.
  checkSubmission(school, assignment, pupil, {remarks: String(fields.remarks), slots});
  return {success: true, message: 'Successfully Updated.'};
};

/** Homework as teachers set and check it, and as administrators count it. */
export const staffHomework: Endpoints = {
  staff: {
    'POST api/employee/homework': ({school, employee, fields}): Sent<typeof assignmentsReply> => {
      onlyFields(fields, 'academicyearid', 'employeeid');
      return {
        ...done,
        data: {assignments: assignmentsBy(school, employee).map(each => asRecord(school, each))},
      };
    },
    'POST api/employee/AddUpdateHomework': save,
    'POST api/employee/studenthomeworkdetails': ({
      school,
      fields,
    }): Sent<typeof homeworkStudentsReply> => {
      onlyFields(fields, 'assignmentid', 'academicyearid');
      const assignment = assignmentIn(school, fields.assignmentid);
      return {...done, data: {homework_array: statusesOf(school, assignment)}};
    },
    'POST api/employee/studenthomeworksubmitdetails': ({
      school,
      fields,
    }): Sent<typeof submissionDetailReply> => {
      onlyFields(fields, 'assignmentid', 'academicyearid', 'studentid');
      // Homework is looked up before the pupil, so if both are unknown the answer speaks of the
      // homework.
      const assignment = assignmentIn(school, fields.assignmentid);
      const pupil = pupilIn(school, fields.studentid);
      return {...done, data: {homework_array: [submissionOf(school, assignment, pupil)]}};
    },
    'POST api/employee/checkStudentHomework': check,
    'POST api/admin/subjectCountClassSectionwise': ({
      school,
      fields,
    }): Sent<typeof classCountsReply> => {
      onlyFields(fields, 'academicyearid');
      // Here and in the two handlers below, data is a list with a single object around the real
      // list.
      return {
        ...done,
        data: [
          {
            classwisesubjectcountlist: sectionsOf(school).map(({id, fullname, classid}) => ({
              classSection: fullname,
              subjectcount: subjectsOf(school, classid).length,
              classid,
              sectionid: id,
            })),
          },
        ],
      };
    },
    'POST api/admin/subjectHomeworkCount': ({school, fields}): Sent<typeof subjectCountsReply> => {
      // The cast only satisfies the type of inOrder; it converts nothing.
      inOrder(fields as Record<string, string>, 'academicyearid', 'classid', 'sectionid');
      const section = sectionOf(school, fields.sectionid) ?? refuse(404, 'No such section');
      // Homework is matched to a subject by name, because that is what save puts into the record.
      // A subject without homework stays in the list with a count of 0.
      const set = assignmentsOf(section, school);
      return {
        ...done,
        data: [
          {
            classwisesubjectHomeworklist: subjectsOf(school, fields.classid).map(({id, name}) => ({
              subjectid: id,
              subjectname: name,
              homeworkcount: set.filter(({record}) => record.subjectname === name).length,
            })),
          },
        ],
      };
    },
    'POST api/admin/homeworkInfo': ({school, fields}): Sent<typeof homeworkInfoReply> => {
      onlyFields(fields, 'academicyearid', 'date', 'sectionid', 'classid', 'subjectid');
      const section =
        sectionOf(school, filled(fields, 'sectionid')) ?? refuse(404, 'No such section');
      const subject = filled(fields, 'subjectid');
      // The records are made before the filter because subjectid is read from the finished record.
      // It is compared as text, since the wanted subject comes from the form.
      return {
        ...done,
        data: [
          {
            assignments: assignmentsOf(section, school)
              .map(each => asRecord(school, each, true))
              .filter(({subjectid}) => String(subjectid) === subject),
          },
        ],
      };
    },
  },
};
