/** The one face that texts in pictures use; nothing depends on the fonts of the machine. */
export const font = {
  loadSystemFonts: false,
  defaultFontFamily: 'Nunito',
  fontFiles: [require.resolve('@expo-google-fonts/nunito/800ExtraBold/Nunito_800ExtraBold.ttf')],
};
