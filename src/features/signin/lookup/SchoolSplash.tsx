import {Image, type ImageSourcePropType} from 'react-native';

import {buildSettings} from '@/app/settings';
import anySchool from '@/Assets/Images/Splash/default.png';
import {screenHeight, screenWidth} from '@/styling/responsive';

/** The picture of each client build by its school group; a row is added with the client. */
const pictures: Record<string, ImageSourcePropType> = {};

/** What a single-school build shows while it finds its school. */
export const SchoolSplash = () => (
  <Image
    source={pictures[buildSettings.schoolCode] ?? anySchool}
    resizeMode="cover"
    style={{width: screenWidth, height: screenHeight}}
  />
);
