import {answerAttachment, type StudentSubmissionDetail} from '@/contract/coursework';
import {readJson} from '@/contract/readJsonText';

/** The files of an answer; a text that can't be read holds none. */
export const answerFiles = ({attachment}: StudentSubmissionDetail) =>
  answerAttachment(readJson(attachment ?? ''))?.image_array ?? [];
