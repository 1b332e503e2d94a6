import type {LocalAttachment} from '@/components/files/pickAttachments';
import {plainReply, type Id} from '@/contract/common';
import {discussionCommentsReply, discussionsReply} from '@/contract/liveclasses';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';
import {uploadForm, type FormPart} from '@/services/http/uploadForm';

export const fetchStudentDiscussionList = async () =>
  apiClient.get(resolveRoute('studentdiscussion.index'), discussionsReply);

export const fetchStudentDiscussionComment = async (discussionid: Id) =>
  apiClient.get(resolveRoute('studentdiscussioncomment.index'), discussionCommentsReply, {
    discussionid,
  });

/** A comment without a file says so: the server waits for one named "null". */
export const noFile = [undefined];

export const SaveStudentComment = async (
  studentprofileid: Id,
  discussionid: Id,
  comment: string,
  files: readonly (LocalAttachment | undefined)[],
  transfer?: Parameters<typeof uploadForm>[3],
) =>
  uploadForm(
    resolveRoute('savestudentcomment.index'),
    plainReply,
    [
      ['studentprofileid', studentprofileid],
      ['discussionid', discussionid],
      ['comment', comment],
      ...files.map((file): FormPart => ['file', file ?? 'null']),
    ],
    transfer,
  );
