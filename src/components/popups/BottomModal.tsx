import {useEffect, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {showMessage} from '@/platform/toast';
import {useAppSelector} from '@/Store/hooks';

import {CloseButton} from './CloseButton';
import {PopupLayer} from './PopupLayer';

export type BottomModalProps = {
  isModalVisible: boolean;
  toggleModal: () => void;
  isCrossButtonActive?: boolean;
  setChecked?: (checked: false) => void;
  /** the back button, where it does something else than the cross */
  onBack?: () => void;
  /** closes it without a choice, where `toggleModal` makes one */
  onDismiss?: () => void;
  label?: string;
  children?: ReactNode;
};

/**
 * Centred frame for a pop-up's own card. The back button does what its cross does; without a cross only
 * its content closes it.
 */
export const BottomModal = ({
  isModalVisible,
  toggleModal,
  isCrossButtonActive,
  setChecked,
  onBack,
  onDismiss,
  label,
  children,
}: BottomModalProps) => {
  const isFileDownloading = useAppSelector(state => state.circulars.isFileDownloading);
  useEffect(() => {
    if (isModalVisible && isFileDownloading) {
      showMessage('Downloading...');
    }
  }, [isModalVisible, isFileDownloading]);
  const close = () => {
    toggleModal();
    setChecked?.(false);
  };
  return (
    <PopupLayer
      visible={isModalVisible}
      label={label}
      onClose={onBack ?? (isCrossButtonActive ? close : undefined)}
      onDismiss={onDismiss ?? close}
    >
      <View style={styles.column}>
        {isCrossButtonActive && <CloseButton onPress={close} style={styles.cross} />}
        {children}
      </View>
    </PopupLayer>
  );
};

const styles = StyleSheet.create({
  column: {flexShrink: 1, paddingVertical: 16},
  cross: {alignSelf: 'flex-end', marginRight: 10, marginBottom: 10},
});
