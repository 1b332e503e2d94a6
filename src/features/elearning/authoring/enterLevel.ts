import type {Id} from '@/contract/common';
import {eLearning} from '@/Store/slices/eLearning';

const {setClassid, setSubjectid, setChapterId} = eLearning.actions;

const levels = {classid: setClassid, subjectid: setSubjectid, chapterid: setChapterId};

export type ContentLevel = keyof typeof levels;

/** What has to be dispatched when a teacher opens one of a level: resources are saved under it alone. */
export const enterLevel = (level: ContentLevel, id: Id) =>
  Object.entries(levels).map(([name, set]) => set(name === level ? id : ''));
