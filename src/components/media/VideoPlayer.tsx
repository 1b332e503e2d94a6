/*
 * Sizes a `FilmView` by the window and gives it a corner button that moves the film to the
 * `VideoContainer` screen. Turning the phone changes the window's size, and with it the frame, the
 * status bar and the look of that button.
 */
import {Pressable, StatusBar, StyleSheet, Text, useWindowDimensions, View} from 'react-native';

import fullScreenIcon from '@/Assets/Images/CommonIcon/full-screen.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {openRoute} from '@/navigation/container';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import type {FileRef} from './fileRef';
import {FilmView} from './FilmView';

/** A film inside a pop-up; it fills the screen while the phone lies on its side. */
export const VideoPlayer = ({data, toggleModal}: {data?: FileRef; toggleModal: () => void}) => {
  const {width, height} = useWindowDimensions();
  // A window of 800 by 360 is filled completely; one of 360 by 800 gets a film of 350 by 300. A
  // square one counts as upright.
  const isFullScreen = width > height;
  // The owner holds the pop-up's visibility, so opening a route alone wouldn't close it.
  const openFullScreen = () => {
    toggleModal();
    openRoute('VideoContainer', {data});
  };
  return (
    <View style={isFullScreen ? {width, height} : {width: width - 10, height: 300}}>
      <StatusBar hidden={isFullScreen} />
      <FilmView
        url={data?.url ?? ''}
        corner={
          isFullScreen ? (
            <PictureButton
              name="FULL SCREEN OPEN"
              source={fullScreenIcon}
              onPress={openFullScreen}
              style={styles.besideClose}
            />
          ) : (
            <Pressable accessibilityRole="button" hitSlop={10} onPress={openFullScreen}>
              <Text style={styles.open}>FULL SCREEN OPEN</Text>
            </Pressable>
          )
        }
      />
    </View>
  );
};

/**
 * Leaves room for the cross of `MediaPlayerModal`: that ends 16 + 35 = 51 from the right edge,
 * without insets, and this button starts at 16 + 60 = 76.
 */
const styles = StyleSheet.create({
  open: {...texts.value, color: Colors.white},
  besideClose: {marginRight: 60},
});
