/*
 * Keeps the theme name and the dark mode, both null until something sets them. A default replaces
 * both at once, while a change is merged into what is there.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

type ThemeState = {theme: string | null; darkMode: boolean | null};

const initialState: ThemeState = {theme: null, darkMode: null};

export const theme = createSlice({
  name: 'theme',
  initialState,
  reducers: {
    /** Only while no theme is set. */
    setDefaultTheme: (state, {payload}: PayloadAction<ThemeState>) =>
      state.theme ? state : payload,
    // Fields that the payload leaves out keep their value: `{darkMode: true}` on the theme `blue`
    // leaves `theme` at `blue`.
    changeTheme: (state, {payload}: PayloadAction<Partial<ThemeState>>) => ({...state, ...payload}),
  },
});
