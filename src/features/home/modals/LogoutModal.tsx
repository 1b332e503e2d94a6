import {StyleSheet, Text, View} from 'react-native';

import logOutImage from '@/Assets/Images/logOutImage.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {ModalFrame} from '@/components/popups/ModalFrame';
import {UnsentTests} from '@/components/states/UnsentTests';

import {logout} from './logout';
import {modalStyles, type ModalProps} from './modalStyles';

export const LogoutModal = ({isModalVisible, toggleModal}: ModalProps) => (
  <ModalFrame isModalVisible={isModalVisible} toggleModal={toggleModal} label="Logout">
    <View style={styles.content}>
      <Text style={modalStyles.title}>Oh no! You&apos;re leaving... Are you sure?</Text>
      <UnsentTests />
      <PictureButton name="Logout" source={logOutImage} size={72} onPress={() => void logout()} />
    </View>
  </ModalFrame>
);

const styles = StyleSheet.create({
  content: {alignItems: 'center', gap: 24, paddingHorizontal: 30, paddingBottom: 40},
});
