import type {Id} from '@/contract/common';

import {extendQuizTime} from '../quizService';

/** The seconds to count down from when the school has given more time, and nothing when it has not. */
export const askForExtraTime = async (quizid: Id, known: number) => {
  const {data} = (await extendQuizTime(quizid)) ?? {};
  const seconds = Number(data?.examtime_seconds);
  return Number(data?.examtime_minute) > 0 && seconds !== known ? seconds : undefined;
};
