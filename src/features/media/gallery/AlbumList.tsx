import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import noImages from '@/Assets/Images/galleryNoDataFound.png';
import type {BodyStateProps} from '@/components/states/BodyState';
import {ListBody, type ListBodyProps} from '@/components/states/ListBody';
import type {GalleryAlbumRecord} from '@/contract/media';
import type {AppNavigation} from '@/navigation/params';
import {texts} from '@/styling/texts';

import {visibleAlbums} from './albums';
import {GalleryAlbumGrid} from './GalleryAlbumGrid';
import {LatestPhotosSlider} from './LatestPhotosSlider';

type Props = BodyStateProps &
  Pick<ListBodyProps<GalleryAlbumRecord>, 'contentContainerStyle'> & {
    rows: readonly GalleryAlbumRecord[];
    /** the name of the chosen month, '' for all */
    month: string;
    /** whether the newest album's photos can be looked through above the others */
    hasSlider: boolean;
    /** stands beside the title */
    action?: ReactNode;
    isfromTeacher?: boolean;
    navigation: AppNavigation;
  };

/** The albums of a month or all of them, the newest first. */
export const AlbumList = ({
  rows,
  month,
  hasSlider,
  action,
  isfromTeacher,
  navigation,
  ...list
}: Props) => {
  const albums = visibleAlbums(rows, month);
  return (
    <ListBody
      key={month} // another month starts at the top
      {...list}
      rows={albums}
      head={
        <>
          <View style={styles.top}>
            <View style={styles.line}>
              <Text accessibilityRole="header" style={texts.title}>
                All Images
              </Text>
              {action}
            </View>
            <Text style={texts.detail}>Because every photo has a story to tell.</Text>
          </View>
          {hasSlider && <LatestPhotosSlider data={albums} isfromTeacher={isfromTeacher} />}
        </>
      }
      renderRow={(album, place) => (
        <GalleryAlbumGrid
          data={album}
          place={place}
          navigation={navigation}
          isfromTeacher={isfromTeacher}
        />
      )}
      empty={{
        imgSource: noImages,
        heading: 'HUH! No images found!',
        subheading: 'Come back later to find some Images.',
        searchNotFoundPageStyle: styles.empty,
      }}
    />
  );
};

const styles = StyleSheet.create({
  top: {padding: 16, gap: 2},
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
  },
  empty: {minHeight: 480},
});
