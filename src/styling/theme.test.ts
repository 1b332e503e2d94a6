/*
 * Runs buildTheme on a small table of its own, so the expected values don't depend on the themes
 * the app registers. The light and dark records come from the same table, which shows which layer
 * wins.
 */
import {buildTheme} from './theme';
import {Colors} from './variables';

test('a theme changes single values, its dark variant lies over it, overrides replace whole entries', () => {
  const table = {
    school: {
      Variables: {FontSize: {small: 13}, MetricsSizes: {huge: 60}, Colors: {primary: '#111111'}},
      Fonts: () => ({textCenter: {textAlign: 'left' as const}}),
    },
    school_dark: {Variables: {Colors: {primary: '#222222'}}},
  };
  const light = buildTheme('school', false, table);
  const dark = buildTheme('school', true, table);
  expect([light.Fonts.textSmall.fontSize, light.Fonts.titleSmall.fontSize]).toEqual([13, 26]);
  expect(light.Gutters).toHaveProperty('hugeHPadding', {paddingHorizontal: 60});
  // toEqual would fail if another key of the base entry were still beside textAlign.
  expect(light.Fonts.textCenter).toEqual({textAlign: 'left'});
  expect([light.Colors.primary, dark.Colors.primary]).toEqual(['#111111', '#222222']);
  expect(dark.Common.buttonPrimary.backgroundColor).toBe('#222222');
  expect(buildTheme('unknown', false, table).Colors.primary).toBe(Colors.primary);
});
