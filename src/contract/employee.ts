import {academicSession, choice, nonZeroText} from './common';
import {id, list, record, text, type Of} from './kinds';

export const schoolSection = record({fullname: text, classid: id}, {id, name: text});
export interface SchoolSection extends Of<typeof schoolSection> {}

/** `typeid` travels with the status; `short_name` is what a roster's rows hold. */
export const studentAttendanceStatus = record({short_name: text, typeid: id}, {id, name: text});
export interface StudentAttendanceStatus extends Of<typeof studentAttendanceStatus> {}

export const birthday = record({
  name: nonZeroText,
  dob: nonZeroText,
  classname: nonZeroText,
  sectionname: nonZeroText,
  designation: nonZeroText,
  adm: nonZeroText,
  admissionno: nonZeroText,
  universal_file_path: nonZeroText,
});
export interface Birthday extends Of<typeof birthday> {}

const choices = list(choice);

/** The signed-in employee's master data, the context of every staff screen. Grows with those screens. */
export const employeeRecord = record({
  employeeId: id,
  name: text,
  image_path: text,
  email: text,
  emp_officialemailid: text,
  mobile_no: text,
  gender: text,
  dob: text,
  doj: text,
  blood_group: text,
  religion: text,
  nationality: text,
  home_address: text,
  correspondence_address: text,
  biometric_code: id,
  departmentid: id,
  departmentName: text,
  departmentlist: choices,
  currentacademicyearid: id,
  currentacademicyear: text,
  /** `fromdate` and `todate` are "YYYY-MM-DD" */
  academicyear_array: list(
    record({...academicSession.fields, fromdate: text, todate: text}, academicSession.always),
  ),
  /** the section whose class teacher the employee is */
  classsectionid: id,
  classsectionname: text,
  classarray: choices,
  sectionarray: list(schoolSection),
  teacherarray: list(record({designation: text, departmentid: id}, choice.always)),
  teacher_section_array: list(schoolSection),
  employee_subject_array: choices,
  group_arary: choices,
  school_periods: choices,
  communication_type_array: choices,
  student_status_array: list(studentAttendanceStatus),
  employee_leave_type_array: list(record({shortname: text}, choice.always)),
  assigntypearray: choices,
  task_priorities_list: choices,
  salaryyearlist: list(academicSession),
  salarymonthlist: choices,
  book_type_array: choices,
  student_library_array: choices,
  teacher_shelfrack_array: choices,
  birthdayteacherarray: list(birthday),
  birthdaystudentarray: list(birthday),
});
export interface EmployeeRecord extends Of<typeof employeeRecord> {}
