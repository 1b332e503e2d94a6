import {Pressable, StyleSheet, Text, View} from 'react-native';

import type {GalleryImageRecord} from '@/contract/media';
import {veilColours} from '@/styling/colours';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {moreCount, type Side} from './albums';
import {gap, heightOf, type Mosaic} from './mosaics';
import {Photo} from './Photo';

type Props = {
  /** at most four */
  photos: readonly GalleryImageRecord[];
  mosaic: Mosaic;
  side: Side;
  onOpen: (photo: GalleryImageRecord) => void;
  /** the fourth photo opens the album, which has so many */
  more?: {count: number; onPress: () => void};
};

/** Up to four photos, interlocked. Fewer than four share the room of those that are missing. */
export const PhotoMosaic = ({photos, mosaic, side, onOpen, more}: Props) => {
  const {left, tops, isReversed, hasPages} = mosaic;
  const ordered = isReversed ? [...photos].reverse() : photos;
  const columns = [0, 1]
    .map(column => [column, column + 2].filter(place => place < ordered.length))
    .filter(places => places.length > 0);
  return (
    <View style={[styles.mosaic, {height: heightOf(ordered.length)}]}>
      {columns.map((places, column) => (
        <View key={column} style={[styles.column, {flex: column ? 100 - left : left}]}>
          {places.map(place => {
            const photo = ordered[place]!;
            const isMore = place === 3 && more;
            const isUpper = place < 2 && places.length > 1;
            return (
              <View key={place} style={isUpper ? {height: tops[column]} : styles.rest}>
                <Photo photo={photo} side={side} hasPage={hasPages} style={styles.photo} />
                <Pressable
                  accessibilityRole="button"
                  accessibilityLabel={
                    isMore ? 'More Images' : photo.image_title || photo.image_name || 'Photo'
                  }
                  onPress={isMore ? more.onPress : () => onOpen(photo)}
                  style={({pressed}) => [
                    styles.touch,
                    isMore && styles.more,
                    pressed && styles.pressed,
                  ]}
                >
                  {isMore && (
                    <>
                      <Text style={styles.count}>{moreCount(more.count)} +</Text>
                      <Text style={styles.words}>More Images</Text>
                    </>
                  )}
                </Pressable>
              </View>
            );
          })}
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  mosaic: {flexDirection: 'row', gap, marginHorizontal: 16},
  column: {gap},
  rest: {flex: 1},
  photo: {flex: 1, borderRadius: 10},
  touch: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
  },
  more: {backgroundColor: veilColours.morePhotos},
  pressed: {backgroundColor: 'rgba(15, 38, 65, 0.35)'},
  count: {...texts.figure, color: Colors.white},
  words: {...texts.fact, color: Colors.white},
});
