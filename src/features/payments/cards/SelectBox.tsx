import {Image, Pressable, StyleSheet, Text} from 'react-native';

import downIcon from '@/Assets/Images/arrow-down-theme-icon.png';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';
import {Colors} from '@/styling/variables';

/** Shows what is chosen and opens the choice: of a session, a template, a gateway. */
export const SelectBox = ({
  name,
  text,
  onPress,
}: {
  /** what a screen reader calls it */
  name: string;
  text: string;
  /** without it the choice is fixed */
  onPress?: () => void;
}) => {
  const isAlone = useLargeLetters();
  return (
    <Pressable
      role="button"
      aria-label={`${name}: ${text}`}
      disabled={!onPress}
      hitSlop={4}
      onPress={onPress}
      style={({pressed}) => [styles.box, isAlone && styles.wide, pressed && styles.pressed]}
    >
      <Text numberOfLines={1} style={[texts.name, styles.text]}>
        {text}
      </Text>
      {onPress && <Image source={downIcon} style={styles.arrow} />}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    minHeight: 40,
    maxWidth: '65%',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: `${Colors.primary}80`,
    backgroundColor: `${Colors.primary}0F`,
  },
  wide: {maxWidth: '100%'},
  pressed: {opacity: 0.6},
  text: {flexShrink: 1, color: Colors.text},
  arrow: {width: 12, height: 12},
});
