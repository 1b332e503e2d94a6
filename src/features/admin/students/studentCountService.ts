import type {StudentCountReply} from '@/contract/admin';
import type {Id} from '@/contract/common';
import {untyped} from '@/contract/untyped';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

type Year = {academicyearid: Id};

export const fetchStudentInfoClsWise = async (year: Year) =>
  apiClient.ask(resolveRoute('adminAPIs.studentInfoClassWise'), untyped<StudentCountReply>(), year);

export const fetchStudentInfoSecWise = async (year: Year) =>
  apiClient.get(
    resolveRoute('adminAPIs.studentInfoSectionWise'),
    untyped<StudentCountReply>(),
    year,
  );
