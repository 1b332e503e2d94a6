import {schoolColour, shade} from './schoolColour';

/**
 * The base values of every theme. Style sheets built once, outside a screen, read them directly.
 * Colours for a single purpose (lines, backdrops, statuses, charts) stand in `colours.ts`.
 */
export const Colors = {
  transparent: 'rgba(0,0,0,0)',
  inputBackground: '#FFFFFF',
  white: '#ffffff',
  black: '#000000',
  text: '#0F2641',
  textLight: '#19122E',
  primary: schoolColour,
  secondary: '#194880',
  themeNavyBlue: '#133965',
  themeWarning: '#F29625',
  themeInfo: '#775DFF',
  themeSuccess: '#3ABC00',
  themePink: '#eb55ff',
  success: '#28a745',
  error: '#FC2828',
  errorLight: '#FF728D',
  primaryShadow: shade('#32C0F6'),
  blue: '#153c69',
  darkBlue: '#164173',
  borderColor: '#707070',
  primaryB3: `${schoolColour}B3`,
  successB3: '#3ABC00B3',
  dangerB3: '#FC2828B3',
  warningB3: '#F29625B3',
  purpleB3: '#775DFFB3',
  greyB3: '#0F2641B3',
  pinkB3: '#EB55FFB3',
  value_color: '#0f2641',
  lightBlue: shade('#ADD8E6'),
  secondWhite: '#F2F3F4',
  /** the theme's colours for small letters on white, where the plain ones are too light to read */
  primaryText: shade('#0077A8'),
  errorText: '#D42020',
  successText: '#2E8F02',
  warningText: '#A85F00',
  /** second lines, labels and dates, on white and on the pale grey of pages */
  quietText: '#51637A',
  /** the thin lines around cards and between rows */
  line: '#0F26411A',
  /** rings, and the strips under cards */
  primaryLight: shade('#33C1F6'),
  /** the ground of notes and bands */
  primaryPale: shade('#E3F6FE'),
  /** what is pressed, and boxes to choose from */
  tint: `${schoolColour}1A`,
};

export const NavigationColors = {primary: Colors.primary};

export const FontSize = {
  small: 12,
  regular: 14,
  xRegular: 16,
  large: 18,
  xLarge: 20,
  xxLarge: 22,
  xxxLarge: 26,
};

export const MetricsSizes = {tiny: 5, small: 10, regular: 15, large: 30};

export const FontFamily = {
  pfExtraBold: 'Nunito-ExtraBold',
  pfBold: 'Nunito-Bold',
  pfSemiBold: 'Nunito-SemiBold',
  pfRegular: 'Nunito-Regular',
  pfLight: 'Nunito-Light',
  pfExtraLight: 'Nunito-ExtraLight',
  sfBold: 'SofiaPro-Bold',
  sfSemiBold: 'SofiaPro-SemiBold',
  sfRegular: 'SofiaPro',
  sfItalic: 'SofiaPro-Italic',
  sfBoldItalic: 'SofiaPro-BoldItalic',
  sfMedium: 'SofiaPro-Medium',
  sfProLight: 'SofiaPro-Light',
  sfExtraLight: 'SofiaPro-ExtraLight',
  sfUltraLight: 'SofiaPro-UltraLight',
};

export const baseVariables = {Colors, NavigationColors, FontSize, MetricsSizes, FontFamily};
export type ThemeVariables = typeof baseVariables;
