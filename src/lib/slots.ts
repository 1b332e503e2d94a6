import type {ServerAttachment} from '@/contract/common';
import type {AttachmentSlots, NewSlotFile} from '@/contract/quiz';
import {readJson} from '@/contract/readJsonText';

/** How many files an answer takes. */
export const answerSlots = 5;
export const slotName = (number: number) => `image_${number}`;

/** Files by their slots; the server writes none as "{}", as an empty text or not at all. */
export const readSlots = (value: unknown): AttachmentSlots => {
  if (typeof value === 'string') {
    return readSlots(readJson(value));
  }
  const slots = value && typeof value === 'object' && !Array.isArray(value) ? value : {};
  return Object.fromEntries(Object.entries(slots).filter(([, file]) => file));
};

export const isNewFile = (file: ServerAttachment | NewSlotFile): file is NewSlotFile =>
  'is_new_file' in file;

/** What an upload tells of its slots: their new files, and which have changed. `emptied` lost a file. */
export const slotChanges = (slots: AttachmentSlots, emptied: ReadonlySet<string>) => {
  const numbered = Array.from({length: answerSlots}, (_, at) => slotName(at + 1));
  const files = Object.entries(slots).flatMap(([slot, file]) =>
    numbered.includes(slot) && isNewFile(file) ? [file] : [],
  );
  const changed = numbered.map((slot, at): [string, boolean] => [
    `attachment_${at + 1}_changed`,
    emptied.has(slot) || files.some(({name}) => name === slot),
  ]);
  return {files, changed};
};

/** Puts picked files into the first free slots; `left` counts those that found none. */
export const fillSlots = (
  slots: AttachmentSlots,
  files: readonly Pick<NewSlotFile, 'type' | 'size' | 'uri'>[],
  most: number,
) => {
  const filled = {...slots};
  let left = 0;
  for (const {type, size, uri} of files) {
    const name = Array.from({length: most}, (_, at) => slotName(at + 1)).find(
      slot => !filled[slot],
    );
    if (name) {
      filled[name] = {name, type, size, uri, is_new_file: true};
    } else {
      left++;
    }
  }
  return {slots: filled, left};
};

export const withoutSlot = (slots: AttachmentSlots, slot: string): AttachmentSlots =>
  Object.fromEntries(Object.entries(slots).filter(([name]) => name !== slot));
