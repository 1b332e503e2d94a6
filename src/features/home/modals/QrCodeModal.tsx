import {StyleSheet, Text, View} from 'react-native';
import QRCode from 'react-native-qrcode-svg';

import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {ModalFrame} from '@/components/popups/ModalFrame';
import {useStudent} from '@/Store/people';
import {Colors} from '@/styling/variables';

import {modalStyles, type ModalProps} from './modalStyles';

/** The enrolment number, to be scanned by the school. */
export const QrCodeModal = ({isModalVisible, toggleModal}: ModalProps) => {
  const enrolment = useStudent().enrollmentno;
  return (
    <ModalFrame isModalVisible={isModalVisible} toggleModal={toggleModal} label="QR Code">
      <View style={styles.content}>
        <Text style={modalStyles.title}>Scan me to get my information</Text>
        {enrolment ? (
          <View accessible accessibilityRole="image" accessibilityLabel="QR Code">
            <QRCode value={String(enrolment)} size={150} color={Colors.text} />
          </View>
        ) : (
          <Text style={modalStyles.text}>N/A</Text>
        )}
        <PrimaryButton buttonTitle="Close" buttonStyle={modalStyles.button} onPress={toggleModal} />
      </View>
    </ModalFrame>
  );
};

const styles = StyleSheet.create({
  content: {alignItems: 'center', gap: 24, paddingHorizontal: 30, paddingBottom: 30},
});
