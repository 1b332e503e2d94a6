/*
 * Serves hostel attendance to staff: the hostels and floors, the records of a day, the students to
 * mark, and the saving of marks. A roll call starts from the residents of a floor, or from the
 * record already saved for that day and frequency. What comes back is compared with the known
 * residents before it replaces anything.
 */
import type {ApiReply} from '../../src/contract/common';
import type {
  HostelAttendanceSubmission,
  HostelDayReply,
  HostelMasterReply,
  HostelStudentReply,
} from '../../src/contract/marking';
import {done, filled, onlyFields, type Endpoints} from '../core/endpoints';
import {refuse} from '../core/request';
import {
  hostelMaster,
  hostelRecord,
  hostelRecordsOf,
  residentsOf,
  saveHostelRecord,
  type Resident,
} from '../data/hostel';

const dayIn = (values: Record<string, unknown>) => {
  const date = filled(values, 'date');
  return /^\d\d-\d\d-\d{4}$/.test(date) ? date : refuse(400, `The date ${date} has another form`);
};

/**
 * The fields that marking may change; checkWhole leaves them out of its comparison.
 */
const marks = ['statusid', 'frequencyid'];

/** A resident must come back whole: the school keeps what is sent in place of what it had. */
const checkWhole = (sent: object, known?: Resident) => {
  // Sorting the entries makes the order of fields irrelevant. Types still count, as JSON writes 1
  // and "1" differently.
  const told = (record: object) =>
    JSON.stringify(
      Object.entries(record)
        .filter(([name]) => !marks.includes(name))
        .sort(),
    );
  if (!known || told(sent) !== told(known)) {
    refuse(400, 'A student of another floor, or one with missing fields');
  }
};

export const hostel: Endpoints = {
  staff: {
    'POST api/admin/hostelInfo': (): HostelMasterReply => ({...done, data: [hostelMaster]}),
    'POST api/admin/hostelStudentAttendanceData': ({school, fields}): HostelDayReply => ({
      ...done,
      data: hostelRecordsOf(school, dayIn(fields)),
    }),
    'POST api/admin/hostelStudentData': ({school, fields}): HostelStudentReply => {
      onlyFields(fields, 'date', 'frequencyid', 'hostelid', 'floorid', 'type', 'statusid');
      const {frequencyid, hostelid, floorid, type} = fields;
      // The floor must belong to the hostel named in the request, so a floor id alone is not
      // enough. Ids are compared as text because either side may hold numbers.
      const floor = hostelMaster.hostel_floor_array.find(({id}) => String(id) === String(floorid));
      if (String(floor?.hostelid) !== String(hostelid) || fields.statusid !== '1') {
        refuse(400, 'This hostel has no such floor');
      }
      const record = hostelRecord(school, {date: dayIn(fields), hostelid, floorid, frequencyid});
      // "insert" begins a new roll call with all residents of the floor. Any other type reads the
      // saved record, and if there is none the list is empty.
      const students = type === 'insert' ? residentsOf(school, floorid) : record;
      return {...done, data: [{student_array: students ?? []}]};
    },
    'POST api/admin/updateHostelStudentAttendance': ({school, fields}): ApiReply => {
      onlyFields(fields, 'attendancedata');
      const {attendancedata: sent} = fields as unknown as HostelAttendanceSubmission;
      onlyFields(
        sent,
        ...['attendancearray', 'employeeid', 'academicyearid', 'floorid'],
        ...['date', 'hostelid', 'frequencyid'],
      );
      const known = residentsOf(school, sent.floorid);
      // All students are checked before the save, so a single wrong entry keeps the whole roll
      // call from being stored. Someone who does not live on the floor sent has no match and is
      // refused.
      for (const student of sent.attendancearray) {
        const {studentid} = student as Resident;
        checkWhole(
          student,
          known.find(each => each.studentid === studentid),
        );
      }
      saveHostelRecord(school, {...sent, date: dayIn(sent)}, sent.attendancearray);
      return {...done, message: 'Hostel attendance saved successfully'};
    },
  },
};
