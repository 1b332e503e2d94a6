import {
  Image,
  ImageBackground,
  StyleSheet,
  Text,
  View,
  type ImageSourcePropType,
} from 'react-native';

import backIcon from '@/Assets/Images/back-white.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

export type PictureHeaderProps = {
  /** title */
  text3?: string;
  /** the way back */
  onPress?: () => void;
  disabled?: boolean;
};

type Props = PictureHeaderProps & {background: ImageSourcePropType; picture?: ImageSourcePropType};

/** The core of `ScreenHeader` and `HeaderWithOutIcon`: way back and large title on a picture. */
export const PictureHeader = ({text3, onPress, disabled, background, picture}: Props) => (
  <ImageBackground
    source={background}
    resizeMode="cover"
    imageStyle={styles.background}
    style={styles.header}
  >
    <PictureButton
      name="Back"
      source={backIcon}
      onPress={onPress}
      disabled={disabled}
      style={styles.back}
    />
    <View style={[styles.row, !picture && styles.besideArt]}>
      <Text
        accessibilityRole={text3 ? 'header' : undefined}
        numberOfLines={2}
        allowFontScaling={false} // two lines fill the header
        style={styles.title}
      >
        {text3}
      </Text>
      {picture && <Image source={picture} resizeMode="contain" style={styles.picture} />}
    </View>
  </ImageBackground>
);

const styles = StyleSheet.create({
  header: {
    width: '100%',
    maxHeight: 140,
    justifyContent: 'flex-end',
    paddingTop: 15,
    paddingHorizontal: 15,
    overflow: 'hidden',
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
    backgroundColor: Colors.themeNavyBlue,
  },
  // a browser would take the picture's own height
  background: {height: '100%'},
  back: {alignSelf: 'flex-start'},
  row: {flexDirection: 'row', alignItems: 'flex-end'},
  // the backgrounds carry their drawing at the right
  besideArt: {marginRight: '30%'},
  title: {...texts.title, flex: 1, marginTop: 20, marginBottom: 25, color: Colors.white},
  picture: {width: 80, height: 80},
});
