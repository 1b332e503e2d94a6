import {plainReply, type Id} from '@/contract/common';
import {ptmListReply, ptmStudentsReply} from '@/contract/meetings';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

/** The meetings of a day; an empty `classid` asks for those of all classes. */
export const GetPTMList = async (classid: Id, date: string, employeeid: Id) =>
  apiClient.ask(resolveRoute('ptm.ptmList'), ptmListReply, {classid, date, employeeid});

type NewMeeting = {sectionid: Id; ptmdate: string; ptmvenue: string; employeeid: Id};

export const AddPTMData = async ({sectionid, ptmdate, ptmvenue, employeeid}: NewMeeting) =>
  apiClient.post(resolveRoute('ptm.addPtm'), plainReply, {
    sectionid,
    ptmdate,
    ptmvenue,
    employeeid,
    ptmby: '',
    id: '',
  });

export const PTMStudentDetails = async (ptmid: Id) =>
  apiClient.ask(resolveRoute('ptm.PTMStudentDetails'), ptmStudentsReply, {ptmid});

/** What was said about a pupil. The list of pupils calls three of these fields by other names. */
export type Talk = {
  ptmid: Id;
  studentid: Id;
  ptmattendby: Id;
  teacher_remark: string;
  parent_remark: string;
  recommendation: string;
};

export const UpdateStudentPTMDetails = async ({
  ptmid,
  studentid,
  ptmattendby,
  teacher_remark,
  parent_remark,
  recommendation,
}: Talk) =>
  apiClient.post(resolveRoute('ptm.UpdateStudentPTMDetails'), plainReply, {
    ptmid,
    studentid,
    ptmattendby,
    teacher_remark,
    parent_remark,
    recommendation,
  });
