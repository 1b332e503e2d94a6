import {data, raise, slice} from '../slice';

type TeacherAchivementState = {
  teacherAchivementData: unknown[];
  loading: boolean;
};

const initial: TeacherAchivementState = {
  teacherAchivementData: [],
  loading: false,
};

export const teacherAchivement = slice('teacherAchivement', initial, {
  setTeacherAchivement: data('teacherAchivementData', 'loading'),
  setTeacherAchievementLoading: raise('loading'),
});
