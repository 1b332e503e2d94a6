/*
 * Keeps a list of untyped achievements and a loading flag. The flag starts lowered, so an empty
 * list can also mean that nothing has been asked for yet.
 */
import {createSlice} from '@reduxjs/toolkit';

import {operationsOf} from '../operations';

type TeacherAchivementState = {
  teacherAchivementData: unknown[];
  loading: boolean;
};

const initialState: TeacherAchivementState = {
  teacherAchivementData: [],
  loading: false,
};

const {data, raise} = operationsOf(initialState);

export const teacherAchivement = createSlice({
  name: 'teacherAchivement',
  initialState,
  reducers: {
    setTeacherAchivement: data('teacherAchivementData', 'loading'),
    setTeacherAchievementLoading: raise('loading'),
  },
});
