import type {ReactNode} from 'react';
import {Pressable, StyleSheet, Text, View} from 'react-native';

import {lineColours} from '@/styling/colours';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';
import {Colors} from '@/styling/variables';

import {ProfileImageView} from './ProfileImageView';

type Props = {
  image_url?: string | null;
  name: string;
  /** what stands under the name; empty ones are left out */
  lines?: readonly (string | null | undefined)[];
  /** a chip at the right; with large letters it stands under the lines */
  status?: ReactNode;
  /** in its place an action, a number or a mark, which stays at the right */
  right?: ReactNode;
  onPress?: () => void;
  photoSize?: number;
};

/** A person in a list: photo, name and lines. */
export const PersonRow = ({
  image_url,
  name,
  lines = [],
  status,
  right,
  onPress,
  photoSize = 46,
}: Props) => {
  const isLarge = useLargeLetters();
  const beside = right ?? (isLarge ? undefined : status);
  const content = (
    <>
      <ProfileImageView image_url={image_url} imageHeight={photoSize} imageWidth={photoSize} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={texts.name}>
          {name}
        </Text>
        {lines.map(
          (line, index) =>
            !!line && (
              <Text key={index} numberOfLines={2} style={texts.detail}>
                {line}
              </Text>
            ),
        )}
        {isLarge && status}
      </View>
      {beside && <View>{beside}</View>}
    </>
  );
  // Within a touchable that is disabled, screen readers pass over the action at the right.
  return onPress ? (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({pressed}) => [styles.row, pressed && styles.pressed]}
    >
      {content}
    </Pressable>
  ) : (
    <View style={styles.row}>{content}</View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 66,
    paddingVertical: 10,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: lineColours.faint,
    backgroundColor: Colors.white,
  },
  pressed: {backgroundColor: `${Colors.primary}14`},
  texts: {flex: 1, gap: 2},
});
