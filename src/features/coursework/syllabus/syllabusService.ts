import type {Id} from '@/contract/common';
import type {SyllabusReply} from '@/contract/coursework';
import {readList} from '@/services/http/readList';
import {resolveRoute} from '@/services/http/resolveRoute';

export const fetchStudentSyllabus = async (sectionid: Id, academicyearid: Id, classid: Id) =>
  readList<SyllabusReply>(resolveRoute('syllabus.studentSyllabus'), {
    sectionid,
    // The server spells it so.
    academciyearid: academicyearid,
    classid,
  });
