import {Image, StyleSheet, Text, View} from 'react-native';

import silent from '@/Assets/Images/silent.png';
import vibrate from '@/Assets/Images/vibrate.png';
import volume from '@/Assets/Images/volume.png';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {ToggleSwitch} from '@/components/forms/ToggleSwitch';
import {ModalFrame} from '@/components/popups/ModalFrame';
import {texts} from '@/styling/texts';

import {modalStyles, type ModalProps} from './modalStyles';

const rows = [
  {name: 'Sound', picture: volume},
  {name: 'Vibrate', picture: vibrate},
  {name: 'Silent', picture: silent},
];

export const NotificationSettingsModal = ({isModalVisible, toggleModal, onPress}: ModalProps) => (
  <ModalFrame
    isModalVisible={isModalVisible}
    toggleModal={toggleModal}
    label="Notification Settings"
  >
    <View style={modalStyles.content}>
      <Text style={[modalStyles.title, styles.title]}>Notification Settings</Text>
      {rows.map(({name, picture}) => (
        <View key={name} style={styles.row}>
          <Image source={picture} style={styles.icon} />
          <Text style={styles.name}>{name}</Text>
          <ToggleSwitch name={name} />
        </View>
      ))}
      <PrimaryButton
        buttonTitle="Save changes"
        buttonStyle={modalStyles.button}
        onPress={onPress}
      />
    </View>
  </ModalFrame>
);

const styles = StyleSheet.create({
  title: {marginBottom: 12},
  row: {flexDirection: 'row', alignItems: 'center', gap: 14, paddingVertical: 12},
  icon: {width: 32, height: 32},
  name: {...texts.name, flex: 1},
});
