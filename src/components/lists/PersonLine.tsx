import {StyleSheet, Text, View} from 'react-native';

import {texts} from '@/styling/texts';

import {ProfileImageView} from './ProfileImageView';

type Props = {
  name?: string | null;
  photo?: string | null;
  /** in place of a name that the school has not told */
  missing?: string;
};

/** Who wrote a record, at the head or foot of its card. */
export const PersonLine = ({name, photo, missing = 'NA'}: Props) => (
  <View style={styles.row}>
    <ProfileImageView image_url={photo} imageWidth={32} imageHeight={32} />
    <Text numberOfLines={2} style={styles.name}>
      {name || missing}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10},
  name: {...texts.fact, flexShrink: 1},
});
