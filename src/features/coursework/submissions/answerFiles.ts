import {readJson} from '@/components/files/readStoredFiles';
import type {ServerAttachment} from '@/contract/common';
import type {StudentSubmissionDetail} from '@/contract/coursework';

/** The files of an answer; a text that can't be read holds none. */
export const answerFiles = ({attachment}: StudentSubmissionDetail) => {
  const answer = readJson(attachment ?? '') as {image_array?: ServerAttachment[]} | null;
  return Array.isArray(answer?.image_array) ? answer.image_array : [];
};
