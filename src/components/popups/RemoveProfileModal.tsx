import {StyleSheet, Text, View} from 'react-native';

import {UserPhoto} from '@/components/lists/UserPhoto';
import type {LinkedProfile} from '@/Store/linkedProfile';
import {Colors, FontFamily, FontSize} from '@/styling/variables';

import {BottomModal} from './BottomModal';
import {PopupButtons} from './PopupButtons';

type Props = {
  profile?: LinkedProfile;
  onClose: () => void;
  onConfirm: (profile: LinkedProfile) => void;
};

/** Shows while there is a profile whose removal is in question. */
export const RemoveProfileModal = ({profile, onClose, onConfirm}: Props) => (
  <BottomModal
    isModalVisible={profile !== undefined}
    toggleModal={onClose}
    isCrossButtonActive
    label="Remove account"
  >
    {profile && (
      <View style={styles.box}>
        <UserPhoto photo={profile.studentimage} size={72} />
        <Text style={styles.name}>{profile.studentname}</Text>
        <Text style={styles.number}>{profile.enrollmentno}</Text>
        <Text style={styles.question}>Are you sure to remove this account?</Text>
        <View style={styles.buttons}>
          <PopupButtons no="No" onNo={onClose} yes="Yes" onYes={() => onConfirm(profile)} />
        </View>
      </View>
    )}
  </BottomModal>
);

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    gap: 6,
    marginHorizontal: 20,
    padding: 24,
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
  name: {
    marginTop: 6,
    fontFamily: FontFamily.pfBold,
    fontSize: FontSize.large,
    textAlign: 'center',
    color: Colors.text,
  },
  number: {
    fontFamily: FontFamily.sfRegular,
    fontSize: FontSize.regular,
    color: Colors.text,
    opacity: 0.7,
  },
  question: {
    marginVertical: 14,
    fontFamily: FontFamily.sfMedium,
    fontSize: FontSize.xRegular,
    textAlign: 'center',
    color: Colors.text,
  },
  buttons: {alignSelf: 'stretch'},
});
