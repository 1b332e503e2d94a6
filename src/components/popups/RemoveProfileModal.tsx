import {StyleSheet, Text, View} from 'react-native';

import {UserPhoto} from '@/components/lists/UserPhoto';
import {UnsentTests} from '@/components/states/UnsentTests';
import type {LinkedProfile} from '@/Store/linkedProfile';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {BottomModal} from './BottomModal';
import {PopupButtons} from './PopupButtons';

type Props = {
  profile?: LinkedProfile;
  /** no other account is left: the user signs out */
  isLast?: boolean;
  onClose: () => void;
  onConfirm: (profile: LinkedProfile) => void;
};

/** Shows while there is a profile whose removal is in question. */
export const RemoveProfileModal = ({profile, isLast, onClose, onConfirm}: Props) => (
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
        <Text style={texts.detail}>{profile.enrollmentno}</Text>
        {isLast && <UnsentTests />}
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
  name: {...texts.heading, marginTop: 6, textAlign: 'center'},
  question: {...texts.body, marginVertical: 14, textAlign: 'center'},
  buttons: {alignSelf: 'stretch'},
});
