import {StyleSheet, Text, View} from 'react-native';

import {ProfileImageView} from '@/components/lists/ProfileImageView';
import {texts} from '@/styling/texts';

/** Who wrote a record, at the foot of its card. */
export const PersonLine = ({name, photo}: {name?: string; photo?: string}) => (
  <View style={styles.row}>
    <ProfileImageView image_url={photo} imageWidth={32} imageHeight={32} borderRadius={6} />
    <Text numberOfLines={2} style={styles.name}>
      {name || 'NA'}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10},
  name: {...texts.fact, flexShrink: 1},
});
