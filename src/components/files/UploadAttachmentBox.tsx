import {Image, Pressable, StyleSheet, Text} from 'react-native';

import uploadPicture from '@/Assets/Images/uploadIcon.png';
import {Colors, FontFamily} from '@/styling/variables';

import {AttachmentSourceModal} from './AttachmentSourceModal';
import type {SourceActions} from './AttachmentSources';
import {useUploadPopup} from './useUploadPopup';

type Props = SourceActions & {title: string; showDocumentAttachment?: boolean};

/** A dashed card that opens the choice of sources. */
export const UploadAttachmentBox = ({title, ...sources}: Props) => {
  const {isOpen, toggle} = useUploadPopup();
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={title}
        onPress={toggle}
        style={({pressed}) => [styles.box, pressed && styles.pressed]}
      >
        <Image source={uploadPicture} resizeMode="contain" style={styles.icon} />
        <Text style={styles.title}>{title}</Text>
      </Pressable>
      <AttachmentSourceModal isModalVisible={isOpen} toggleModal={toggle} {...sources} />
    </>
  );
};

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 120,
    padding: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 10,
    borderColor: Colors.primary,
    backgroundColor: '#00B2F40D',
  },
  pressed: {backgroundColor: '#00B2F426'},
  icon: {width: 32, height: 32, marginBottom: 8},
  title: {
    fontFamily: FontFamily.pfBold,
    fontSize: 15,
    textAlign: 'center',
    color: Colors.primary,
  },
});
