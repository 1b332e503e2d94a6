/*
 * Keeps the transport record of a staff member and a loading flag that starts lowered.
 * `setTransport` is also an action of the `transport` slice; the prefix `teacherTransport/` keeps
 * the two apart.
 */
import {createSlice} from '@reduxjs/toolkit';

import type {StaffTransportRecord} from '@/contract/campus';

import {operationsOf} from '../operations';

type TeacherTransportState = {
  /** an empty list while there is none */
  transportData: StaffTransportRecord | never[];
  loading: boolean;
};

const initialState: TeacherTransportState = {
  transportData: [],
  loading: false,
};

const {data, raise} = operationsOf(initialState);

export const teacherTransport = createSlice({
  name: 'teacherTransport',
  initialState,
  reducers: {
    setTransport: data('transportData', 'loading'),
    setTransportLoading: raise('loading'),
  },
});
