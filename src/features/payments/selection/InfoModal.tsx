import type {ComponentProps} from 'react';
import {StyleSheet, View} from 'react-native';

import pendingPicture from '@/Assets/Images/feePaymentPending.png';
import {BottomModal} from '@/components/popups/BottomModal';
import {HangingCard} from '@/components/popups/HangingCard';
import {IllustrationMessage, type Message} from '@/components/states/IllustrationMessage';

type Props = Pick<ComponentProps<typeof BottomModal>, 'isModalVisible' | 'toggleModal'>;

/** A notice that only its own button closes. */
export const InfoModal = ({isModalVisible, toggleModal, ...message}: Props & Message) => (
  <BottomModal isModalVisible={isModalVisible} toggleModal={toggleModal} label={message.heading}>
    <HangingCard>
      <View style={styles.content}>
        <IllustrationMessage {...message} btnOnPress={toggleModal} />
      </View>
    </HangingCard>
  </BottomModal>
);

const oldDues = {
  imgSource: pendingPicture,
  subheading:
    'Please clear your previous fees first by selecting academic year from the drop-down.',
};

/** Dues of earlier years, told when a free amount is to be paid ... */
export const PreviousPendingModal = (props: Props) => (
  <InfoModal {...props} {...oldDues} heading="YOU HAVE PREVIOUS PENDING FEES" buttonTitle="Okey" />
);

/** ... and as soon as they are known. */
export const PreviousFeesModal = (props: Props) => (
  <InfoModal {...props} {...oldDues} heading="YOU HAVE PREVIOUS PENDING FEES" buttonTitle="Okay" />
);

const styles = StyleSheet.create({content: {paddingVertical: 16}});
