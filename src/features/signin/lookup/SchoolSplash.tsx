import {Image, ImageBackground, StyleSheet, type ImageSourcePropType} from 'react-native';

import {buildSettings} from '@/app/settings';
import background from '@/Assets/Images/splash-bg.png';
import logo from '@/Assets/Images/splashlogo.png';
import {screenHeight, screenWidth} from '@/styling/responsive';

/** Each client's full-screen picture by its school group; a row comes with the client's build. */
const pictures: Record<string, ImageSourcePropType> = {};

/** What a single-school build shows while it finds its school. */
export const SchoolSplash = () => {
  const picture = pictures[buildSettings.schoolCode];
  return (
    <ImageBackground source={picture ?? background} resizeMode="cover" style={styles.page}>
      {!picture && <Image source={logo} style={styles.logo} />}
    </ImageBackground>
  );
};

const styles = StyleSheet.create({
  page: {
    width: screenWidth,
    height: screenHeight,
    alignItems: 'center',
    justifyContent: 'center',
  },
  logo: {width: 220, height: 220},
});
