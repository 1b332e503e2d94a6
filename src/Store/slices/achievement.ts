import {createSlice} from '@reduxjs/toolkit';

import type {AchievementGroup, AchievementRecord} from '@/contract/progress';

import {operationsOf} from '../operations';

type AchievementState = {
  acheivementsList: AchievementGroup[];
  acheivementsDetailsList: AchievementRecord[];
};

const initialState: AchievementState = {
  acheivementsList: [],
  acheivementsDetailsList: [],
};

const {set} = operationsOf(initialState);

export const achievement = createSlice({
  name: 'Acheivements',
  initialState,
  reducers: {
    setAcheivements: set('acheivementsList'),
    setAcheivementsDetails: set('acheivementsDetailsList'),
  },
});
