/*
 * Shows the saved profiles as a wrapping row of photos, with a button to add one while there is
 * room. A tap switches to a profile behind a loading modal; a long press only marks it, and the
 * stored list changes once the modal is confirmed. Profiles are told apart by identityOf
 * throughout, for the list keys as for the removal.
 */
import {useState} from 'react';
import {Image, Pressable, StyleSheet, Text, View} from 'react-native';

import plusIcon from '@/Assets/Images/plus-white-icon.png';
import {UserPhoto} from '@/components/lists/UserPhoto';
import {RemoveProfileModal} from '@/components/popups/RemoveProfileModal';
import {LoadingModal} from '@/components/states/LoadingModal';
import {staysInFront} from '@/components/states/staysInFront';
import {useFailedPicture} from '@/components/states/useFailedPicture';
import {reasonOf} from '@/lib/failureText';
import {showDialog} from '@/platform/alert';
import {enterProfile} from '@/services/enterProfile';
import {useAppDispatch, useAppSelector} from '@/Store/hooks';
import {identityOf, mostProfiles, type LinkedProfile} from '@/Store/linkedProfile';
import {dashboard} from '@/Store/slices/dashboard';
import {veilColours} from '@/styling/colours';
import {mostGrowth} from '@/styling/responsive';
import {Colors, FontFamily, FontSize} from '@/styling/variables';

/** What tells a child without a photo from the others: the first name, whole where two begin alike. */
const shortName = ({studentname = ''}: LinkedProfile, profiles: readonly LinkedProfile[]) => {
  // Blanks around the name are dropped first, as a leading one would make the first part empty. A
  // missing name gives an empty text.
  const [first = ''] = studentname.trim().split(/\s/);
  // The profile itself is among the matches, so a single match means that nobody shares the first
  // name.
  const alike = profiles.filter(other => other.studentname?.trim().split(/\s/)[0] === first);
  // "Ann Lee" beside "Tom Lee" is "Ann", but beside "Ann Roy" she stays "Ann Lee". The blank in a
  // whole name is what makes Face allow it two lines.
  return alike.length > 1 ? studentname : first;
};

/** A child's photo; its name stands under a placeholder. */
const Face = ({profile: {studentimage}, name}: {profile: LinkedProfile; name: string}) => {
  // Holds which picture failed, not just that one did. Compared with the current photo, an old
  // failure doesn't put a name under a new picture.
  const [failed, setFailed] = useFailedPicture<string>();
  return (
    <>
      <UserPhoto photo={studentimage} size={photo} radius={12} onFailed={setFailed} />
      {(!studentimage || studentimage === failed) && (
        <Text
          numberOfLines={name.includes(' ') ? 2 : 1}
          maxFontSizeMultiplier={mostGrowth}
          style={styles.name}
        >
          {name}
        </Text>
      )}
    </>
  );
};

/** The saved accounts: a tap enters one, a long press removes it from the phone. */
export const SwitchUser = ({onPressAddUser}: {onPressAddUser: () => void}) => {
  const dispatch = useAppDispatch();
  const profiles = useAppSelector(state => state.dashboard.userList);
  const [isSwitching, setIsSwitching] = useState(false);
  // The profile that a long press proposed for removal. Closing the modal and confirming it both
  // clear this.
  const [leaving, setLeaving] = useState<LinkedProfile>();

  // Runs the switch with the loading modal up. The failure is caught here, since the tap handler
  // drops the promise and nobody else would see it.
  const enter = async (profile: LinkedProfile) => {
    setIsSwitching(true);
    try {
      // staysInFront is called as the switch begins, before anything is awaited, and its result
      // goes along with the request.
      await enterProfile(profile, {isAwaited: staysInFront(), asSibling: true});
    } catch (failure) {
      showDialog({message: `User Not updated. ${reasonOf(failure)}`});
    }
    // Stands after the catch, so the modal goes away whether the switch worked or failed.
    setIsSwitching(false);
  };

  // Builds a new list and replaces the stored one as a whole. Comparing identities instead of
  // objects still finds the profile if the store has replaced its entry while the modal was open.
  const remove = (removed: LinkedProfile) => {
    const kept = profiles.filter(profile => identityOf(profile) !== identityOf(removed));
    dispatch(dashboard.actions.setUserList(kept));
    setLeaving(undefined);
  };

  return (
    <View style={styles.block}>
      <Text accessibilityRole="header" style={styles.heading}>
        Switch User
      </Text>
      <View style={styles.photos}>
        {profiles.map(profile => (
          <Pressable
            key={identityOf(profile)}
            accessibilityRole="button"
            accessibilityLabel={profile.studentname}
            aria-selected={profile.isActiveUser}
            onPress={() => void enter(profile)}
            onLongPress={() => setLeaving(profile)}
            style={({pressed}) => pressed && styles.pressed}
          >
            <Face profile={profile} name={shortName(profile, profiles)} />
          </Pressable>
        ))}
        {profiles.length < mostProfiles && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Add profile"
            onPress={onPressAddUser}
            style={({pressed}) => [styles.add, pressed && styles.pressed]}
          >
            <Image source={plusIcon} style={styles.plus} />
          </Pressable>
        )}
      </View>
      <RemoveProfileModal
        profile={leaving}
        onClose={() => setLeaving(undefined)}
        onConfirm={remove}
      />
      <LoadingModal isModalVisible={isSwitching} />
    </View>
  );
};

/**
 * Size of a photo and of the add button beside it, so both fill the same square in the row.
 */
const photo = 48;

/**
 * A name is 56 wide, but its margins of -4 let it take up only 48, so the photos keep their
 * distance. Of the gap of 10 between two photos, 2 remain between their names.
 */
const styles = StyleSheet.create({
  block: {
    gap: 12,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderBottomColor: 'rgba(255, 255, 255, 0.2)',
  },
  heading: {
    fontFamily: FontFamily.pfBold,
    fontSize: FontSize.small,
    letterSpacing: 0.6,
    textTransform: 'uppercase',
    color: Colors.white,
    opacity: 0.7,
  },
  photos: {flexDirection: 'row', flexWrap: 'wrap', gap: 10},
  name: {
    width: photo + 8,
    marginTop: 4,
    marginHorizontal: -4,
    fontFamily: FontFamily.pfSemiBold,
    fontSize: FontSize.small,
    textAlign: 'center',
    color: Colors.white,
  },
  pressed: {opacity: 0.6},
  add: {
    width: photo,
    height: photo,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: veilColours.menu,
  },
  plus: {width: 20, height: 20},
});
