import type {ImageStyle, TextStyle, ViewStyle} from 'react-native';

import {buttonColours} from './colours';
import {FontFamily, type ThemeVariables} from './variables';

const text = (style: TextStyle) => style;
const view = (style: ViewStyle) => style;

export const buildFonts = ({FontSize, Colors, FontFamily: faces}: ThemeVariables) => {
  const sized = (fontSize: number) => text({fontSize, color: Colors.text});
  const title = (fontSize: number) =>
    text({fontSize: fontSize * 2, fontWeight: 'bold', color: Colors.text});
  const face = (fontFamily: string) => text({fontFamily});
  return {
    textSmall: sized(FontSize.small),
    textRegular: sized(FontSize.regular),
    textXRegular: sized(FontSize.xRegular),
    textLarge: sized(FontSize.large),
    textXLarge: sized(FontSize.xLarge),
    textXXLarge: sized(FontSize.xxLarge),
    textXXXLarge: sized(FontSize.xxxLarge),
    titleSmall: title(FontSize.small),
    titleRegular: title(FontSize.regular),
    titleLarge: title(FontSize.large),
    textCenter: text({textAlign: 'center'}),
    textJustify: text({textAlign: 'justify'}),
    textLeft: text({textAlign: 'left'}),
    textRight: text({textAlign: 'right'}),
    textUppercase: text({textTransform: 'uppercase'}),
    pfExtraBold: face(faces.pfExtraBold),
    pfBold: face(faces.pfBold),
    pfSemiBold: face(faces.pfSemiBold),
    pfRegular: face(faces.pfRegular),
    pfLight: face(faces.pfLight),
    pfExtraLight: face(faces.pfExtraLight),
    sfBold: face(faces.sfBold),
    sfSemiBold: face(faces.sfSemiBold),
    sfRegular: face(faces.sfRegular),
    sfMedium: face(faces.sfMedium),
    sfProLight: face(faces.sfProLight),
    sfExtraLight: face(faces.sfExtraLight),
    sfUltraLight: face(faces.sfUltraLight),
  };
};

const sides = {
  BMargin: 'marginBottom',
  TMargin: 'marginTop',
  RMargin: 'marginRight',
  LMargin: 'marginLeft',
  VMargin: 'marginVertical',
  HMargin: 'marginHorizontal',
  BPadding: 'paddingBottom',
  TPadding: 'paddingTop',
  RPadding: 'paddingRight',
  LPadding: 'paddingLeft',
  VPadding: 'paddingVertical',
  HPadding: 'paddingHorizontal',
} as const;

type GutterName = `${keyof ThemeVariables['MetricsSizes']}${keyof typeof sides}`;

/** Twelve entries for each size, named size plus side: `regularHPadding`, `tinyTMargin`. */
export const buildGutters = ({MetricsSizes}: ThemeVariables) =>
  Object.fromEntries(
    Object.entries(MetricsSizes).flatMap(([size, value]) =>
      Object.entries(sides).map(([side, property]) => [size + side, {[property]: value}]),
    ),
  ) as unknown as Record<GutterName, ViewStyle & TextStyle & ImageStyle>;

export const Layout = {
  column: view({flexDirection: 'column'}),
  columnReverse: view({flexDirection: 'column-reverse'}),
  colCenter: view({flexDirection: 'column', alignItems: 'center', justifyContent: 'center'}),
  colVCenter: view({flexDirection: 'column', alignItems: 'center'}),
  colHCenter: view({flexDirection: 'column', justifyContent: 'center'}),
  row: view({flexDirection: 'row'}),
  rowReverse: view({flexDirection: 'row-reverse'}),
  rowCenter: view({flexDirection: 'row', alignItems: 'center', justifyContent: 'center'}),
  rowVCenter: view({flexDirection: 'row', justifyContent: 'center'}),
  rowHCenter: view({flexDirection: 'row', alignItems: 'center'}),
  center: view({alignItems: 'center', justifyContent: 'center'}),
  alignItemsCenter: view({alignItems: 'center'}),
  alignItemsStart: view({alignItems: 'flex-start'}),
  alignItemsEnd: view({alignItems: 'flex-end'}),
  alignItemsStretch: view({alignItems: 'stretch'}),
  justifyContentCenter: view({justifyContent: 'center'}),
  justifyContentStart: view({justifyContent: 'flex-start'}),
  justifyContentEnd: view({justifyContent: 'flex-end'}),
  justifyContentAround: view({justifyContent: 'space-around'}),
  justifyContentBetween: view({justifyContent: 'space-between'}),
  scrollSpaceAround: view({flexGrow: 1, justifyContent: 'space-around'}),
  scrollSpaceBetween: view({flexGrow: 1, justifyContent: 'space-between'}),
  selfStretch: view({alignSelf: 'stretch'}),
  fill: view({flex: 1}),
  fullSize: view({width: '100%', height: '100%'}),
  fullWidth: view({width: '100%'}),
  fullHeight: view({height: '100%'}),
  mirror: view({transform: [{scaleX: -1}]}),
  rotate90: view({transform: [{rotate: '90deg'}]}),
  rotate90Inverse: view({transform: [{rotate: '-90deg'}]}),
  rotate180: view({transform: [{rotate: '180deg'}]}),
};

