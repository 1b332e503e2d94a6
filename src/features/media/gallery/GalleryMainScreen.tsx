import {useState} from 'react';
import {View} from 'react-native';

import {ActionHeader} from '@/components/headers/ActionHeader';
import {MonthFilterModal} from '@/components/popups/MonthFilterModal';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import {useStoredList} from '@/components/states/useStoredList';
import {monthNames} from '@/lib/days';
import type {ScreenProps} from '@/navigation/params';
import {fetchImageGalleryy} from '@/services/imageGallery';
import {useStudent} from '@/Store/people';
import {gallery} from '@/Store/slices/gallery';
import {globalStyles} from '@/styling/shared';

import {AlbumList} from './AlbumList';

/** The school's albums with the student in mind, the newest first. */
export default function GalleryMainScreen({navigation}: ScreenProps<'GalleryMainScreen'>) {
  const {studentprofileid} = useStudent();
  const [month, setMonth] = useState('');
  const [isFiltering, setIsFiltering] = useState(false);
  const toggleFilter = () => setIsFiltering(!isFiltering);
  const load = useStoredList({
    request: () => fetchImageGalleryy(studentprofileid, monthNames.indexOf(month) + 1 || undefined),
    rowsOf: reply => reply.data?.gallary_data ?? [],
    stored: state => state.gallery.images,
    store: gallery.actions.setImageGallery,
    deps: [month],
  });
  return (
    <View style={globalStyles.page}>
      <ActionHeader
        heading={useFeatureTitle('image_gallary')}
        navigation={navigation}
        onFilterPress={toggleFilter}
      />
      <AlbumList {...load} month={month} hasSlider={month !== ''} navigation={navigation} />
      <MonthFilterModal
        isModalVisible={isFiltering}
        toggleModal={toggleFilter}
        setSelectedMonths={setMonth}
        loadsGallery={false}
      />
    </View>
  );
}
