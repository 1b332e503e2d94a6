import type {Id} from '@/contract/common';
import type {
  PerformanceReply,
  ResultReply,
  SubActivityReply,
  SubjectPerformanceReply,
} from '@/contract/progress';
import {readList} from '@/services/http/readList';
import {resolveRoute} from '@/services/http/resolveRoute';

export const fetchResult = async (studentprofileid: Id, academicyearid: Id) =>
  readList<ResultReply>(resolveRoute('result.index'), {studentprofileid, academicyearid});

export const fetchStudentPerformance = async (
  studentprofileid: Id,
  academicyearid: Id,
  studentid: Id,
) =>
  readList<PerformanceReply>(resolveRoute('result.studentPerformance'), {
    studentprofileid,
    academicyearid,
    studentid,
  });

export const fetchStudentSubjectPerformance = async (
  studentprofileid: Id,
  academicyearid: Id,
  studentid: Id,
) =>
  readList<SubjectPerformanceReply>(resolveRoute('result.studentSubjectPerformance'), {
    studentprofileid,
    academicyearid,
    studentid,
  });

/** The marks behind one subject's percentage; the server needs neither profile nor year. */
export const fetchSubDetails = async (
  _studentprofileid: Id,
  _academicyearid: Id,
  studentid: Id,
  activityid: Id,
) => readList<SubActivityReply>(resolveRoute('result.subActivity'), {studentid, activityid});
