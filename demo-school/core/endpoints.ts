import type {School, Session, Student, Teacher} from './schools';
import {refuse, type Upload} from './request';

/** One request to a school, read and ready to answer. */
export type Call = {
  school: School;
  query: Record<string, string>;
  fields: Record<string, unknown>;
  files: Upload[];
  /** of fields and files, in the order in which they came */
  names: string[];
};

/** A request that goes to no school; its fields are texts. */
export type OutsideCall = {
  schools: readonly School[];
  path: string;
  query: Record<string, string>;
  fields: Record<string, string>;
  authorization?: string;
};

export type SignedInCall = Call & {session: Session};
export type StudentCall = SignedInCall & {student: Student};
/** The signed-in employee is the school's first teacher. */
export type StaffCall = SignedInCall & {employee: Teacher};
/** From a student or parent with `student`, from the staff with `employee`. */
export type SharedCall = SignedInCall & {student?: Student; employee?: Teacher};

/**
 * A feature's part of the server: "METHOD path" leads to what answers it with the reply's body.
 * `open` needs no token, `student` a signed-in student or parent, `staff` a signed-in teacher and
 * `shared` any of them.
 */
export type Endpoints = {
  open?: Record<string, (call: Call) => unknown>;
  student?: Record<string, (call: StudentCall) => unknown>;
  staff?: Record<string, (call: StaffCall) => unknown>;
  shared?: Record<string, (call: SharedCall) => unknown>;
};

/** The named value as text; a request that leaves the field out is refused, an empty one is not. */
export const required = (values: Record<string, unknown>, name: string): string => {
  const value = values[name];
  return value === undefined || value === null
    ? refuse(400, `The ${name} field is required`)
    : String(value);
};

/** As `required`, but the text must not be empty either. */
export const filled = (values: Record<string, unknown>, name: string): string =>
  required(values, name) || refuse(400, `The ${name} field is empty`);

/** The request must have these fields and no others, in this order; they may be empty. */
export const onlyFields = (values: Record<string, unknown>, ...names: string[]) => {
  if (Object.keys(values).join(' ') !== names.join(' ')) {
    refuse(400, `The fields must be ${names.join(', ')}`);
  }
};

/** The same, and none of them may be empty. */
export const inOrder = (values: Record<string, string>, ...names: string[]) => {
  onlyFields(values, ...names);
  names.forEach(name => filled(values, name));
};

/**
 * The files of a form whose parts must have these names and come in this order. With `takesEmpty` a
 * part may hold a file's name and no content, as the staff's forms send it when there is no new file.
 */
export const formFiles = (
  {names, files, fields}: Call,
  order: string[],
  {takesEmpty = false} = {},
): Upload[] => {
  const places = names.map(name => order.indexOf(name));
  if (places.some((place, index) => place < (places[index - 1] ?? 0))) {
    refuse(400, `The parts of the form must be ${order.join(', ')}`);
  }
  for (const {field, bytes} of files) {
    if ((!bytes.length && !takesEmpty) || field in fields) {
      refuse(400, `A ${field} part holds no file`);
    }
  }
  return files;
};

export const done = {success: true, message: 'Successfully'};
