import {Image, ScrollView, StyleSheet, Text, useWindowDimensions, View} from 'react-native';

import circulars from '@/Assets/Images/circularEmptyState.png';
import photos from '@/Assets/Images/galleryNoDataFound.png';
import homework from '@/Assets/Images/homeworkNoDataFound.png';
import leave from '@/Assets/Images/leaveNoDataFound.png';
import books from '@/Assets/Images/libraryNotFound.png';
import mails from '@/Assets/Images/mailNoDataFound.png';
import meals from '@/Assets/Images/mealMenuNoDataFound.png';
import pupils from '@/Assets/Images/myStudentsNoDataFound.png';
import news from '@/Assets/Images/newsNoDataFound.png';
import plusIcon from '@/Assets/Images/plus-white-icon.png';
import remarks from '@/Assets/Images/remarkNoDataFound.png';
import {FloatingButton, roomForButton} from '@/components/forms/FloatingButton';
import {BlueHeader} from '@/components/headers/BlueHeader';
import {SampleNote} from '@/components/states/SampleNote';
import type {ScreenProps} from '@/navigation/params';
import {veilColours, groundColours} from '@/styling/colours';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

const pictures = [books, homework, meals, news, photos, pupils, remarks, leave, mails, circulars];

/** How a gallery could look, with the app's own pictures. */
export default function GallaryList({navigation}: ScreenProps<'GallaryList'>) {
  const {width} = useWindowDimensions();
  return (
    <View style={globalStyles.page}>
      <BlueHeader heading="Image Gallary" navigation={navigation} />
      <SampleNote />
      <ScrollView contentContainerStyle={roomForButton}>
        <View style={styles.texts}>
          <Text accessibilityRole="header" style={texts.title}>
            See Latest Photos
          </Text>
          <Text style={texts.detail}>Lorem ipsum dolor sit amet, consectetur adipiscing elit.</Text>
        </View>
        <ScrollView horizontal pagingEnabled showsHorizontalScrollIndicator={false}>
          {pictures.map((picture, place) => (
            <View key={place} style={[styles.page, {width}]}>
              <Image source={picture} resizeMode="contain" style={styles.picture} />
            </View>
          ))}
        </ScrollView>
        <Text accessibilityRole="header" style={[texts.title, styles.texts]}>
          December 2020
        </Text>
        <View style={styles.collage}>
          {pictures.slice(0, 4).map((picture, place) => (
            <View key={place} style={styles.cell}>
              <Image source={picture} resizeMode="contain" style={styles.picture} />
              {place === 3 && (
                <View style={styles.more}>
                  <Text style={styles.count}>15 +</Text>
                  <Text style={styles.words}>More Images</Text>
                </View>
              )}
            </View>
          ))}
        </View>
      </ScrollView>
      <FloatingButton
        name="Add photos"
        source={plusIcon}
        onPress={() => navigation.navigate('uploadImage')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  texts: {padding: 16, gap: 2},
  page: {height: 180, paddingHorizontal: 16},
  picture: {width: '100%', height: '100%', borderRadius: 10, backgroundColor: groundColours.photo},
  collage: {flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 12},
  cell: {width: '50%', height: 130, padding: 4},
  more: {
    position: 'absolute',
    inset: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: veilColours.morePhotos,
  },
  count: {...texts.figure, color: Colors.white},
  words: {...texts.fact, color: Colors.white},
});
