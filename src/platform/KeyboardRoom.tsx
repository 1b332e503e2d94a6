import {useEffect, useState, type ReactNode} from 'react';
import {
  Keyboard,
  KeyboardAvoidingView,
  Platform,
  StyleSheet,
  View,
  type ColorValue,
} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

const useIsKeyboardOpen = () => {
  const [isOpen, setIsOpen] = useState(() => Keyboard.isVisible());
  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setIsOpen(true)),
      Keyboard.addListener('keyboardDidHide', () => setIsOpen(false)),
    ];
    return () => listeners.forEach(listener => listener.remove());
  }, []);
  return isOpen;
};

/**
 * A whole window that ends above the keyboard while that is open. What the content keeps free for the
 * system's bar at its foot lies behind the keyboard then.
 */
export const KeyboardRoom = ({color, children}: {color?: ColorValue; children: ReactNode}) => {
  const {bottom} = useSafeAreaInsets();
  const isOpen = useIsKeyboardOpen();
  return (
    <KeyboardAvoidingView
      behavior="padding"
      // A closed keyboard would keep as much room on Android as the system's bars take.
      enabled={isOpen || Platform.OS !== 'android'}
      keyboardVerticalOffset={-bottom}
      style={[styles.fill, {backgroundColor: color}]}
    >
      {/* Padding alone would not move what stands at the bottom edge by its place, as toasts do. */}
      <View style={styles.fill}>{children}</View>
    </KeyboardAvoidingView>
  );
};

const styles = StyleSheet.create({fill: {flex: 1}});
