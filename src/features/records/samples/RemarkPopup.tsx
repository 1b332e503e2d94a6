import {StyleSheet, View} from 'react-native';

import {DrawnButton} from '@/components/forms/Drawn';
import {TextAreaField} from '@/components/forms/TextAreaField';
import {StatusChip} from '@/components/lists/StatusChip';
import {BottomModal} from '@/components/popups/BottomModal';
import {HangingCard} from '@/components/popups/HangingCard';
import {ShowAlert} from '@/components/popups/ShowAlert';

import {lookOf} from './visitorSamples';

export type Decision = 'Approved' | 'Rejected';

type Props = {
  /** opens it */
  decision?: Decision;
  /** whether an alert tells that the back button has closed it */
  tellsBack: boolean;
  onClose: () => void;
};

/** A sample of the remark on a decision, which changes nothing. */
export const RemarkPopup = ({decision, tellsBack, onClose}: Props) => (
  <BottomModal
    isModalVisible={decision !== undefined}
    toggleModal={onClose}
    isCrossButtonActive
    onBack={() => {
      onClose();
      if (tellsBack) {
        ShowAlert('Modal has been closed.');
      }
    }}
    label={decision}
  >
    <HangingCard>
      {decision && (
        <View style={styles.content}>
          <StatusChip text={decision} colours={lookOf(decision)} />
          <TextAreaField label="Remark" placeholder="Enter your remark here..." numberOfLines={4} />
          <DrawnButton>Submit</DrawnButton>
        </View>
      )}
    </HangingCard>
  </BottomModal>
);

const styles = StyleSheet.create({content: {gap: 18, padding: 16}});
