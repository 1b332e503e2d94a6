/*
 * Tries the ways into a class in order: the meeting SDK first, then the web address, and a dialog
 * only when both fail.
 */
import type {LiveClassRecord} from '@/contract/liveclasses';
import {showDialog} from '@/platform/alert';
import {hasMeetingSdk, joinMeeting} from '@/platform/meeting';
import {openAddress} from '@/platform/openAddress';

import {classAddress} from './classAddress';

const buttons = [{text: 'OK'}];
const noDetails = {
  title: 'Error Joining',
  message: 'Meeting Details are invalid. Please contact your teacher/school',
  buttons,
};

/** Leads into a class: through the meeting SDK, or else by its web address. */
export const joinClass = async (lesson: LiveClassRecord, name: string) => {
  // "123 456" becomes "123456"; a number of blanks becomes empty and skips the SDK.
  const number = lesson.zoom_meeting_number?.replace(/\s/g, '');
  // What to say if no way works; a refusal by the SDK replaces it with its own reason.
  let alert: Parameters<typeof showDialog>[0] = noDetails;
  if (number && hasMeetingSdk()) {
    try {
      await joinMeeting({number, name, passcode: lesson.zoom_meeting_passcode});
      // Leaves at once, so that the address is not opened as well.
      return;
    } catch (failure) {
      alert = {title: 'error!', message: (failure as Error).message, buttons};
    }
  }
  const address = classAddress(lesson.meeting_url);
  // A text without "http" is never handed to `openAddress`.
  if (!/http/i.test(address) || !(await openAddress(address))) {
    showDialog(alert);
  }
};
