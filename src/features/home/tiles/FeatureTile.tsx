/*
 * Draws one tappable tile: a picture above a label of up to two lines. A link has no picture of
 * its own and shows its application_name in a coloured disc, with icon_label below. The tile's
 * width follows the system's letter size, so fewer tiles fit in a row as the letters grow.
 */
import {
  Image,
  Pressable,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
  type ImageSourcePropType,
} from 'react-native';

import type {ApplicationEntry} from '@/contract/home';
import {dynamicSize} from '@/styling/responsive';
import {texts} from '@/styling/texts';
import {Colors, FontFamily, FontSize} from '@/styling/variables';

import {isLink} from './features';

type Props = {
  entry: ApplicationEntry;
  /**
   * Without one, a feature's tile keeps an empty box of the same size, and its label stays level
   * with its neighbours'.
   */
  picture?: ImageSourcePropType;
  pictureSize?: number;
  onPress: () => void;
};

/** One feature, or a page of the school's own, which shows a few letters in place of a picture. */
export const FeatureTile = ({entry, picture, pictureSize = 48, onPress}: Props) => {
  // Read by a hook, so the tiles are laid out again when the setting changes. A scale of 1.2 still
  // gives four in a row, 1.3 gives three and 1.7 two.
  const {fontScale} = useWindowDimensions();
  const size = {width: pictureSize, height: pictureSize};
  // A link's label may be empty; the accessibility label then falls back to application_name.
  const label = isLink(entry) ? entry.icon_label : entry.application_name;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label || entry.application_name}
      onPress={onPress}
      style={({pressed}) => [styles.tile, {width: tileWidth(fontScale)}, pressed && styles.pressed]}
    >
      {isLink(entry) ? (
        <View style={[styles.disc, size]}>
          <Text
            numberOfLines={1}
            adjustsFontSizeToFit
            allowFontScaling={false}
            style={styles.letters}
          >
            {entry.application_name}
          </Text>
        </View>
      ) : picture ? (
        <Image source={picture} style={size} />
      ) : (
        <View style={size} />
      )}
      <Text numberOfLines={2} style={styles.label}>
        {label}
      </Text>
    </Pressable>
  );
};

/** A long word stays whole on a narrow phone. */
const labelSize = Math.min(FontSize.small, dynamicSize(13.5));

/** Four stand in a row, fewer with large letters. */
const tileWidth = (fontScale: number) =>
  fontScale > 1.6 ? '50%' : fontScale > 1.2 ? '33.33%' : '25%';

/**
 * labelSize is read while this object is built, so it must be declared above it. tileWidth is only
 * called on rendering.
 */
const styles = StyleSheet.create({
  tile: {alignItems: 'center', gap: 8, paddingVertical: 9, paddingHorizontal: 1},
  pressed: {opacity: 0.5},
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 24,
    backgroundColor: Colors.lightBlue,
  },
  letters: {...texts.title, color: Colors.secondary},
  label: {
    fontFamily: FontFamily.pfSemiBold,
    fontSize: labelSize,
    lineHeight: 15,
    textAlign: 'center',
    color: Colors.text,
  },
});
