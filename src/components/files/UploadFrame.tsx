import {useId, type ReactNode} from 'react';
import {Pressable, StyleSheet, type StyleProp, type ViewStyle} from 'react-native';

import {box, FieldFrame, useFieldNames, type FieldState} from '@/components/forms/FieldFrame';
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

export type UploadProps = SourceActions &
  FieldState & {title: string; showDocumentAttachment?: boolean};

type Props = UploadProps & {style: StyleProp<ViewStyle>; children: ReactNode};

/** The core of both upload boxes: dashed, and a tap opens the choice of sources. */
export const UploadFrame = ({
  title,
  label,
  isError,
  errorText,
  isRequired,
  style,
  children,
  ...sources
}: Props) => {
  const {isOpen, toggle} = useUploadPopup();
  const field = {label, isError, errorText, isRequired};
  const {errorId, names} = useFieldNames(field);
  return (
    <>
      <FieldFrame {...field} errorId={errorId}>
        <Pressable
          accessibilityRole="button"
          {...names}
          accessibilityLabel={[label, title].filter(Boolean).join(' ')}
          onPress={toggle}
          style={({pressed}) => [
            styles.frame,
            style,
            label && styles.labelled,
            isError && box.refused,
            pressed && styles.pressed,
          ]}
        >
          {children}
        </Pressable>
      </FieldFrame>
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
    backgroundColor: `${Colors.primary}0D`,
  },
  // The label is set into the border, on the page's white.
  labelled: {backgroundColor: Colors.white},
  pressed: {backgroundColor: `${Colors.primary}26`},
});
