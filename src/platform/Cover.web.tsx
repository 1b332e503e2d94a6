import {Modal} from 'react-native';

import {useBackButton} from './backButton';
import type {CoverProps} from './Cover';

/** A phone's modal has the back button to itself; here it has to be asked for. */
export const Cover = ({onBack, children}: CoverProps) => {
  useBackButton(() => {
    onBack();
    return true;
  });
  return (
    <Modal visible transparent onRequestClose={onBack}>
      {children}
    </Modal>
  );
};
