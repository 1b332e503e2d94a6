import {Image, StyleSheet, View} from 'react-native';

import approvedPicture from '@/Assets/Images/MeetingRemarks/approvedicon.png';
import rejectedPicture from '@/Assets/Images/MeetingRemarks/rejecticonmeeting.png';
import {DrawnButton} from '@/components/forms/Drawn';
import {TextAreaField} from '@/components/forms/TextAreaField';
import {BottomModal} from '@/components/popups/BottomModal';
import {HangingCard, PopupHeading} from '@/components/popups/HangingCard';
import {ShowAlert} from '@/components/popups/ShowAlert';

export type Decision = 'Approved' | 'Rejected';

const pictures = {Approved: approvedPicture, Rejected: rejectedPicture};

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
          <View style={styles.top}>
            <Image source={pictures[decision]} style={styles.picture} />
            <PopupHeading>{decision}</PopupHeading>
          </View>
          <TextAreaField label="Remark" placeholder="Enter your remark here..." />
          <DrawnButton>Submit</DrawnButton>
        </View>
      )}
    </HangingCard>
  </BottomModal>
);

const styles = StyleSheet.create({
  content: {gap: 18, padding: 16},
  top: {alignItems: 'center', gap: 10},
  picture: {width: 64, height: 64},
});
