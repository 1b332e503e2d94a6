import {Image, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';

import noPicture from '@/Assets/Images/imageCollection.png';
import {typeOfAddress} from '@/components/files/downloadFiles';
import {placeholderPicture} from '@/components/files/fileTypes';
import {isNoPage} from '@/components/files/PageOrFile';
import {useFailedPicture} from '@/components/states/useFailedPicture';
import type {GalleryImageRecord} from '@/contract/media';
import {overHttps} from '@/lib/requestAddress';
import {CameraPicture} from '@/platform/CameraPicture';
import {WebPage} from '@/platform/WebPage';
import {groundColours} from '@/styling/colours';

import {imageAddress, isLink, isPage, linkOf, type Side} from './albums';

type Props = {
  photo: GalleryImageRecord;
  side: Side;
  /** a link shows what it leads to */
  hasPage?: boolean;
  fit?: 'cover' | 'contain';
  style?: StyleProp<ViewStyle>;
};

/** A photo of an album in the frame that `style` gives it. There is only the camera's full picture. */
export const Photo = ({photo, side, hasPage, fit = 'cover', style}: Props) => {
  // Which address failed: a list reuses its rows for other photos.
  const [failed, setFailed] = useFailedPicture<string>();
  const missing = <Image source={noPicture} resizeMode="center" style={styles.missing} />;
  if (hasPage && isPage(photo)) {
    const address = linkOf(photo);
    return isNoPage(address) ? (
      <View style={[styles.frame, style]}>
        <Image
          source={placeholderPicture(typeOfAddress(address))}
          resizeMode="center"
          style={styles.missing}
        />
      </View>
    ) : (
      // What is touched lies above it.
      <View aria-hidden style={[styles.frame, styles.untouched, style]}>
        <WebPage
          address={address}
          title={photo.image_title ?? 'Page'}
          isWide
          failure={missing}
          style={styles.whole}
        />
      </View>
    );
  }
  const address = hasPage && isLink(photo) ? linkOf(photo) : imageAddress(photo, side);
  return (
    <View style={[styles.frame, style]}>
      {address && address !== failed ? (
        <CameraPicture address={overHttps(address)} fit={fit} onError={() => setFailed(address)} />
      ) : (
        missing
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: {overflow: 'hidden', backgroundColor: groundColours.photo},
  untouched: {pointerEvents: 'none'},
  whole: {flex: 1},
  missing: {width: '100%', height: '100%'},
});
