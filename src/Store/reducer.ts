import {combineReducers, type UnknownAction} from '@reduxjs/toolkit';

import {
  dropLists,
  enterAccount,
  enterStudent,
  forgetStudent,
  leaveAccount,
  storeStudent,
  withoutLists,
} from './account';
import {achievement} from './slices/achievement';
import {addUserSchool} from './slices/addUserSchool';
import {attendenceAccess} from './slices/attendenceAccess';
import {attenders} from './slices/attenders';
import {auth} from './slices/auth';
import {circulars} from './slices/circulars';
import {complaintData} from './slices/complaintData';
import {consent} from './slices/consent';
import {dashboard} from './slices/dashboard';
import {download} from './slices/download';
import {econnect} from './slices/econnect';
import {eLearning} from './slices/eLearning';
import {employeeData} from './slices/employeeData';
import {events} from './slices/events';
import {feedback} from './slices/feedback';
import {fees} from './slices/fees';
import {gallery} from './slices/gallery';
import {homework} from './slices/homework';
import {hostelInfo} from './slices/hostelInfo';
import {infirmary} from './slices/infirmary';
import {inspection} from './slices/inspection';
import {leaves} from './slices/leaves';
import {library} from './slices/library';
import {loginInfo} from './slices/loginInfo';
import {mail} from './slices/mail';
import {myleaves} from './slices/myleaves';
import {notification} from './slices/notification';
import {ptm} from './slices/ptm';
import {quiz} from './slices/quiz';
import {remarks} from './slices/remarks';
import {requisition} from './slices/requisition';
import {result} from './slices/result';
import {school} from './slices/school';
import {schoolMails} from './slices/schoolMails';
import {smshistory} from './slices/smshistory';
import {startup} from './slices/startup';
import {studentDetails} from './slices/studentDetails';
import {studentDiscussionList} from './slices/studentDiscussionList';
import {studentLeave} from './slices/studentLeave';
import {studentMeal} from './slices/studentMeal';
import {studentPtm} from './slices/studentPtm';
import {studentTimeTable} from './slices/studentTimeTable';
import {syllabus} from './slices/syllabus';
import {teacherAchivement} from './slices/teacherAchivement';
import {teacherDownload} from './slices/teacherDownload';
import {teacherTransport} from './slices/teacherTransport';
import {theme} from './slices/theme';
import {transport} from './slices/transport';
import {unPersistStore} from './slices/unPersistStore';

/** Every slice of the store under its key. */
const slices = {
  startup,
  theme,
  auth,
  school,
  dashboard,
  circulars,
  homework,
  mail,
  quiz,
  leaves,
  remarks,
  library,
  events,
  studentTimeTable,
  studentMeal,
  econnect,
  transport,
  download,
  achievement,
  smshistory,
  syllabus,
  consent,
  attenders,
  infirmary,
  studentDiscussionList,
  gallery,
  eLearning,
  fees,
  notification,
  feedback,
  teacherAchivement,
  inspection,
  studentDetails,
  employeeData,
  teacherDownload,
  teacherTransport,
  complaintData,
  result,
  studentPtm,
  ptm,
  requisition,
  studentLeave,
  unPersistStore,
  addUserSchool,
  attendenceAccess,
  myleaves,
  loginInfo,
  hostelInfo,
  schoolMails,
};

type Slices = typeof slices;
export type RootState = {[Key in keyof Slices]: ReturnType<Slices[Key]['reducer']>};

const combined = combineReducers(
  Object.fromEntries(Object.entries(slices).map(([key, {reducer}]) => [key, reducer])),
) as unknown as (state: RootState | undefined, action: UnknownAction) => RootState;

export const initialState = combined(undefined, {type: ''});

export const reducer = (state: RootState = initialState, action: UnknownAction): RootState => {
  if (enterAccount.match(action)) {
    return enterStudent(state, initialState, action.payload);
  }
  if (storeStudent.match(action)) {
    return enterStudent(state, initialState, {student: action.payload});
  }
  if (leaveAccount.match(action)) {
    return combined(forgetStudent(state, initialState), auth.actions.logoutSuccess());
  }
  return dropLists.match(action) ? withoutLists(state, initialState) : combined(state, action);
};
