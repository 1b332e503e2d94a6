import {set, slice} from '../slice';

type AchievementState = {
  acheivementsList: unknown[];
  acheivementsDetailsList: unknown[];
};

const initial: AchievementState = {
  acheivementsList: [],
  acheivementsDetailsList: [],
};

export const achievement = slice('Acheivements', initial, {
  setAcheivements: set('acheivementsList'),
  setAcheivementsDetails: set('acheivementsDetailsList'),
});
