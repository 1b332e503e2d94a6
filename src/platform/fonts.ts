import {loadAsync} from 'expo-font';

import {fontFaces} from '@/styling/fonts';

export const loadFonts = () => loadAsync(fontFaces);
