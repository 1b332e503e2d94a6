import {useState} from 'react';
import {Pressable, ScrollView, StyleSheet, View} from 'react-native';

import {ActionHeader} from '@/components/headers/ActionHeader';
import {RemoveProfileModal} from '@/components/popups/RemoveProfileModal';
import {LoadingModal} from '@/components/states/LoadingModal';
import type {LookupReply} from '@/contract/school';
import {reasonOf} from '@/lib/failureText';
import type {ScreenProps} from '@/navigation/params';
import {showDialog} from '@/platform/alert';
import {afterPopups} from '@/platform/openPopups';
import {enterProfile} from '@/services/enterProfile';
import {buildSettings} from '@/settings';
import {leaveAccount} from '@/Store/account';
import {useAppDispatch, useAppSelector} from '@/Store/hooks';
import {identityOf, mostProfiles, type LinkedProfile} from '@/Store/linkedProfile';
import {dashboard} from '@/Store/slices/dashboard';
import {globalStyles} from '@/styling/shared';
import {Colors} from '@/styling/variables';

import {fetchSchools, fetchSchoolsByGroupid} from '../lookup/schoolService';
import {useLookup} from '../lookup/useLookup';
import {addProfileApiClient} from './addProfileApiClient';
import {ProfileCardList} from './ProfileCardList';
import {SchoolCodeModal} from './SchoolCodeModal';

/** The accounts on this phone: switch to one, remove one, add one. */
export default function UserManagement({navigation}: ScreenProps<'UserManagement'>) {
  const dispatch = useAppDispatch();
  const profiles = useAppSelector(state => state.dashboard.userList);
  const isLookingUp = useAppSelector(state => state.addUserSchool.isFetchingSchoolsLoading);
  const [isEntering, setIsEntering] = useState(false);
  const [isAskingForCode, setIsAskingForCode] = useState(false);
  const [typedCode, setTypedCode] = useState('');
  const [leaving, setLeaving] = useState<LinkedProfile>();
  const lookUp = useLookup('addProfile', navigation);

  const enter = async (profile: LinkedProfile, removed?: LinkedProfile) => {
    setIsEntering(true);
    try {
      const hasEntered = await enterProfile(profile, {
        isAwaited: () => navigation.isFocused(),
        removed,
      });
      if (hasEntered && profile.usertypeName !== 'Parent') {
        navigation.navigate('Dashboard', undefined, {pop: true});
      }
    } catch {
      showDialog({message: 'User Not Updated'});
    }
    setIsEntering(false);
  };

  const remove = (removed: LinkedProfile) => {
    setLeaving(undefined);
    const remaining = profiles.filter(profile => identityOf(profile) !== identityOf(removed));
    const [next] = remaining;
    if (!next) {
      void afterPopups(() => void dispatch(leaveAccount()));
    } else if (remaining.some(profile => profile.isActiveUser)) {
      dispatch(dashboard.actions.setUserList(remaining));
    } else {
      void enter(next, removed);
    }
  };

  const findSchool = async (
    ask: () => Promise<LookupReply | undefined>,
    refusal: string,
    askAgain?: () => void,
  ) => {
    const lookup = await lookUp(ask);
    const buttons = [{text: 'OK', onPress: askAgain}];
    if (lookup.found === 'none') {
      showDialog({message: 'No School Found. Please enter valid school code', buttons});
    } else if (lookup.found === 'failed') {
      showDialog({message: reasonOf(lookup.failure, refusal), buttons});
    }
  };
  const add = () => {
    if (buildSettings.isPersonalApp) {
      const group = {school_group_id: buildSettings.schoolCode};
      void findSchool(
        () => fetchSchoolsByGroupid(group, addProfileApiClient),
        'Something went wrong. Please try again after some time.12',
      );
    } else {
      setTypedCode('');
      setIsAskingForCode(true);
    }
  };

  return (
    <View style={globalStyles.page}>
      <ActionHeader heading="Manage User" navigation={navigation} />
      <ScrollView>
        <ProfileCardList
          profiles={profiles}
          onEnter={profile => void enter(profile)}
          onRemove={setLeaving}
        />
      </ScrollView>
      {profiles.length < mostProfiles && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Add profile"
          onPress={add}
          style={({pressed}) => [styles.add, pressed && styles.pressed]}
        >
          <View style={styles.plus} />
          <View style={[styles.plus, {transform: [{rotate: '90deg'}]}]} />
        </Pressable>
      )}
      <SchoolCodeModal
        isModalVisible={isAskingForCode}
        toggleModal={() => setIsAskingForCode(false)}
        typed={typedCode}
        onProceed={code => {
          setTypedCode(code);
          setIsAskingForCode(false);
          void findSchool(
            () => fetchSchools({school_code: code}, addProfileApiClient),
            'Something went wrong. Please try again after some time',
            () => setIsAskingForCode(true),
          );
        }}
      />
      <RemoveProfileModal
        profile={leaving}
        isLast={profiles.length === 1}
        onClose={() => setLeaving(undefined)}
        onConfirm={remove}
      />
      <LoadingModal
        title={isEntering ? 'Refresh' : 'Loading'}
        isModalVisible={isEntering || isLookingUp}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  add: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 60,
    height: 60,
    margin: 20,
    borderRadius: 30,
    backgroundColor: Colors.primary,
    boxShadow: `0px 4px 12px ${Colors.primary}66`,
  },
  pressed: {opacity: 0.75},
  plus: {
    position: 'absolute',
    width: 24,
    height: 3,
    borderRadius: 2,
    backgroundColor: Colors.white,
  },
});
