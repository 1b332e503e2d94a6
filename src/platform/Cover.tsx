import type {ReactNode} from 'react';
import {Modal, Platform} from 'react-native';
import {FullWindowOverlay} from 'react-native-screens';

import {showWaiting} from './alert';

export type CoverProps = {onBack: () => void; children: ReactNode};

/** iOS shows one modal at a time and would drop this one; there it is a layer over the whole window. */
export const Cover = ({onBack, children}: CoverProps) =>
  Platform.OS === 'ios' ? (
    <FullWindowOverlay>{children}</FullWindowOverlay>
  ) : (
    <Modal
      visible
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onBack}
      // This window comes a frame late, over an alert that was asked for in the same step.
      onShow={showWaiting}
    >
      {children}
    </Modal>
  );
