/*
 * Fetches the student counts of one academic year, by class or by section, under one reply
 * contract so that the same table can show both.
 */
import {studentCountReply} from '@/contract/admin';
import type {Id} from '@/contract/common';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

type Year = {academicyearid: Id};

export const fetchStudentInfoClsWise = async (year: Year) =>
  apiClient.ask(resolveRoute('adminAPIs.studentInfoClassWise'), studentCountReply, year);

export const fetchStudentInfoSecWise = async (year: Year) =>
  apiClient.get(resolveRoute('adminAPIs.studentInfoSectionWise'), studentCountReply, year);
