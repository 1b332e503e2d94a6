/*
 * Puts a heading above a row with the author's round photo and name; a photo of 40 by 40 with a
 * radius of 20 is a circle.
 */
import {StyleSheet, Text, View} from 'react-native';

import {ProfileImageView} from '@/components/lists/ProfileImageView';
import {texts} from '@/styling/texts';

import {NoticeHeading} from './NoticeHeading';

/** Who wrote a notice or set a homework. */
export const NoticeAuthor = ({name, photo}: {name: string; photo?: string | null}) => (
  <>
    <NoticeHeading>Created by</NoticeHeading>
    <View style={styles.row}>
      <ProfileImageView image_url={photo} imageWidth={40} imageHeight={40} borderRadius={20} />
      <Text style={styles.name}>{name}</Text>
    </View>
  </>
);

/**
 * The name takes the width beside the photo and may shrink below its content, so a long one wraps.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 10},
  name: {...texts.body, flex: 1, minWidth: 0},
});
