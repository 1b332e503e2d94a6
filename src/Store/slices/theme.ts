import {slice} from '../slice';

type ThemeState = {theme: string | null; darkMode: boolean | null};

const initial: ThemeState = {theme: null, darkMode: null};

export const theme = slice('theme', initial, {
  /** Only while no theme is set. */
  setDefaultTheme: (state: ThemeState, choice: ThemeState) => (state.theme ? {} : choice),
  changeTheme: (_: ThemeState, choice: Partial<ThemeState>) => choice,
});
