import {createSlice} from '@reduxjs/toolkit';

import {mail, mailOperations} from './mail';

/** The school's mailbox, which its staff reads. */
export const schoolMails = createSlice({
  name: 'schoolmail',
  initialState: mail.getInitialState,
  reducers: mailOperations,
});
