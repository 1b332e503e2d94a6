import type {School, Student} from '../core/schools';
export type NewMails = {count?: number; subject?: string; message?: string};
export const receiveMails = (_school: School, _student: Student, _mails: NewMails) => {};
