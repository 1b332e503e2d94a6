import {StyleSheet, View} from 'react-native';

import {LongList} from '@/components/lists/LongList';
import type {GalleryAlbumRecord} from '@/contract/media';

import {Photo} from './Photo';
import {useSide} from './useSide';

type Props = {data: readonly GalleryAlbumRecord[]; isfromTeacher?: boolean};

/** The photos of the first album, the last one first, to look through. */
export const LatestPhotosSlider = ({data, isfromTeacher}: Props) => {
  const side = useSide(isfromTeacher);
  const photos = [...(data[0]?.images ?? [])].reverse();
  return photos.length === 0 ? null : (
    <View style={styles.strip}>
      <LongList
        horizontal
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        data={photos}
        renderItem={({item}) => <Photo photo={item} side={side} style={styles.photo} />}
        contentContainerStyle={styles.ends}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  strip: {height: 195, marginBottom: 24},
  photo: {width: 340, height: 195, marginHorizontal: 5, borderRadius: 10},
  ends: {paddingHorizontal: 11},
});
