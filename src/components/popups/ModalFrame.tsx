import type {ReactNode} from 'react';
import {ImageBackground, ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {wpx} from '@/styling/responsive';
import {useCurrentTheme} from '@/styling/theme';
import {Colors} from '@/styling/variables';

import {CloseButton} from './CloseButton';
import {PopupLayer} from './PopupLayer';

type ModalFrameProps = {
  isModalVisible: boolean;
  toggleModal: () => void;
  label?: string;
  /** A tap beside it closes it, too: only where nothing is typed. */
  closesBeside?: boolean;
  /** The content scrolls itself: it holds a list. */
  scrolls?: boolean;
  children?: ReactNode;
};

const Sheet = ({toggleModal, scrolls, children}: Omit<ModalFrameProps, 'isModalVisible'>) => {
  const {Images} = useCurrentTheme();
  const {bottom} = useSafeAreaInsets();
  return (
    <ImageBackground
      source={Images.modalBg}
      resizeMode="stretch"
      imageStyle={styles.background}
      style={[styles.sheet, {paddingBottom: bottom}]}
    >
      <View style={styles.corner}>
        <CloseButton onPress={toggleModal} size={45} style={{marginRight: wpx(5)}} />
      </View>
      {scrolls ? (
        children
      ) : (
        <ScrollView keyboardShouldPersistTaps="handled" style={styles.content}>
          {children}
        </ScrollView>
      )}
    </ImageBackground>
  );
};

/** Sheet at the bottom edge with a round cross; a pop-up that opens over it stands among its children. */
export const ModalFrame = ({isModalVisible, label, closesBeside, ...sheet}: ModalFrameProps) => (
  <PopupLayer
    visible={isModalVisible}
    label={label}
    atBottom
    onClose={sheet.toggleModal}
    onBackdropPress={closesBeside ? sheet.toggleModal : undefined}
  >
    <Sheet {...sheet} />
  </PopupLayer>
);

const styles = StyleSheet.create({
  sheet: {
    width: '100%',
    flexShrink: 1,
    overflow: 'hidden',
    borderTopLeftRadius: 26,
    borderTopRightRadius: 26,
    backgroundColor: Colors.white,
  },
  background: {width: '100%', height: '100%'},
  content: {flexGrow: 0, flexShrink: 1},
  corner: {alignSelf: 'flex-end', width: 70, height: 60, marginTop: 20, alignItems: 'flex-end'},
});
