import {useId, type ReactNode} from 'react';
import {Pressable, StyleSheet, type StyleProp, type ViewStyle} from 'react-native';

import {useAppDispatch, useAppSelector} from '@/Store/hooks';
import {homework} from '@/Store/slices/homework';
import {Colors} from '@/styling/variables';

import {AttachmentSourceModal} from './AttachmentSourceModal';
import type {SourceActions} from './AttachmentSources';

/** One store flag opens the upload pop-up of the whole app; beside it stands which box asked for it. */
const useUploadPopup = () => {
  const box = useId();
  const dispatch = useAppDispatch();
  const isOpen = useAppSelector(
    ({homework: {isUploadModalVisible, uploadBox}}) => isUploadModalVisible && uploadBox === box,
  );
  const toggle = () => {
    dispatch(homework.actions.setUploadBox(box));
    dispatch(homework.actions.setUploadModalVisible(!isOpen));
  };
  return {isOpen, toggle};
};

export type UploadProps = SourceActions & {title: string; showDocumentAttachment?: boolean};

type Props = UploadProps & {style: StyleProp<ViewStyle>; children: ReactNode};

/** The core of both upload boxes: dashed, and a tap opens the choice of sources. */
export const UploadFrame = ({title, style, children, ...sources}: Props) => {
  const {isOpen, toggle} = useUploadPopup();
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={title}
        onPress={toggle}
        style={({pressed}) => [styles.frame, style, pressed && styles.pressed]}
      >
        {children}
      </Pressable>
      <AttachmentSourceModal isModalVisible={isOpen} toggleModal={toggle} {...sources} />
    </>
  );
};

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.primary,
    backgroundColor: '#00B2F40D',
  },
  pressed: {backgroundColor: '#00B2F426'},
});
