import {Image, StyleSheet, Text, View} from 'react-native';

import classIcon from '@/Assets/Images/class-white-icon.png';
import phoneIcon from '@/Assets/Images/phone-white-icon.png';
import {UserPhoto} from '@/components/lists/UserPhoto';
import {openAddress} from '@/platform/openAddress';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import type {ProfileFacts} from './profileFacts';

export const ProfileHeaderCard = ({profile}: {profile: ProfileFacts}) => (
  <View style={styles.card}>
    <UserPhoto photo={profile.photo} size={90} radius={12} />
    <View style={styles.texts}>
      <Text numberOfLines={2} style={styles.name}>
        {profile.name}
      </Text>
      <View style={styles.line}>
        <Image source={classIcon} style={styles.icon} />
        <Text numberOfLines={1} style={styles.fact}>
          {profile.className}
        </Text>
      </View>
      <View style={styles.line}>
        <Image source={phoneIcon} style={styles.icon} />
        <Text
          accessibilityRole={profile.phone ? 'link' : undefined}
          onPress={profile.phone ? () => void openAddress(`tel:${profile.phone}`) : undefined}
          style={styles.fact}
        >
          {profile.phone || '--'}
        </Text>
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    margin: 16,
    padding: 14,
    borderRadius: 14,
    backgroundColor: Colors.secondary,
  },
  texts: {flex: 1, gap: 6},
  name: {...texts.heading, color: Colors.white},
  line: {flexDirection: 'row', alignItems: 'center', gap: 8},
  icon: {width: 16, height: 16},
  fact: {...texts.fact, flexShrink: 1, color: Colors.white},
});
