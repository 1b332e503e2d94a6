import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import noImages from '@/Assets/Images/galleryNoDataFound.png';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {monthNames} from '@/components/popups/days';
import {MonthFilterModal} from '@/components/popups/MonthFilterModal';
import {ListBody} from '@/components/states/ListBody';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import {useStoredList} from '@/components/states/useStoredList';
import type {ScreenProps} from '@/navigation/params';
import {fetchImageGalleryy} from '@/services/imageGallery';
import {useStudent} from '@/Store/people';
import {gallery} from '@/Store/slices/gallery';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';

import {visibleAlbums} from './albums';
import {GalleryAlbumGrid} from './GalleryAlbumGrid';
import {LatestPhotosSlider} from './LatestPhotosSlider';

/** The school's albums with the student in mind, the newest first. */
export default function GalleryMainScreen({navigation}: ScreenProps<'GalleryMainScreen'>) {
  const {studentprofileid} = useStudent();
  const [month, setMonth] = useState('');
  const [isFiltering, setIsFiltering] = useState(false);
  const toggleFilter = () => setIsFiltering(!isFiltering);
  const {rows, ...load} = useStoredList({
    request: () => fetchImageGalleryy(studentprofileid, monthNames.indexOf(month) + 1 || undefined),
    rowsOf: reply => reply.data?.gallary_data ?? [],
    stored: state => state.gallery.images,
    store: gallery.actions.setImageGallery,
    deps: [month],
  });
  const albums = visibleAlbums(rows, month);
  return (
    <View style={globalStyles.page}>
      <ActionHeader
        heading={useFeatureTitle('image_gallary')}
        navigation={navigation}
        onFilterPress={toggleFilter}
      />
      <ListBody
        key={month} // another month starts at the top
        {...load}
        rows={albums}
        head={
          <>
            <View style={styles.top}>
              <Text role="heading" style={texts.title}>
                All Images
              </Text>
              <Text style={texts.detail}>Because every photo has a story to tell.</Text>
            </View>
            {month && albums.length > 0 && <LatestPhotosSlider data={albums} />}
          </>
        }
        renderRow={(album, place) => (
          <GalleryAlbumGrid data={album} place={place} navigation={navigation} />
        )}
        empty={{
          imgSource: noImages,
          heading: 'HUH! No images found!',
          subheading: 'Come back later to find some Images.',
          searchNotFoundPageStyle: styles.empty,
        }}
      />
      <MonthFilterModal
        isModalVisible={isFiltering}
        toggleModal={toggleFilter}
        setSelectedMonths={setMonth}
        loadsGallery={false}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  top: {padding: 16, gap: 2},
  empty: {height: 480},
});
