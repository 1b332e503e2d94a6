import {StyleSheet, Text, View} from 'react-native';

import classIcon from '@/Assets/Images/class-white-icon.png';
import phoneIcon from '@/Assets/Images/phone-white-icon.png';
import {UserPhoto} from '@/components/lists/UserPhoto';
import {IconText} from '@/components/text/IconText';
import {hasNumber} from '@/lib/digits';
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
      <IconText icon={classIcon} numberOfLines={1} textStyle={styles.fact}>
        {profile.className}
      </IconText>
      <IconText
        icon={phoneIcon}
        textStyle={styles.fact}
        onPress={
          hasNumber(profile.phone) ? () => void openAddress(`tel:${profile.phone}`) : undefined
        }
      >
        {profile.phone || '--'}
      </IconText>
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
  fact: {...texts.fact, color: Colors.white},
});
