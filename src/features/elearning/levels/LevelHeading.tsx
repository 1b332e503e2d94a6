/*
 * Sets a name and a line of detail beside the icon that belongs to the subject. It is purely a
 * matter of props: `LevelPage` turns `isCount` on when the level holds others, which adds the dot
 * and the capitals.
 */
import {Image, StyleSheet, Text, View} from 'react-native';

import {getLearningSubjectIcon} from '@/components/text/subjects';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

type Props = {
  /**
   * May be undefined, in which case the text is not marked as a header.
   */
  name: string | undefined;
  detail?: string;
  /** the detail is a count in capitals, behind a dot */
  isCount?: boolean;
  /**
   * Used only to look up the icon; it is not written out.
   */
  subjectName: string | undefined;
};

/** What a page of the content is about, beside its subject's icon. */
export const LevelHeading = ({name, detail, isCount, subjectName}: Props) => (
  <View style={styles.block}>
    <View style={styles.texts}>
      <Text accessibilityRole={name ? 'header' : undefined} numberOfLines={3} style={texts.title}>
        {name}
      </Text>
      <View style={styles.line}>
        {isCount && <View style={styles.dot} />}
        <Text style={[texts.detail, styles.detail, isCount && styles.count]}>{detail}</Text>
      </View>
    </View>
    <Image
      source={getLearningSubjectIcon(subjectName).img}
      resizeMode="contain"
      style={styles.icon}
    />
  </View>
);

/**
 * The texts take the width that the icon of 56 leaves, so a long name wraps, up to three lines,
 * instead of pushing the icon out.
 */
const styles = StyleSheet.create({
  block: {flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16},
  texts: {flex: 1, gap: 4},
  line: {flexDirection: 'row', alignItems: 'center', gap: 8},
  dot: {width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.primary},
  detail: {flexShrink: 1},
  count: {textTransform: 'uppercase'},
  icon: {width: 56, height: 56},
});
