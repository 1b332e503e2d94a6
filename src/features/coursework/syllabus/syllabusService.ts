import type {Id} from '@/contract/common';
import type {SyllabusReply} from '@/contract/coursework';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const fetchStudentSyllabus = async (sectionid: Id, academicyearid: Id, classid: Id) =>
  apiClient.get<SyllabusReply>(resolveRoute('syllabus.studentSyllabus'), {
    query: {
      sectionid,
      // The server spells it so.
      academciyearid: academicyearid,
      classid,
    },
  });
