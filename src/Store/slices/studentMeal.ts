/*
 * Keeps the meals with a loading flag that starts raised. The flag goes with `studentMeals` alone,
 * not with the frequency list. Action types begin with `studentMeals/`.
 */
import {createSlice} from '@reduxjs/toolkit';

import {operationsOf} from '../operations';

type StudentMealState = {
  studentMeals: unknown[];
  studentMealFrequency: unknown[];
  loading: boolean;
};

const initialState: StudentMealState = {
  studentMeals: [],
  studentMealFrequency: [],
  loading: true,
};

const {data, raise} = operationsOf(initialState);

export const studentMeal = createSlice({
  name: 'studentMeals',
  initialState,
  reducers: {
    setStudentMeals: data('studentMeals', 'loading'),
    studentMealsLoading: raise('loading'),
  },
});
