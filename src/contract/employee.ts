import type {AcademicSession, Choice, Id} from './common';
import type {LeaveTypeRecord} from './leave';

export type SchoolSection = {id: Id; name: string; fullname?: string; classid?: Id};

/** `typeid` travels with the status; `short_name` is what a roster's rows hold. */
export type StudentAttendanceStatus = {id: Id; name: string; short_name?: string; typeid?: Id};

export type Birthday = {
  name?: string;
  dob?: string;
  classname?: string;
  sectionname?: string;
  designation?: string;
  adm?: string;
  admissionno?: string;
  universal_file_path?: string;
};

/** The signed-in employee's master data, the context of every staff screen. Grows with those screens. */
export type EmployeeRecord = {
  employeeId?: Id;
  name?: string;
  image_path?: string;
  email?: string;
  emp_officialemailid?: string;
  mobile_no?: string;
  gender?: string;
  dob?: string;
  doj?: string;
  blood_group?: string;
  religion?: string;
  nationality?: string;
  home_address?: string;
  correspondence_address?: string;
  biometric_code?: Id;
  departmentid?: Id;
  departmentName?: string;
  departmentlist?: Choice[];
  currentacademicyearid?: Id;
  currentacademicyear?: string;
  /** `fromdate` and `todate` are "YYYY-MM-DD" */
  academicyear_array?: (AcademicSession & {fromdate?: string; todate?: string})[];
  /** the section whose class teacher the employee is */
  classsectionid?: Id;
  classsectionname?: string;
  classarray?: Choice[];
  sectionarray?: SchoolSection[];
  teacherarray?: (Choice & {designation?: string; departmentid?: Id})[];
  teacher_section_array?: SchoolSection[];
  employee_subject_array?: Choice[];
  group_arary?: Choice[];
  school_periods?: Choice[];
  communication_type_array?: Choice[];
  student_status_array?: StudentAttendanceStatus[];
  employee_leave_type_array?: LeaveTypeRecord[];
  assigntypearray?: Choice[];
  task_priorities_list?: Choice[];
  salaryyearlist?: AcademicSession[];
  salarymonthlist?: Choice[];
  book_type_array?: Choice[];
  student_library_array?: Choice[];
  teacher_shelfrack_array?: Choice[];
  birthdayteacherarray?: Birthday[];
  birthdaystudentarray?: Birthday[];
};
