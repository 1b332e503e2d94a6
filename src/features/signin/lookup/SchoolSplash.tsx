import {Image, type ImageSourcePropType} from 'react-native';

import anySchool from '@/Assets/Images/Splash/default.png';
import {buildSettings} from '@/settings';
import {screenHeight, screenWidth} from '@/styling/responsive';

/** Each client's full-screen picture by its school group; a row comes with the client's build. */
const pictures: Record<string, ImageSourcePropType> = {};

/** What a single-school build shows while it finds its school. */
export const SchoolSplash = () => (
  <Image
    source={pictures[buildSettings.schoolCode] ?? anySchool}
    resizeMode="cover"
    style={{width: screenWidth, height: screenHeight}}
  />
);
