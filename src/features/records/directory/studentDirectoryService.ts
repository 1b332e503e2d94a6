import type {Id} from '@/contract/common';
import type {DirectoryStudentsReply, SectionCountReply} from '@/contract/directory';
import {untyped} from '@/contract/untyped';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

/** An employee without a school year sends an empty list. */
type Year = Id | never[];

export const fetchStudentDetails = async (academicyearid: Year = '') =>
  apiClient.ask(resolveRoute('teacherStudentDetails.index'), untyped<SectionCountReply>(), {
    academicyearid,
  });

export const fetchClassDetails = async (
  classid: Id = '',
  academicyearid: Year = '',
  sectionid: Id = '',
) =>
  apiClient.ask(
    resolveRoute('teacherStudentDetails.classList'),
    untyped<DirectoryStudentsReply>(),
    {
      classid,
      academicyearid,
      sectionid,
    },
  );
