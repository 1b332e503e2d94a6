import {Image, StyleSheet, Text} from 'react-native';

import uploadPicture from '@/Assets/Images/uploadIcon.png';
import {mostGrowth} from '@/styling/responsive';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {UploadFrame, type UploadProps} from './UploadFrame';

/** A dashed card that opens the choice of sources. */
export const UploadAttachmentBox = (props: UploadProps) => (
  <UploadFrame {...props} style={styles.box}>
    <Image source={uploadPicture} resizeMode="contain" style={styles.icon} />
    <Text maxFontSizeMultiplier={mostGrowth} style={styles.title}>
      {props.title}
    </Text>
  </UploadFrame>
);

const styles = StyleSheet.create({
  box: {
    justifyContent: 'center',
    minHeight: 120,
    paddingVertical: 12,
    paddingHorizontal: 6,
    borderRadius: 10,
  },
  icon: {width: 32, height: 32, marginBottom: 8},
  title: {...texts.name, textAlign: 'center', color: Colors.primaryText},
});
