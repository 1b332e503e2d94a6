import {plainReply, type Id} from '@/contract/common';
import {studentRemarksReply, teacherRemarksReply} from '@/contract/progress';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const remarksList = async (studentprofileid: Id, academicyearid: Id) =>
  apiClient.get(resolveRoute('remarks.remarksList'), studentRemarksReply, {
    studentprofileid,
    academicyearid,
  });

/** The same for an employee who looks at one student. */
export const remarksListStudent = async (studentprofileid: Id, academicyearid: Id) =>
  apiClient.ask(resolveRoute('remarks.remarksListStudentDetails'), studentRemarksReply, {
    studentprofileid,
    academicyearid,
  });

/** What the signed-in teacher wrote: the token says who asks. */
export const teacherRemarksList = async () =>
  apiClient.get(resolveRoute('remarks.teacherRemarksList'), teacherRemarksReply);

type NewRemark = {
  remarks?: string;
  remarkdate?: string;
  academicyearid?: Id;
  sectionid?: Id;
  studentprofileid?: Id;
  categoryid?: Id;
  remarktypeid?: Id;
  employeeid?: Id;
  hide_in_student_login?: boolean | number;
};

export const createTeacherRemarks = async (fields: NewRemark = {}) =>
  apiClient.post(resolveRoute('remarks.createTeacherRemarks'), plainReply, {
    remarks: fields.remarks,
    remarkdate: fields.remarkdate,
    academicyearid: fields.academicyearid,
    sectionid: fields.sectionid,
    studentprofileid: fields.studentprofileid,
    categoryid: fields.categoryid,
    remarktypeid: fields.remarktypeid,
    employeeid: fields.employeeid,
    hide_in_student_login: fields.hide_in_student_login,
  });
