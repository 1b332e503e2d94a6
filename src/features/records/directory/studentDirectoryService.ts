/*
 * Asks the server for the sections of a school year and for the students of one class, each with
 * its own reply contract.
 */
import type {Id} from '@/contract/common';
import {directoryStudentsReply, sectionCountReply} from '@/contract/directory';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

/** An employee without a school year sends an empty list. */
type Year = Id | never[];

/**
 * A missing argument is sent as '', an empty list as it is.
 */
export const fetchStudentDetails = async (academicyearid: Year = '') =>
  apiClient.ask(resolveRoute('teacherStudentDetails.index'), sectionCountReply, {
    academicyearid,
  });

/**
 * All three are ids, so a swapped order may pass the type check.
 */
export const fetchClassDetails = async (
  classid: Id = '',
  academicyearid: Year = '',
  sectionid: Id = '',
) =>
  apiClient.ask(resolveRoute('teacherStudentDetails.classList'), directoryStudentsReply, {
    classid,
    academicyearid,
    sectionid,
  });
