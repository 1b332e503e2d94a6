import {useState} from 'react';
import {Image, Pressable, StyleSheet, Text, View} from 'react-native';

import downIcon from '@/Assets/Images/arrow-down-dark-icon.png';
import plusIcon from '@/Assets/Images/plus-white-icon.png';
import {FloatingButton, roomForButton} from '@/components/forms/FloatingButton';
import {BlueHeader} from '@/components/headers/BlueHeader';
import {MonthFilterModal} from '@/components/popups/MonthFilterModal';
import {useReturn} from '@/components/states/useReturn';
import {useStoredList} from '@/components/states/useStoredList';
import type {ScreenProps} from '@/navigation/params';
import {useEmployee} from '@/Store/people';
import {gallery} from '@/Store/slices/gallery';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {AlbumList} from '../gallery/AlbumList';
import {fetchSchoolAlbums} from './photoService';

/** The school's albums for the staff, who add to them. */
export default function GalleryMain({navigation}: ScreenProps<'GalleryMain'>) {
  const {currentacademicyearid: academicyearid, employeeId: employeeid} = useEmployee();
  const [month, setMonth] = useState('');
  const [isFiltering, setIsFiltering] = useState(false);
  const toggleFilter = () => setIsFiltering(!isFiltering);
  const load = useStoredList({
    request: () => fetchSchoolAlbums({academicyearid, employeeid}),
    rowsOf: reply => reply && (reply.data?.gallary_data ?? []),
    stored: state => state.gallery.images,
    store: gallery.actions.setImageGallery,
  });
  // Photos whose answer got lost may be there all the same.
  useReturn(wasSent => void (wasSent && load.reload()));
  return (
    <View style={globalStyles.page}>
      <BlueHeader heading="Image Gallery" navigation={navigation} />
      <AlbumList
        {...load}
        month={month}
        hasSlider={month === ''}
        isfromTeacher
        navigation={navigation}
        contentContainerStyle={roomForButton}
        action={
          <Pressable
            role="button"
            onPress={toggleFilter}
            style={({pressed}) => [styles.month, pressed && styles.pressed]}
          >
            <Text style={texts.fact}>{month || 'Select Month'}</Text>
            <Image source={downIcon} resizeMode="contain" style={styles.icon} />
          </Pressable>
        }
      />
      <FloatingButton
        name="Upload photos"
        source={plusIcon}
        onPress={() => navigation.navigate('UploadImageScreen')}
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
  month: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 44,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.line,
  },
  pressed: {backgroundColor: Colors.tint},
  icon: {width: 14, height: 14},
});
