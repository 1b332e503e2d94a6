import {present} from '@/components/states/present';
import type {ServerAttachment} from '@/contract/common';
import type {StudentSubmissionDetail} from '@/contract/coursework';

/** The files of an answer; a text that can't be read holds none. */
export const answerFiles = ({attachment}: StudentSubmissionDetail) => {
  try {
    const {image_array} = JSON.parse(attachment || '{}') as {image_array?: ServerAttachment[]};
    return Array.isArray(image_array) ? present(image_array) : [];
  } catch {
    return [];
  }
};
