import {Pressable, StyleSheet, Text, View} from 'react-native';

import binIcon from '@/Assets/Images/DeleteUser/deleteUserIcon.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {ShadowCard} from '@/components/forms/ShadowCard';
import {UserPhoto} from '@/components/lists/UserPhoto';
import {identityOf, type LinkedProfile} from '@/Store/linkedProfile';
import {lineColours} from '@/styling/colours';
import {StatusPalette} from '@/styling/statusColours';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

type Actions = {
  onEnter: (profile: LinkedProfile) => void;
  onRemove: (profile: LinkedProfile) => void;
};

const ProfileCard = ({profile, onEnter, onRemove}: Actions & {profile: LinkedProfile}) => {
  const border = profile.isActiveUser ? styles.active : styles.other;
  return (
    <View style={styles.place}>
      <Pressable
        accessibilityRole="button"
        aria-selected={profile.isActiveUser}
        onPress={() => onEnter(profile)}
        style={({pressed}) => [styles.fill, pressed && styles.pressed]}
      >
        <ShadowCard cardWithShadowBoxStyle={[styles.card, border]}>
          <View style={[styles.photo, border]}>
            <UserPhoto photo={profile.studentimage} size={72} />
          </View>
          <Text numberOfLines={2} style={styles.name}>
            {profile.studentname}
          </Text>
          <Text style={styles.line}>Admission No. {profile.enrollmentno}</Text>
          <Text style={styles.line}>{profile.school_info.school_detail?.school_name}</Text>
        </ShadowCard>
      </Pressable>
      <PictureButton
        name={`Remove ${profile.studentname}`}
        source={binIcon}
        size={22}
        onPress={() => onRemove(profile)}
        style={styles.bin}
      />
    </View>
  );
};

/** Every saved account; the one in use has the blue border. */
export const ProfileCardList = ({profiles, ...actions}: Actions & {profiles: LinkedProfile[]}) => (
  <View style={styles.list}>
    {profiles.map(profile => (
      <ProfileCard key={identityOf(profile)} profile={profile} {...actions} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: {flexDirection: 'row', flexWrap: 'wrap', padding: 10, paddingTop: 20, rowGap: 20},
  place: {width: '50%', padding: 8, paddingTop: 40},
  fill: {flex: 1},
  pressed: {opacity: 0.75},
  card: {flex: 1, alignItems: 'center', gap: 6, paddingHorizontal: 10, paddingBottom: 18},
  active: {borderColor: StatusPalette.blue},
  other: {borderColor: lineColours.open},
  photo: {
    marginTop: -40,
    marginBottom: 4,
    padding: 2,
    borderWidth: 2,
    borderRadius: 40,
    backgroundColor: Colors.white,
  },
  name: {...texts.name, textAlign: 'center'},
  line: {...texts.small, textAlign: 'center'},
  bin: {position: 'absolute', top: 50, right: 18},
});
