import type {AchievementGroup, AchievementRecord} from '@/contract/progress';

import {set, slice} from '../slice';

type AchievementState = {
  acheivementsList: AchievementGroup[];
  acheivementsDetailsList: AchievementRecord[];
};

const initial: AchievementState = {
  acheivementsList: [],
  acheivementsDetailsList: [],
};

export const achievement = slice('Acheivements', initial, {
  setAcheivements: set('acheivementsList'),
  setAcheivementsDetails: set('acheivementsDetailsList'),
});
