import type {ReactNode} from 'react';
import {ImageBackground, ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {wpx} from '@/styling/responsive';
import {useCurrentTheme} from '@/styling/theme';
import {Colors} from '@/styling/variables';

import {CloseButton} from './CloseButton';
import {PopupLayer} from './PopupLayer';

/**
 * Sheet at the bottom edge with a round cross. What does not fit scrolls, unless it `scrolls` itself.
 * A pop-up that opens over it stands among its children.
 */
export const ModalFrame = ({
  isModalVisible,
  toggleModal,
  label,
  scrolls,
  children,
}: {
  isModalVisible: boolean;
  toggleModal: () => void;
  label?: string;
  scrolls?: boolean;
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
    </PopupLayer>
  );
};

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