export const buildCommon = ({Colors}: ThemeVariables) => {
  const color = (value: string) => text({color: value});
  const background = (backgroundColor: string) => view({backgroundColor});
  const button = {paddingVertical: 10, paddingHorizontal: 25, borderRadius: 6};
  const tagBox = (tint: string) => view({backgroundColor: `${tint}1A`, borderColor: `${tint}4D`});
  return {
    colorWhite: color(Colors.white),
    colorText: color(Colors.text),
    colorPrimary: color(Colors.primary),
    colorSecondary: color(Colors.secondary),
    colorErrorLight: color(Colors.errorLight),
    colorThemeSuccess: color(Colors.themeSuccess),
    colorError: color(Colors.error),
    colorThemeInfo: color(Colors.themeInfo),
    colorThemeWarning: color(Colors.themeWarning),
    colorThemePink: color(Colors.themePink),
    lightPrimaryBg: background(Colors.primaryB3),
    lightWarningBg: background(Colors.warningB3),
    lightDangerBg: background(Colors.dangerB3),
    lightSuccessBg: background(Colors.successB3),
    lightGreyBg: background(Colors.greyB3),
    lightPurpleBg: background(Colors.purpleB3),
    lightPinkBg: background(Colors.pinkB3),
    buttonPrimary: view({...button, backgroundColor: Colors.primary}),
    borderButtonPrimary: view({
      backgroundColor: Colors.white,
      borderWidth: 1,
      borderColor: Colors.primary,
      borderRadius: 6,
    }),
    buttonSecondary: view({...button, backgroundColor: buttonColours.grey}),
    buttonWhite: view({
      ...button,
      backgroundColor: Colors.white,
      borderWidth: 1,
      borderColor: 'rgba(0,0,0,0.1)',
    }),
    backgroundPrimary: background(Colors.primary),
    backgroundReset: background(Colors.transparent),
    textInput: text({
      borderWidth: 1,
      borderColor: Colors.text,
      backgroundColor: Colors.inputBackground,
      color: Colors.text,
      minHeight: 50,
      textAlign: 'center',
      marginVertical: 10,
    }),
    formGroup: view({marginBottom: 25}),
    textCapitalize: text({textTransform: 'capitalize'}),
    textUppercase: text({textTransform: 'uppercase'}),
    alignLeft: text({textAlign: 'left'}),
    alignCenter: text({textAlign: 'center'}),
    alignRight: text({textAlign: 'right'}),
    opacityPointNine: {opacity: 0.9},
    opacityPointEight: {opacity: 0.8},
    opacityPointSeven: {opacity: 0.7},
    opacityPointSix: {opacity: 0.6},
    opacityPointFive: {opacity: 0.5},
    btnLg: view({height: 48}),
    bgHeaderTitle: text({color: Colors.white, marginLeft: 22, fontSize: 18}),
    errorToast: view({margin: 16, borderRadius: 10}),
    toastTextStyle: text({textAlign: 'center', fontFamily: FontFamily.sfRegular, lineHeight: 20}),
    successTagBoxStyle: tagBox(Colors.themeSuccess),
    warningTagBoxStyle: tagBox(Colors.themeWarning),
    dangerTagBoxStyle: tagBox(Colors.error),
    infoTagBoxStyle: tagBox(Colors.themeInfo),
    pinkTagBoxStyle: tagBox(Colors.themePink),
    whiteTagBoxStyle: view({
      backgroundColor: Colors.white,
      borderColor: 'rgba(25, 72, 128, 0.2)',
    }),
  };
};
