import type {ReactNode} from 'react';
import {ImageBackground, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {wpx} from '@/styling/responsive';
import {useCurrentTheme} from '@/styling/theme';

import {CloseButton} from './CloseButton';
import {PopupLayer} from './PopupLayer';

/** Sheet at the bottom edge with a round cross; a pop-up that opens over it stands among its children. */
export const ModalFrame = ({
  isModalVisible,
  toggleModal,
  label,
  children,
}: {
  isModalVisible: boolean;
  toggleModal: () => void;
  label?: string;
  children?: ReactNode;
}) => {
  const {Images} = useCurrentTheme();
  const {bottom} = useSafeAreaInsets();
  return (
    <PopupLayer visible={isModalVisible} label={label} atBottom onClose={toggleModal}>
      <ImageBackground
        source={Images.modalBg}
        resizeMode="stretch"
        imageStyle={styles.background}
        style={[styles.sheet, {paddingBottom: bottom}]}>
        <View style={styles.corner}>
          <CloseButton onPress={toggleModal} size={45} style={{marginRight: wpx(5)}} />
        </View>
        {children}
      </ImageBackground>
    </PopupLayer>
  );
};

const styles = StyleSheet.create({
  sheet: {width: '100%', flexShrink: 1},
  background: {width: '100%', height: '100%'},
  corner: {alignSelf: 'flex-end', width: 70, height: 60, marginTop: 20, alignItems: 'flex-end'},
});
