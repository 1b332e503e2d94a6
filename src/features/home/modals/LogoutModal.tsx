import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import logOutImage from '@/Assets/Images/logOutImage.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {ModalFrame} from '@/components/popups/ModalFrame';
import {LoadingModal} from '@/components/states/LoadingModal';
import {UnsentTests} from '@/components/states/UnsentTests';

import {logout} from './logout';
import {modalStyles, type ModalProps} from './modalStyles';

export const LogoutModal = ({isModalVisible, toggleModal}: ModalProps) => {
  const [isLeaving, setIsLeaving] = useState(false);
  const leave = async () => {
    setIsLeaving(true);
    await logout();
    setIsLeaving(false);
  };
  return (
    <ModalFrame isModalVisible={isModalVisible} toggleModal={toggleModal} label="Logout">
      <View style={styles.content}>
        <Text style={modalStyles.title}>Oh no! You&apos;re leaving... Are you sure?</Text>
        <UnsentTests />
        <PictureButton
          name="Logout"
          source={logOutImage}
          size={72}
          disabled={isLeaving}
          onPress={() => void leave()}
        />
      </View>
      <LoadingModal isModalVisible={isLeaving} title="Logout" />
    </ModalFrame>
  );
};

const styles = StyleSheet.create({
  content: {alignItems: 'center', gap: 24, paddingHorizontal: 30, paddingBottom: 40},
});
