import type {ReactNode} from 'react';
import {Modal, Platform, StyleSheet, Text, View} from 'react-native';
import {FullWindowOverlay} from 'react-native-screens';

import {FadeIn} from '@/platform/FadeIn';
import {Colors, FontFamily, FontSize} from '@/styling/variables';

import {useIsInFront} from './useIsInFront';

const doNothing = () => undefined;

/** iOS shows one modal at a time and would drop this one; there it is a layer over the whole window. */
const Cover = ({children}: {children: ReactNode}) =>
  Platform.OS === 'ios' ? (
    <FullWindowOverlay>{children}</FullWindowOverlay>
  ) : (
    <Modal
      visible
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={doNothing}
    >
      {children}
    </Modal>
  );

type Props = {
  isModalVisible?: boolean;
  title: string;
  role: 'progressbar' | 'alert';
  /** colour of the strip at the panel's foot */
  foot?: string;
  children: ReactNode;
};

/**
 * The small panel that covers a screen and takes every touch until its owner hides it.
 * It shows only over its own screen, so one left behind never blocks another.
 */
export const CoveringPanel = ({isModalVisible, title, role, foot, children}: Props) => {
  const isInFront = useIsInFront();
  if (!isModalVisible || !isInFront) {
    return null;
  }
  return (
    <Cover>
      <View style={styles.backdrop}>
        <FadeIn style={styles.panel}>
          <View
            accessible
            accessibilityRole={role}
            accessibilityLabel={title}
            aria-live="polite"
            aria-busy={role === 'progressbar'}
            style={[styles.content, foot ? {borderBottomWidth: 10, borderBottomColor: foot} : null]}
          >
            <View style={styles.picture}>{children}</View>
            <Text style={styles.title}>{title}</Text>
          </View>
        </FadeIn>
      </View>
    </Cover>
  );
};

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  panel: {width: 220, height: 227, padding: 10, borderRadius: 12, backgroundColor: Colors.white},
  content: {flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 12},
  picture: {
    width: 100,
    height: 100,
    marginBottom: 23,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: {
    fontFamily: FontFamily.pfSemiBold,
    fontSize: FontSize.xRegular,
    textAlign: 'center',
    color: Colors.text,
    opacity: 0.9,
  },
});
