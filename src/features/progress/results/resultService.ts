import type {Id} from '@/contract/common';
import {
  performanceReply,
  resultReply,
  subActivityReply,
  subjectPerformanceReply,
} from '@/contract/progress';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const fetchResult = async (studentprofileid: Id, academicyearid: Id) =>
  apiClient.get(resolveRoute('result.index'), resultReply, {
    studentprofileid,
    academicyearid,
  });

export const fetchStudentPerformance = async (
  studentprofileid: Id,
  academicyearid: Id,
  studentid: Id,
) =>
  apiClient.get(resolveRoute('result.studentPerformance'), performanceReply, {
    studentprofileid,
    academicyearid,
    studentid,
  });

export const fetchStudentSubjectPerformance = async (
  studentprofileid: Id,
  academicyearid: Id,
  studentid: Id,
) =>
  apiClient.get(resolveRoute('result.studentSubjectPerformance'), subjectPerformanceReply, {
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
) =>
  apiClient.get(resolveRoute('result.subActivity'), subActivityReply, {
    studentid,
    activityid,
  });
