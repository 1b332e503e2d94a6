import {StyleSheet, Text, View} from 'react-native';

import backIcon from '@/Assets/Images/back-white.png';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {LongList} from '@/components/lists/LongList';
import {returnTo} from '@/navigation/container';
import type {ScreenProps} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {inFours} from './albums';
import {groupMosaics} from './mosaics';
import {PhotoMosaic} from './PhotoMosaic';
import {useSide} from './useSide';

/** All photos of an album. */
export default function GalleryViewAll({navigation, route}: ScreenProps<'GalleryViewAll'>) {
  const {data, isfromTeacher} = route.params;
  const side = useSide(isfromTeacher);
  const allImages = data.images ?? [];
  return (
    <View style={globalStyles.page}>
      <HeaderBar
        source={backIcon}
        onPress={() => returnTo(isfromTeacher ? 'GalleryMain' : 'GalleryMainScreen')}
      >
        <Text accessibilityRole="header" style={styles.title}>
          View all
        </Text>
      </HeaderBar>
      <LongList
        data={inFours(allImages)}
        showsVerticalScrollIndicator={false}
        ListHeaderComponent={<Text style={styles.name}>{data.group_name}</Text>}
        renderItem={({item, index}) => (
          <View style={styles.group}>
            <PhotoMosaic
              photos={item}
              mosaic={groupMosaics[index % groupMosaics.length]!}
              side={side}
              onOpen={currentActive =>
                navigation.navigate('ImagePreviewScreen', {currentActive, allImages, isfromTeacher})
              }
            />
          </View>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: {...texts.heading, color: Colors.white},
  name: {...texts.title, padding: 16},
  group: {paddingBottom: 8},
});
