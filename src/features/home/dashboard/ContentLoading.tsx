import {LinearGradient} from 'expo-linear-gradient';
import {useEffect, useState} from 'react';
import {Animated, Easing, Platform, StyleSheet, Text, View} from 'react-native';

import {veilColours} from '@/styling/colours';
import {screenWidth} from '@/styling/responsive';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {placeholderLayouts} from './placeholderLayouts';

const shine = [veilColours.whiteEnd, veilColours.white, veilColours.whiteEnd] as const;

/** One shimmer crosses all blocks at once. */
const useShimmer = () => {
  const [way] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const crossing = Animated.loop(
      Animated.timing(way, {
        toValue: 1,
        duration: 1200,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver: Platform.OS !== 'web',
      }),
    );
    crossing.start();
    return () => crossing.stop();
  }, [way]);
  return way.interpolate({inputRange: [0, 1], outputRange: [-screenWidth, screenWidth]});
};

type Props = {
  /** the number of a layout */
  type: number;
  rows?: number;
  /** heading above the rows of feature tiles */
  moduleName?: string;
};

/** Shapes that shimmer where content is on its way. */
export const ContentLoading = ({type, rows, moduleName}: Props) => {
  const translateX = useShimmer();
  const layout = placeholderLayouts[type];
  if (!layout) {
    return <View style={styles.area} />;
  }
  const {
    blocks,
    takesRows,
    width,
    height,
    side = 0,
    gap = 0,
    colour: tone = '#E6ECF2',
    shapes,
  } = layout;
  const count = (takesRows && rows) || blocks;
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel="Loading"
      style={styles.area}
    >
      {type === 3 && moduleName ? <Text style={styles.heading}>{moduleName}</Text> : null}
      {Array.from({length: count}, (_, block) => (
        <View
          key={block}
          style={[styles.block, {width, height, marginHorizontal: side, marginBottom: gap}]}
        >
          {shapes.map(({radius, colour = tone, ...place}, index) => (
            <View
              key={index}
              style={[styles.shape, place, {borderRadius: radius, backgroundColor: colour}]}
            />
          ))}
          <Animated.View style={[StyleSheet.absoluteFill, {transform: [{translateX}]}]}>
            <LinearGradient
              colors={shine}
              start={{x: 0, y: 0}}
              end={{x: 1, y: 0}}
              style={StyleSheet.absoluteFill}
            />
          </Animated.View>
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  area: {flex: 1},
  heading: {...texts.value, paddingHorizontal: 28, paddingBottom: 10, color: Colors.secondary},
  block: {overflow: 'hidden'},
  shape: {position: 'absolute'},
});
