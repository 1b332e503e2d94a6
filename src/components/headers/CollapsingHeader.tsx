import {useState} from 'react';
import {
  Animated,
  StyleSheet,
  View,
  type ImageSourcePropType,
  type LayoutChangeEvent,
} from 'react-native';

import backIcon from '@/Assets/Images/back-white.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {Colors, FontFamily, FontSize} from '@/styling/variables';

import type {PictureHeaderProps} from './PictureHeader';

/** What lies under it begins this far down. */
export const headerHeight = 140;
/** It has shrunk when this much has scrolled. */
export const shrunkAt = 70;

/**
 * What a page that only just scrolls needs at its foot, so that its header does not stop halfway.
 * `scroller` belongs to the view that scrolls.
 */
export const useFoot = () => {
  const [room, setRoom] = useState(0);
  const [length, setLength] = useState(0);
  const isCaught = length > room + 1 && length < room + shrunkAt;
  const height = isCaught ? room + shrunkAt - length : 0;
  return {
    foot: height > 0 ? <View style={{height}} /> : null,
    scroller: {
      onLayout: ({nativeEvent}: LayoutChangeEvent) => setRoom(nativeEvent.layout.height),
      // Phones round heights to whole pixels: a change of less than a point comes from the foot itself.
      onContentSizeChange: (_: number, whole: number) =>
        setLength(known => (Math.abs(whole - height - known) < 1 ? known : whole - height)),
    },
  };
};

/** Where each part of the header stands at the scroll offsets 0, 35 and 70. */
const follow = (offset: Animated.Value) => {
  const at = (start: number, half: number, end: number) =>
    offset.interpolate({
      inputRange: [0, shrunkAt / 2, shrunkAt],
      outputRange: [start, half, end],
      extrapolate: 'clamp',
    });
  const scale = at(1, 1, 0.94);
  return {
    header: {transform: [{translateY: at(0, -35, -70)}]},
    picture: {opacity: at(1, 1, 0), transform: [{translateY: at(0, 50, 100)}]},
    back: {transform: [{translateX: at(0, 0, -12)}, {translateY: at(0, 0, 58)}, {scale}]},
    title: {transform: [{translateX: at(0, 0, 28)}, {translateY: at(0, 0, 8)}, {scale}]},
  };
};

export type CollapsingHeaderProps = PictureHeaderProps & {source?: ImageSourcePropType};

/** The picture header that shrinks to a bar while what lies under it scrolls by `offset`. */
export const CollapsingHeader = ({
  offset,
  source,
  text3,
  onPress,
  disabled,
}: CollapsingHeaderProps & {offset: Animated.Value}) => {
  const places = follow(offset);
  return (
    <Animated.View style={[styles.header, places.header]}>
      <Animated.Image
        source={source}
        resizeMode="contain"
        style={[styles.picture, places.picture]}
      />
      <Animated.View style={[styles.back, places.back]}>
        <PictureButton name="Back" source={backIcon} onPress={onPress} disabled={disabled} />
      </Animated.View>
      <Animated.Text
        accessibilityRole={text3 ? 'header' : undefined}
        numberOfLines={1}
        allowFontScaling={false} // the bar has room for no more
        style={[styles.title, places.title]}
      >
        {text3}
      </Animated.Text>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    height: headerHeight,
    paddingTop: 40,
    paddingHorizontal: 15,
    overflow: 'hidden',
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
    backgroundColor: Colors.themeNavyBlue,
  },
  picture: {position: 'absolute', top: 0, left: 0, right: 0, width: '100%', height: headerHeight},
  back: {width: 60, height: 50, marginTop: 4, marginBottom: -4},
  title: {
    flexShrink: 0, // a browser would cut the letters' feet
    marginBottom: 25,
    fontFamily: FontFamily.pfBold,
    fontSize: FontSize.xLarge,
    lineHeight: 33, // its middle meets the arrow's when the header has shrunk
    color: Colors.white,
    transformOrigin: 'left',
  },
});
