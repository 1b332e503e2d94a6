import type {RemarkRecord} from '@/contract/progress';

import {record, slice, type Recorded} from '../slice';

type RemarksState = {
  remarkList: Recorded<RemarkRecord[]>;
  teacherRemarkList: Recorded<RemarkRecord[]>;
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
