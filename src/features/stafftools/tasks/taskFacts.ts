import dayjs from 'dayjs';

import {nameInPath, type LocalAttachment} from '@/components/files/pickAttachments';
import type {Choice} from '@/contract/common';
import type {AdhocTask} from '@/contract/staffwork';
import {parseDay} from '@/lib/dates';
import {matchesText} from '@/lib/matchesText';
import {readStoredFiles} from '@/lib/readStoredFiles';
import {sameId} from '@/lib/sameId';
import {Colors} from '@/styling/variables';

/**
 * Colours of a status by its id: its icon, the ground under its words, and the band of a card. The words
 * are darker than the icon, so that their small letters can be read.
 */
export const statusColours: Partial<
  Record<string, {icon: string; color: string; backgroundColor: string; band: string}>
> = {
  1: {icon: '#00E09A', color: '#00694A', backgroundColor: '#CCF9EB', band: '#E5FCF5'},
  2: {icon: Colors.themeWarning, color: '#8A4B00', backgroundColor: '#FDEAD3', band: '#FEF4E8'},
  3: {icon: '#E42352', color: '#B3123B', backgroundColor: '#FAD3DC', band: '#FFF4F4'},
  4: {icon: '#4951BB', color: '#4951BB', backgroundColor: '#E6E8FB', band: '#F7F7FE'},
};

export const allStatuses: Choice = {id: '-1', name: 'All'};

/** The tasks of a status whose names hold the text of the search. */
export const tasksIn = (
  tasks: readonly AdhocTask[],
  {status, search}: {status: Choice; search: string},
) =>
  tasks.filter(
    task =>
      (status === allStatuses || sameId(task.statusid, status.id)) &&
      matchesText(task, ['taskname'], search),
  );

/** The form of a new task notes when it was opened. */
export const openedAt = () => dayjs().format('DD-MM-YYYY h:mm:ss');

/** A chosen day as it is sent: two blanks stand before its time. */
export const estimateOf = (day: Date) => dayjs(day).format('DD-MM-YYYY  [12:00:00]');
export const shownEstimate = (sent: string) => sent.replace(/ {2}/, ' ');

/** Whether a task can be done by this day. One that was never dated takes any. */
export const isPossible = (day: Date, created: string) => {
  const from = parseDay(created.slice(0, 10));
  return !from || !from.isAfter(day, 'day');
};

/** What a new photo is called, else the stored file, else that there is none. */
export const fileNameOf = (photo?: LocalAttachment, stored?: string) =>
  (photo ? nameInPath(photo) : readStoredFiles(stored)[0]?.name) || 'Upload file';
