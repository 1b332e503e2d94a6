import type {ReactNode, Ref} from 'react';
import {Image, ScrollView, StyleSheet, Text, View} from 'react-native';

import banner from '@/Assets/Images/Acheivement/banner_blue.png';
import trophyIcon from '@/Assets/Images/Acheivement/Troph_Icon.png';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

type Props = {
  name: string | undefined;
  /** class and house, or class and group */
  line: string;
  hasTrophy?: boolean;
  rows: readonly {label?: string; value: string | undefined; isLong?: boolean}[];
  /** over the banner's upper right corner */
  corner?: ReactNode;
  /** the card alone, for a picture of it */
  card?: Ref<View>;
  onBannerLoaded?: () => void;
};

/** One achievement as a certificate: a banner with the student's name over what was achieved. */
export const AchievementPage = ({
  name,
  line,
  hasTrophy,
  rows,
  corner,
  card,
  onBannerLoaded,
}: Props) => (
  <ScrollView contentContainerStyle={styles.page}>
    <View ref={card} collapsable={false} style={styles.card}>
      <View style={styles.banner}>
        <Image
          source={banner}
          resizeMode="stretch"
          onLoad={onBannerLoaded}
          style={styles.picture}
        />
        {hasTrophy && <Image source={trophyIcon} resizeMode="contain" style={styles.trophy} />}
        <Text style={[texts.title, styles.white]}>{name}</Text>
        <Text style={[texts.body, styles.white]}>{line}</Text>
        {corner && <View style={styles.corner}>{corner}</View>}
      </View>
      <View style={styles.rows}>
        {rows.map(({label, value, isLong}, place) => (
          <View key={place}>
            {label && <Text style={texts.label}>{label}</Text>}
            <Text style={isLong ? texts.body : texts.name}>{value || (label ? '-' : '')}</Text>
          </View>
        ))}
      </View>
    </View>
  </ScrollView>
);

const styles = StyleSheet.create({
  page: {padding: 16},
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.line,
    backgroundColor: Colors.white,
  },
  banner: {
    height: 300,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 24,
    paddingHorizontal: 60, // between the stars of the picture
  },
  picture: {position: 'absolute', top: 0, left: 0, width: '100%', height: 300},
  trophy: {width: 96, height: 96, marginBottom: 12},
  white: {color: Colors.white, textAlign: 'center'},
  corner: {position: 'absolute', top: 12, right: 12},
  rows: {padding: 16, gap: 14},
});
