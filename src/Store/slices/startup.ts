import {createSlice} from '@reduxjs/toolkit';

type StartupState = {
  loading: boolean;
  error: string | null;
  /** how often the stored lists were dropped */
  drops: number;
};

const initialState: StartupState = {loading: false, error: null, drops: 0};

export const startup = createSlice({name: 'startup', initialState, reducers: {}});
