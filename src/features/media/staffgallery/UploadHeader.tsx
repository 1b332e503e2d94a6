import {StyleSheet, Text} from 'react-native';

import backIcon from '@/Assets/Images/back-white.png';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {returnTo} from '@/navigation/container';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

/** The bar over the forms for photos; it leads back to the gallery. */
export const UploadHeader = () => (
  <HeaderBar source={backIcon} onPress={() => returnTo('GalleryMain')}>
    <Text accessibilityRole="header" style={styles.heading}>
      Upload Image
    </Text>
  </HeaderBar>
);

const styles = StyleSheet.create({
  heading: {...texts.title, marginLeft: 10, color: Colors.white},
});
