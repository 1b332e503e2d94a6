import {Image, StyleSheet, Text} from 'react-native';

import uploadPicture from '@/Assets/Images/uploadIcon.png';
import {texts} from '@/styling/texts';

import {UploadFrame, type UploadProps} from './UploadFrame';

/** The upload box as one row of a form; it offers the camera and the gallery, and documents when asked to. */
export const UploadAttachmentCard = (props: UploadProps) => (
  <UploadFrame {...props} style={styles.row}>
    <Text style={styles.title}>{props.title}</Text>
    <Image source={uploadPicture} resizeMode="contain" style={styles.icon} />
  </UploadFrame>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    minHeight: 50,
    paddingVertical: 8,
    paddingHorizontal: 15,
    borderRadius: 6,
  },
  title: {...texts.body, flex: 1},
  icon: {width: 20, height: 20, marginLeft: 10},
});
