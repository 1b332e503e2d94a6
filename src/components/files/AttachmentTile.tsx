/*
 * Shows one file as a tile that can be tapped: a picture if there is one to show, otherwise an
 * icon for its kind, with the name on a strip below. A picture that fails to load is remembered by
 * its address, and the next render falls back to the icon. While the file is being opened, a
 * spinner covers the tile.
 */
import {Image, type ImageSource} from 'expo-image';
import {
  ActivityIndicator,
  Pressable,
  StyleSheet,
  Text,
  View,
  type ImageStyle,
  type StyleProp,
} from 'react-native';

import {useFailedPicture} from '@/components/states/useFailedPicture';
import {overHttps} from '@/lib/requestAddress';
import {typeOfName} from '@/lib/typeOfName';
import {lineColours, veilColours} from '@/styling/colours';
import {wp} from '@/styling/responsive';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {placeholderPicture} from './fileTypes';
import {RemoveButton} from './RemoveButton';

type Props = {
  fileName?: string;
  /** the picture: an address or a packaged picture */
  bannerSource?: ImageSource | string | number | null;
  /** without it the tile shows the banner, whatever kind of file it is */
  content_type?: string;
  /**
   * In a removable tile, the remove button calls this too.
   */
  onPress?: () => void;
  /** a square, a third of the window wide */
  isFromDiscussion?: boolean;
  /** its file is on the way */
  isOpening?: boolean;
  /**
   * Applies only to a picture shown without `content_type`; icons and typed pictures ignore it.
   */
  extraStyling?: StyleProp<ImageStyle>;
  isBlockRemovable?: boolean;
};

/** One file: its picture, or an icon for its kind, over its name. */
export const AttachmentTile = ({
  fileName = '',
  bannerSource,
  content_type,
  onPress,
  isFromDiscussion,
  isOpening,
  extraStyling,
  isBlockRemovable,
}: Props) => {
  // Holds the address that failed and not a mere flag, so a tile that is given another picture
  // tries that one.
  const [unseen, setUnseen] = useFailedPicture();
  // Brings the forms of a source down to one value: the `uri` of an object, or the string or
  // number itself. As typeof null is 'object' too, the `?.` is what lets null through as
  // undefined.
  const address = typeof bannerSource === 'object' ? bannerSource?.uri : bannerSource;
  // An address with type "image/png" or with no type counts as a picture; with "application/pdf"
  // the tile shows the icon although it has an address. Without a type, the icon is chosen from
  // the file's name.
  const isPicture =
    (!content_type || content_type.includes('image')) && address && unseen !== address;
  const tile = (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={fileName || 'Attachment'}
      onPress={onPress}
      style={({pressed}) => [
        isFromDiscussion ? styles.square : styles.cell,
        pressed && styles.pressed,
      ]}
    >
      <Image
        source={
          isPicture ? overHttps(address) : placeholderPicture(content_type || typeOfName(fileName))
        }
        contentFit={isPicture ? 'cover' : 'contain'}
        recyclingKey={String(address)}
        transition={150}
        onError={() => setUnseen(address)}
        style={isPicture ? [styles.picture, !content_type && extraStyling] : styles.icon}
      />
      <View style={styles.strip}>
        <Text numberOfLines={1} ellipsizeMode="middle" style={styles.name}>
          {fileName}
        </Text>
      </View>
      {isOpening && (
        <View style={styles.busy}>
          <ActivityIndicator color={Colors.primary} accessibilityLabel={`Opening ${fileName}`} />
        </View>
      )}
    </Pressable>
  );
  // The remove button stands beside the tile and not within it, so that neither button is nested
  // in the other.
  return isBlockRemovable ? (
    <View>
      {tile}
      <RemoveButton name={fileName} onPress={onPress} />
    </View>
  ) : (
    tile
  );
};

const styles = StyleSheet.create({
  cell: {
    height: 120,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: lineColours.frame,
    borderRadius: 6,
    backgroundColor: '#f4f8fb',
  },
  square: {width: wp(100 / 3), height: wp(100 / 3), overflow: 'hidden', backgroundColor: '#f4f8fb'},
  pressed: {opacity: 0.7},
  picture: {width: '100%', height: '100%'},
  icon: {position: 'absolute', top: '12%', alignSelf: 'center', width: '70%', height: '56%'},
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingVertical: 5,
    paddingHorizontal: 8,
    backgroundColor: veilColours.picture,
  },
  name: {...texts.fact, color: Colors.white},
  busy: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: veilColours.white,
  },
});
