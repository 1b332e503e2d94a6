import {useState} from 'react';
import {Image, Pressable, StyleSheet, Text, View} from 'react-native';

import downIcon from '@/Assets/Images/arrow-down-dark-icon.png';
import plusIcon from '@/Assets/Images/plus-white-icon.png';
import {FloatingButton, roomForButton} from '@/components/forms/FloatingButton';
import {BlueHeader} from '@/components/headers/BlueHeader';
import {MonthFilterModal} from '@/components/popups/MonthFilterModal';
import {useStoredList} from '@/components/states/useStoredList';
import {useIsUserTypeAdmin, useUserType} from '@/components/text/userType';
import type {ScreenProps} from '@/navigation/params';
import {fetchAdminImageGallery, fetchStaffImageGallery} from '@/services/imageGallery';
import {useEmployee} from '@/Store/people';
import {gallery} from '@/Store/slices/gallery';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {AlbumList} from '../gallery/AlbumList';

/** The school's albums for the staff, who add to them. */
export default function GalleryMain({navigation}: ScreenProps<'GalleryMain'>) {
  const {currentacademicyearid: academicyearid, employeeId: employeeid} = useEmployee();
  const isTeacher = useUserType();
  const isAdmin = useIsUserTypeAdmin();
  const [month, setMonth] = useState('');
  const [isFiltering, setIsFiltering] = useState(false);
  const toggleFilter = () => setIsFiltering(!isFiltering);
  const load = useStoredList({
    request: async () => {
      const fetchAlbums = isTeacher
        ? fetchStaffImageGallery
        : isAdmin
          ? fetchAdminImageGallery
          : undefined;
      return fetchAlbums?.({academicyearid, employeeid});
    },
    rowsOf: reply => reply && (reply.data?.gallary_data ?? []),
    stored: state => state.gallery.images,
    store: gallery.actions.setImageGallery,
  });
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
