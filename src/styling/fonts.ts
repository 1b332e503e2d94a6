/**
 * The file of each face that a text uses; the theme names more. Another font stands behind the same names,
 * as Sofia Sans does here: Sofia Pro is not free.
 */
export const fontFaces: Record<string, number> = {
  'Nunito-ExtraBold': require('@expo-google-fonts/nunito/800ExtraBold/Nunito_800ExtraBold.ttf'),
  'Nunito-Bold': require('@expo-google-fonts/nunito/700Bold/Nunito_700Bold.ttf'),
  'Nunito-SemiBold': require('@expo-google-fonts/nunito/600SemiBold/Nunito_600SemiBold.ttf'),
  'SofiaPro-Bold': require('@expo-google-fonts/sofia-sans/700Bold/SofiaSans_700Bold.ttf'),
  'SofiaPro-SemiBold': require('@expo-google-fonts/sofia-sans/600SemiBold/SofiaSans_600SemiBold.ttf'),
  SofiaPro: require('@expo-google-fonts/sofia-sans/400Regular/SofiaSans_400Regular.ttf'),
  'SofiaPro-Italic': require('@expo-google-fonts/sofia-sans/400Regular_Italic/SofiaSans_400Regular_Italic.ttf'),
  'SofiaPro-BoldItalic': require('@expo-google-fonts/sofia-sans/700Bold_Italic/SofiaSans_700Bold_Italic.ttf'),
  'SofiaPro-Medium': require('@expo-google-fonts/sofia-sans/500Medium/SofiaSans_500Medium.ttf'),
};
