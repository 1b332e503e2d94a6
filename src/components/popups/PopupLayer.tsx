import {useContext, useEffect, useState, type ReactNode} from 'react';
import {Modal, Platform, StyleSheet, View} from 'react-native';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';

import {useIsSettled} from '@/components/states/useIsSettled';
import {Backdrop} from '@/platform/Backdrop';
import {useBackButton} from '@/platform/backButton';
import {FadeIn} from '@/platform/FadeIn';
import {KeyboardRoom} from '@/platform/KeyboardRoom';
import {useMayStand} from '@/platform/openPopups';
import {ToastHost} from '@/platform/toast';
import {backdropColours} from '@/styling/colours';

type PopupLayerProps = {
  visible: boolean;
  children: ReactNode;
  /** What a screen reader calls the pop-up. */
  label?: string;
  backdrop?: string;
  /** At the bottom edge instead of the middle. */
  atBottom?: boolean;
  /** The content gets the whole screen, as pictures and films need it. */
  isFullScreen?: boolean;
  /** Asked by the back button, VoiceOver's gesture for it and the browser's Escape key. */
  onClose?: () => void;
  /** Closes it without a choice, when a notification opens another screen; without it `onClose` does. */
  onDismiss?: () => void;
  onBackdropPress?: () => void;
};

const noBars = {top: 0, right: 0, bottom: 0, left: 0};

/** iOS refuses a modal while another one stands, so one that replaces another opens a moment after it has gone. */
const useFreePlace = (visible: boolean) => {
  const [isFree, setIsFree] = useState(Platform.OS !== 'ios');
  useEffect(() => {
    if (Platform.OS === 'ios') {
      const turn = requestAnimationFrame(() => setIsFree(visible));
      return () => cancelAnimationFrame(turn);
    }
  }, [visible]);
  return visible && isFree;
};

/**
 * The one frame under every pop-up: backdrop, keyboard, back button and toasts.
 * A pop-up that opens over another stands inside it, among its children: iOS shows no two side by side.
 */
export const PopupLayer = ({
  visible,
  children,
  label,
  backdrop = backdropColours.usual,
  atBottom,
  isFullScreen,
  onClose,
  onDismiss = onClose,
  onBackdropPress,
}: PopupLayerProps) => {
  const hasPlace = useFreePlace(visible);
  const isOpen = useMayStand(hasPlace, onDismiss) && hasPlace;
  const isSettled = useIsSettled(isOpen);
  const insets = useContext(SafeAreaInsetsContext) ?? noBars;
  // A phone's modal has the back button to itself.
  useBackButton(
    () => {
      onClose?.();
      return true;
    },
    isOpen && Platform.OS === 'web',
  );
  if (!isOpen) {
    return null;
  }
  return (
    <Modal
      visible
      transparent
      aria-label={label}
      supportedOrientations={['portrait', 'landscape']}
      onRequestClose={onClose}
    >
      <SafeAreaInsetsContext.Provider value={insets}>
        <KeyboardRoom color={backdrop}>
          <ToastHost inPopup atTop={atBottom} />
          {onBackdropPress && isSettled && <Backdrop onPress={onBackdropPress} />}
          <View
            pointerEvents="box-none"
            onAccessibilityEscape={onClose}
            style={[
              styles.fill,
              atBottom ? styles.bottom : styles.middle,
              !isFullScreen && {
                paddingTop: insets.top,
                paddingBottom: atBottom ? 0 : insets.bottom,
              },
            ]}
          >
            <FadeIn
              rise={atBottom ? 60 : 12}
              style={isFullScreen ? styles.wholeScreen : styles.content}
            >
              {children}
            </FadeIn>
          </View>
          {!isSettled && <View collapsable={false} style={StyleSheet.absoluteFill} />}
        </KeyboardRoom>
      </SafeAreaInsetsContext.Provider>
    </Modal>
  );
};

const styles = StyleSheet.create({
  fill: {flex: 1},
  middle: {justifyContent: 'center', alignItems: 'center'},
  bottom: {justifyContent: 'flex-end', alignItems: 'center'},
  wholeScreen: {width: '100%', flex: 1},
  content: {width: '100%', maxWidth: 560, flexShrink: 1, pointerEvents: 'box-none'},
});
