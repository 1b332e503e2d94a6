import type {Id} from '@/contract/common';
import {classCountsReply, homeworkInfoReply, subjectCountsReply} from '@/contract/coursework';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

/** All sections of the school with their number of subjects. */
export const fetchClassesList = async (body: {academicyearid: Id}) =>
  apiClient.ask(resolveRoute('adminAPIs.ClassSectionwise'), classCountsReply, body);

/** The subjects of a section with their number of homeworks. */
export const fetchSubjectsList = async (body: {academicyearid: Id; classid?: Id; sectionid?: Id}) =>
  apiClient.ask(resolveRoute('adminAPIs.subjectHomeworkCount'), subjectCountsReply, body);

/** The homework of one subject in a section; an empty `date` stands for all days. */
export const fetchHomeworkList = async (body: {
  academicyearid: Id;
  date: string;
  sectionid?: Id;
  classid?: Id;
  subjectid?: Id;
}) => apiClient.ask(resolveRoute('adminAPIs.homeworkInfo'), homeworkInfoReply, body);
