import type {ComponentProps} from 'react';
import {Image, StyleSheet, View} from 'react-native';

import playIcon from '@/Assets/Images/CommonIcon/play.png';
import {veilColours} from '@/styling/colours';

import {AttachmentTile} from './AttachmentTile';

type Props = Pick<ComponentProps<typeof AttachmentTile>, 'bannerSource' | 'fileName' | 'onPress'>;

/** A film by a picture of it. */
export const VideoThumbnailTile = (props: Props) => (
  <View>
    <AttachmentTile {...props} />
    <View style={styles.place}>
      <View style={styles.disc}>
        <Image source={playIcon} style={styles.icon} />
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  // a bright picture would swallow the white icon
  disc: {padding: 8, borderRadius: 23, backgroundColor: veilColours.picture},
  icon: {width: 30, height: 30},
});
