import {Image, Pressable, StyleSheet, Text} from 'react-native';

import uploadPicture from '@/Assets/Images/uploadIcon.png';
import {Colors, FontFamily} from '@/styling/variables';

import {AttachmentSourceModal} from './AttachmentSourceModal';
import type {SourceActions} from './AttachmentSources';
import {useUploadPopup} from './useUploadPopup';

/** The upload box as one row of a form; it offers the camera and the gallery. */
export const UploadAttachmentCard = ({title, ...actions}: SourceActions & {title: string}) => {
  const {isOpen, toggle} = useUploadPopup();
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={title}
        onPress={toggle}
        style={({pressed}) => [styles.row, pressed && styles.pressed]}
      >
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Image source={uploadPicture} resizeMode="contain" style={styles.icon} />
      </Pressable>
      <AttachmentSourceModal isModalVisible={isOpen} toggleModal={toggle} {...actions} />
    </>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 50,
    paddingHorizontal: 15,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 6,
    borderColor: Colors.primary,
    backgroundColor: '#00B2F40D',
  },
  pressed: {backgroundColor: '#00B2F426'},
  title: {flex: 1, fontFamily: FontFamily.sfRegular, fontSize: 16, color: Colors.text},
  icon: {width: 20, height: 20, marginLeft: 10},
});
