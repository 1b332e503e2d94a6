import {StackActions} from '@react-navigation/native';

/** Closes a form that was saved; the list that opened it waits for its fresh rows. */
export const backToList = (list: 'MyDayListScreen' | 'MyTaskList' | 'AssignTask') =>
  StackActions.popTo(list, {savedAt: Date.now()}, {merge: true});
