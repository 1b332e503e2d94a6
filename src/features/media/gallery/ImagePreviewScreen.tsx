import {useState} from 'react';
import {Pressable, StyleSheet, Text, View} from 'react-native';

import closeIcon from '@/Assets/Images/cancel-white.png';
import downloadIcon from '@/Assets/Images/DownloadHeader.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {LongList} from '@/components/lists/LongList';
import {DownloadModal} from '@/components/popups/DownloadModal';
import {returnTo} from '@/navigation/container';
import type {ScreenProps} from '@/navigation/params';
import {openAddress} from '@/platform/openAddress';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {imageAddress, isLink, isPage, linkOf} from './albums';
import {Photo} from './Photo';
import {useSide} from './useSide';

/** One photo as large as it gets, over a strip of its whole album. */
export default function ImagePreviewScreen({route}: ScreenProps<'ImagePreviewScreen'>) {
  const {currentActive, allImages: photos, isfromTeacher} = route.params;
  const side = useSide(isfromTeacher);
  const [shown, setShown] = useState(currentActive);
  const [isAsking, setIsAsking] = useState(false);
  const toggleQuestion = () => setIsAsking(!isAsking);
  const address = imageAddress(shown, side);
  const isShown = (photo: typeof shown) =>
    photo.image_path_url === shown.image_path_url && imageAddress(photo, side) === address;
  const [first] = useState(() => Math.max(photos.findIndex(isShown), 0));
  return (
    <View style={globalStyles.page}>
      <HeaderBar
        source={closeIcon}
        name="Close"
        onPress={() => returnTo(isfromTeacher ? 'GalleryMain' : 'GalleryMainScreen')}
      >
        <Text accessibilityRole="header" style={styles.title}>
          Preview
        </Text>
        {!isPage(shown) && (
          <PictureButton name="Download" source={downloadIcon} onPress={toggleQuestion} />
        )}
      </HeaderBar>
      <Text style={styles.caption}>{shown.image_title}</Text>
      <View style={styles.room}>
        <Photo photo={shown} side={side} hasPage fit="contain" style={styles.photo} />
        {isLink(shown) && (
          <Pressable
            accessibilityRole="link"
            accessibilityLabel="Open in browser"
            onPress={() => void openAddress(linkOf(shown))}
            style={StyleSheet.absoluteFill}
          />
        )}
      </View>
      <View style={styles.strip}>
        <LongList
          horizontal
          showsHorizontalScrollIndicator={false}
          data={photos}
          extraData={shown}
          initialScrollIndex={first}
          renderItem={({item, index}) => (
            <Pressable
              role="radio"
              aria-checked={isShown(item)}
              aria-label={item.image_title || `Photo ${index + 1}`}
              onPress={() => setShown(item)}
              style={[styles.small, isShown(item) && styles.chosen]}
            >
              <Photo photo={item} side={side} hasPage style={styles.thumbnail} />
            </Pressable>
          )}
        />
      </View>
      <DownloadModal
        isModalVisible={isAsking}
        toggleModal={toggleQuestion}
        fileInfo={{name: shown.image_name, url: address}}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: {...texts.heading, flex: 1, color: Colors.white},
  caption: {...texts.name, paddingVertical: 12, paddingHorizontal: 16},
  room: {flex: 1},
  photo: {flex: 1, backgroundColor: Colors.white},
  strip: {height: 112, marginVertical: 12},
  small: {padding: 3, borderWidth: 3, borderRadius: 12, borderColor: Colors.transparent},
  chosen: {borderColor: Colors.primary},
  thumbnail: {width: 100, height: 100, borderRadius: 8},
});
