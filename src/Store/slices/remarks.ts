/*
 * Keeps two remark lists in the `Recorded` form and not as bare arrays. Both start as an empty
 * object, so a reader must expect a record without content before the first answer.
 */
import {createSlice} from '@reduxjs/toolkit';

import type {RemarkRecord} from '@/contract/progress';

import {operationsOf, type Recorded} from '../operations';

type RemarksState = {
  remarkList: Recorded<RemarkRecord[]>;
  teacherRemarkList: Recorded<RemarkRecord[]>;
  loading: boolean;
};

const initialState: RemarksState = {
  remarkList: {},
  teacherRemarkList: {},
  loading: false,
};

const {record} = operationsOf(initialState);

export const remarks = createSlice({
  name: 'remarks',
  initialState,
  reducers: {
    setRemarks: record('remarkList'),
    setTeacherRemarks: record('teacherRemarkList'),
  },
});
