import type {ReactNode} from 'react';
import {ImageBackground, StyleSheet, type StyleProp, type ViewStyle} from 'react-native';

import {CloseButton} from '@/components/popups/CloseButton';
import {PopupLayer} from '@/components/popups/PopupLayer';
import {useCurrentTheme} from '@/styling/theme';

type Props = {
  isModalVisible: boolean;
  toggleModal: () => void;
  modalBgStyle?: StyleProp<ViewStyle>;
  label?: string;
  children?: ReactNode;
};

/** A tall sheet at the bottom edge with a cross at its top right. */
export const PickerModalFrame = ({
  isModalVisible,
  toggleModal,
  modalBgStyle,
  label,
  children,
}: Props) => {
  const {Images} = useCurrentTheme();
  return (
    <PopupLayer visible={isModalVisible} label={label} atBottom onClose={toggleModal}>
      <ImageBackground
        source={Images.modalBg}
        resizeMode="stretch"
        style={[styles.sheet, modalBgStyle]}
      >
        <CloseButton onPress={toggleModal} style={styles.cross} />
        {children}
      </ImageBackground>
    </PopupLayer>
  );
};

const styles = StyleSheet.create({
  sheet: {width: '100%', height: 450, maxHeight: '80%'},
  cross: {alignSelf: 'flex-end', marginTop: 30, marginRight: 20, marginBottom: 20},
});
