import type {ReactNode} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';

import {useIsInFront} from '@/components/states/useIsInFront';
import {useBackButton} from '@/platform/backButton';

type Props = {label: string; style?: StyleProp<ViewStyle>; children: ReactNode};

/**
 * Covers a test's page until its own buttons take it away. It is part of the page and no pop-up of
 * the phone: also what comes while the camera is open is there when the student returns.
 */
export const PageLayer = ({label, style, children}: Props) => {
  useBackButton(() => true, useIsInFront()); // not for a page that a notification has opened over it
  return (
    <View
      role="dialog"
      aria-label={label}
      aria-modal
      accessibilityViewIsModal
      style={[StyleSheet.absoluteFill, style]}
    >
      {children}
    </View>
  );
};
