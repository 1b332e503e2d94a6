import {data, raise, slice} from '../slice';

type StudentMealState = {
  studentMeals: unknown[];
  studentMealFrequency: unknown[];
  loading: boolean;
};

const initial: StudentMealState = {
  studentMeals: [],
  studentMealFrequency: [],
  loading: true,
};

export const studentMeal = slice('studentMeals', initial, {
  setStudentMeals: data('studentMeals', 'loading'),
  studentMealsLoading: raise('loading'),
});
