import type {Id} from './common';

type Named = {id: Id; name: string};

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
  departmentid?: Id;
  departmentName?: string;
  departmentlist?: Named[];
  currentacademicyearid?: Id;
  currentacademicyear?: string;
  academicyear_array?: unknown[];
  classsectionid?: Id;
  classsectionname?: string;
  classarray?: unknown[];
  sectionarray?: unknown[];
  teacherarray?: unknown[];
  teacher_section_array?: unknown[];
  group_arary?: unknown[];
  school_periods?: unknown[];
  communication_type_array?: unknown[];
  student_status_array?: unknown[];
  employee_leave_type_array?: unknown[];
  salaryyearlist?: unknown[];
  salarymonthlist?: unknown[];
  book_type_array?: unknown[];
  student_library_array?: unknown[];
  teacher_shelfrack_array?: unknown[];
};
