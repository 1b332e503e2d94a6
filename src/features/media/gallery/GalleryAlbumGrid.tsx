import {StyleSheet, Text, View} from 'react-native';

import type {GalleryAlbumRecord} from '@/contract/media';
import type {AppNavigation} from '@/navigation/params';
import {texts} from '@/styling/texts';

import {albumMosaics} from './mosaics';
import {PhotoMosaic} from './PhotoMosaic';
import {useSide} from './useSide';

type Props = {
  data: GalleryAlbumRecord;
  /** its place in the list */
  place: number;
  navigation: AppNavigation;
  isfromTeacher?: boolean;
};

/** An album in the list: its name and first four photos. */
export const GalleryAlbumGrid = ({data, place, navigation, isfromTeacher}: Props) => {
  const side = useSide(isfromTeacher);
  const images = data.images ?? [];
  return (
    <View style={styles.album}>
      <Text accessibilityRole="header" style={styles.name}>
        {data.group_name}
      </Text>
      {images.length > 0 && (
        <PhotoMosaic
          photos={images.slice(0, 4)}
          mosaic={albumMosaics[place % albumMosaics.length]!}
          side={side}
          onOpen={currentActive =>
            navigation.navigate('ImagePreviewScreen', {
              currentActive,
              allImages: images,
              isfromTeacher,
            })
          }
          more={{
            count: images.length,
            onPress: () => navigation.navigate('GalleryViewAll', {data, isfromTeacher}),
          }}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  album: {paddingBottom: 24},
  name: {...texts.name, marginHorizontal: 16, marginBottom: 8},
});
