/*
 * Keeps a list of untyped transport rows and a loading flag that starts lowered, so an empty list
 * alone does not tell whether a request was made.
 */
import {createSlice} from '@reduxjs/toolkit';

import {operationsOf} from '../operations';

type TransportState = {
  transportData: unknown[];
  loading: boolean;
};

const initialState: TransportState = {
  transportData: [],
  loading: false,
};

const {data, raise} = operationsOf(initialState);

export const transport = createSlice({
  name: 'transport',
  initialState,
  reducers: {
    setTransport: data('transportData', 'loading'),
    setTransportLoading: raise('loading'),
  },
});
