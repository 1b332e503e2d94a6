/*
 * Holds a single click flag, false at the start. Action types begin with `unPersist/`, not with
 * the constant's name.
 */
import {createSlice} from '@reduxjs/toolkit';

import {operationsOf} from '../operations';

type UnPersistStoreState = {
  isClicked: boolean;
};

const initialState: UnPersistStoreState = {
  isClicked: false,
};

const {set} = operationsOf(initialState);

export const unPersistStore = createSlice({
  name: 'unPersist',
  initialState,
  reducers: {
    setIsClicked: set('isClicked'),
  },
});
