import {plainReply, type Id} from '@/contract/common';
import {staffSyllabusReply, syllabusReply} from '@/contract/syllabus';
import type {FileToSend} from '@/platform/formFile';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';
import {transferForm} from '@/services/http/uploadForm';

export const fetchStudentSyllabus = async (sectionid: Id, academicyearid: Id, classid: Id) =>
  apiClient.get(resolveRoute('syllabus.studentSyllabus'), syllabusReply, {
    sectionid,
    // The server spells it so.
    academciyearid: academicyearid,
    classid,
  });

export const fetchTeacherSyllabus = async (
  employeeid: Id,
  currentacademicyearid: Id,
  isadmin: boolean,
) =>
  apiClient.get(resolveRoute('syllabus.teacherSllabus'), staffSyllabusReply, {
    employeeid,
    currentacademicyearid,
    isadmin,
  });

export const deleteSubject = async (id: Id) =>
  apiClient.delete(resolveRoute('syllabus.deleteSyllabus'), plainReply, {id});

export type SyllabusUpload = {
  /** without an address only its name goes out: the stored file stays */
  file: FileToSend;
  academicyearid: Id;
  classid: Id;
  sections: Id;
  subjectid: Id;
  description: string;
  /** The last three are empty for a new entry. */
  oldfilepath: string;
  oldsections: Id;
  id: Id;
};

export const saveSyllabus = async (upload: SyllabusUpload) =>
  transferForm(resolveRoute('syllabus.CreateUpdateTeacherSyllabus'), plainReply, [
    ['file', upload.file],
    ['academicyearid', upload.academicyearid],
    ['classid', upload.classid],
    ['sections', upload.sections],
    ['subjectid', upload.subjectid],
    ['description', upload.description],
    ['oldfilepath', upload.oldfilepath],
    ['oldsections', upload.oldsections],
    ['id', upload.id],
  ]);
