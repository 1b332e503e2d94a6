import type {Id} from '@/contract/common';
import {sameId} from '@/lib/sameId';

/** In the diary and in the plans this status means that a lesson's matter is done. */
const completedId = 2;

export const isCompleted = (statusid?: Id) => sameId(statusid, completedId);

export const coverageStatuses = [
  {id: 1, name: 'In Process'},
  {id: completedId, name: 'Completed'},
];

/** The whole number at the start of what was typed or sent: 12 of "12.5"; NaN where there is none. */
export const wholePercent = (coverage?: Id) => Number.parseInt(String(coverage ?? ''), 10);
