import {record, slice, type Recorded} from '../slice';

type RemarksState = {
  remarkList: Recorded<unknown[]>;
  teacherRemarkList: Recorded<unknown[]>;
  loading: boolean;
};

const initial: RemarksState = {
  remarkList: {},
  teacherRemarkList: {},
  loading: false,
};

export const remarks = slice('remarks', initial, {
  setRemarks: record('remarkList'),
  setTeacherRemarks: record('teacherRemarkList'),
});

/** Readers take the value from the stored operation record. */
export const selectRemarkList = (state: {remarks: RemarksState}) =>
  state.remarks.remarkList.payload;
export const selectTeacherRemarkList = (state: {remarks: RemarksState}) =>
  state.remarks.teacherRemarkList.payload;
