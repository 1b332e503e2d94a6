/*
 * Reads the pupils with their homes and writes a new home for one of them. A year that is empty or
 * 0 is sent as undefined.
 */
import {plainReply, type Id} from '@/contract/common';
import {studentLocationsReply} from '@/contract/pupils';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

/** The pupils of a section with their homes; '' for those of the whole school. */
export const getStudentList = async (sectionid: Id, academicyearid: Id) =>
  apiClient.ask(resolveRoute('studentLocation.studentList'), studentLocationsReply, {
    sectionid,
    academicyearid: academicyearid || undefined,
  });

/**
 * Longitude stands before latitude, and both are plain numbers, so the type check cannot notice a
 * swap.
 */
export const updateStudentLocation = async (
  studentprofileid: Id,
  longitude: number,
  latitude: number,
) =>
  apiClient.put(resolveRoute('studentLocation.updateLocation'), plainReply, {
    studentprofileid,
    longitude,
    latitude,
  });
