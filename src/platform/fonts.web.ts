import {Asset} from 'expo-asset';

import {fontFaces} from '@/styling/fonts';

/** A browser fetches a face when a text first uses it and shows the text meanwhile. */
export const loadFonts = async () => {
  const sheet = document.createElement('style');
  sheet.textContent = Object.entries(fontFaces)
    .map(
      ([name, file]) =>
        `@font-face{font-family:"${name}";src:url("${Asset.fromModule(file).uri}");font-display:swap}`,
    )
    .join('\n');
  document.head.append(sheet);
};
