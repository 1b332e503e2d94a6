import type {ApiReply, Id} from '@/contract/common';
import type {StudentLocationsReply} from '@/contract/pupils';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

/** The pupils of a section with their homes; '' for those of the whole school. */
export const getStudentList = async (sectionid: Id, academicyearid: Id) =>
  apiClient.ask<StudentLocationsReply>(resolveRoute('studentLocation.studentList'), {
    sectionid,
    academicyearid: academicyearid || undefined,
  });

export const updateStudentLocation = async (
  studentprofileid: Id,
  longitude: number,
  latitude: number,
) =>
  apiClient.put<ApiReply>(resolveRoute('studentLocation.updateLocation'), {
    studentprofileid,
    longitude,
    latitude,
  });
