/*
 * Builds a theme record by laying a named theme, and in dark mode its dark variant, over the base
 * variables. Variables are merged first, because the style sets and the themes' own part functions
 * are computed from the merged values. The hook takes name and mode from the store and the phone,
 * and keeps built records so that later renders get the same object.
 */
import {DarkTheme, DefaultTheme} from '@react-navigation/native';
import {useColorScheme} from 'react-native';

import {useAppSelector} from '@/Store/hooks';

import {buildCommon, buildFonts, buildGutters, Layout} from './styleSets';
import {Images} from './themeImages';
import {baseVariables, type ThemeVariables} from './variables';

const buildRecord = (variables: ThemeVariables) => ({
  Fonts: buildFonts(variables),
  Gutters: buildGutters(variables),
  Common: buildCommon(variables),
  Images,
  Layout,
  ...variables,
});

type ThemeParts = ReturnType<typeof buildRecord>;

type ThemeRecord = ThemeParts & {
  darkMode: boolean;
  NavigationTheme: typeof DefaultTheme;
};

type ThemeEntry = {
  Variables?: {
    [Group in keyof ThemeVariables]?: Partial<ThemeVariables[Group]> &
      Record<string, string | number>;
  };
} & {[Part in keyof ThemeParts]?: (variables: ThemeVariables) => Partial<ThemeParts[Part]>};

/**
 * Themes by name; the dark variant of a theme stands under its name followed by "_dark". No build needs one:
 * a school's colour is changed in `schoolColour.ts`, the other colours in `variables.ts`.
 */
const themes: Record<string, ThemeEntry> = {};

export const buildTheme = (
  name: string,
  darkMode: boolean,
  table: Record<string, ThemeEntry> = themes,
): ThemeRecord => {
  // The later layer wins: with '#111111' in `school` and '#222222' in `school_dark`, dark mode
  // ends with '#222222'. An unknown name gives empty layers, which leave the base values.
  const layers = [table[name] ?? {}, (darkMode && table[`${name}_dark`]) || {}];
  const variables = Object.fromEntries(
    Object.entries(baseVariables).map(([group, values]) => [
      group,
      Object.assign(
        {},
        values,
        ...layers.map(layer => layer.Variables?.[group as keyof ThemeVariables]),
      ),
    ]),
  ) as ThemeVariables;
  const record = buildRecord(variables);
  // The merge is one level deep: an override returning only textCenter replaces that whole entry
  // and leaves the other fonts. A missing override yields undefined, which Object.assign skips.
  const parts = Object.fromEntries(
    Object.entries(record).map(([part, entries]) => [
      part,
      Object.assign(
        {},
        entries,
        ...layers.map(layer => layer[part as keyof ThemeParts]?.(variables)),
      ),
    ]),
  ) as ThemeParts;
  const baseTheme = darkMode ? DarkTheme : DefaultTheme;
  return {
    ...parts,
    darkMode,
    NavigationTheme: {...baseTheme, colors: {...baseTheme.colors, ...variables.NavigationColors}},
  };
};

const built = new Map<string, ThemeRecord>();

/** The theme named in the `theme` slice; dark mode follows the phone unless the slice fixes it. */
export const useCurrentTheme = (): ThemeRecord => {
  const theme = useAppSelector(state => state.theme.theme) || 'default';
  const chosenDarkMode = useAppSelector(state => state.theme.darkMode);
  const phoneScheme = useColorScheme();
  // `??` keeps a stored false, so a fixed light mode holds on a dark phone.
  const darkMode = chosenDarkMode ?? phoneScheme === 'dark';
  const key = `${theme} ${darkMode}`;
  const record = built.get(key) ?? buildTheme(theme, darkMode);
  built.set(key, record);
  return record;
};
