import type {Id} from '@/contract/common';
import type {
  PerformanceReply,
  ResultReply,
  SubActivityReply,
  SubjectPerformanceReply,
} from '@/contract/progress';
import {untyped} from '@/contract/untyped';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const fetchResult = async (studentprofileid: Id, academicyearid: Id) =>
  apiClient.get(resolveRoute('result.index'), untyped<ResultReply>(), {
    studentprofileid,
    academicyearid,
  });

export const fetchStudentPerformance = async (
  studentprofileid: Id,
  academicyearid: Id,
  studentid: Id,
) =>
  apiClient.get(resolveRoute('result.studentPerformance'), untyped<PerformanceReply>(), {
    studentprofileid,
    academicyearid,
    studentid,
  });

export const fetchStudentSubjectPerformance = async (
  studentprofileid: Id,
  academicyearid: Id,
  studentid: Id,
) =>
  apiClient.get(
    resolveRoute('result.studentSubjectPerformance'),
    untyped<SubjectPerformanceReply>(),
    {studentprofileid, academicyearid, studentid},
  );

/** The marks behind one subject's percentage; the server needs neither profile nor year. */
export const fetchSubDetails = async (
  _studentprofileid: Id,
  _academicyearid: Id,
  studentid: Id,
  activityid: Id,
) =>
  apiClient.get(resolveRoute('result.subActivity'), untyped<SubActivityReply>(), {
    studentid,
    activityid,
  });
