/*
 * Draws a map without map data, with the current place fixed at the middle of the box while the
 * ground and the trail shift around it. Each new place is added to the trail during rendering.
 * Distances from the middle are worked out in metres, divided by the chosen scale and so turned
 * into points on the screen, both for the line and for the origin of the squares. Nothing of the
 * ground is drawn until the layout has told the box's size.
 */
import {useId, useState} from 'react';
import {Image, Pressable, StyleSheet, Text, View} from 'react-native';
import Svg, {Defs, Path, Pattern, Polyline, Rect} from 'react-native-svg';

import pin from '@/Assets/Images/StudentLocationImages/currentLocation.png';
import {buildSettings} from '@/settings';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import type {MapProps, Place} from './Map';

/** How many metres a point stands for, from near to far; a square of the ground has 100 points. */
const scales = [1, 2, 5, 10, 20];
/**
 * The paths of the pattern below are written out for 100 points, so they have to change together
 * with this.
 */
const square = 100;
/**
 * The newest 60 places are kept when another is added, so the trail holds at most 61.
 */
const longestTrail = 60;

/**
 * Metres in one degree of latitude. A degree of longitude is shorter away from the equator, hence
 * the cosine: at 60° it counts for half, 55,660 m.
 */
const metresOfDegree = 111_320;
const nowhere = {latitude: 0, longitude: 0};

/** How far a place lies to the east and south of another, in metres. */
const metresFrom = (origin: Place, {latitude, longitude}: Place) => ({
  x: (longitude - origin.longitude) * metresOfDegree * Math.cos((origin.latitude * Math.PI) / 180),
  y: (origin.latitude - latitude) * metresOfDegree,
});

/**
 * Compares the numbers, not the objects, since a caller may pass a new object for the same place
 * each time.
 */
const isSamePlace = (one: Place, other: Place) =>
  one.latitude === other.latitude && one.longitude === other.longitude;

/**
 * Without onPress the button is disabled and its sign faint, which is how either end of the scales
 * is shown.
 */
const ZoomButton = ({sign, name, onPress}: {sign: string; name: string; onPress?: () => void}) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={name}
    disabled={!onPress}
    onPress={onPress}
    style={({pressed}) => [styles.zoom, pressed && styles.pressed]}
  >
    <Text style={[styles.sign, !onPress && styles.faint]}>{sign}</Text>
  </Pressable>
);

/**
 * Stands in where there is no real map: a ground of squares that moves beneath the marker, with the way
 * that it has come.
 */
export const DrawnMap = ({place, text, picture = pin, isSpot, style}: MapProps) => {
  // The pattern is looked up by its id, so two maps on one page need different ones.
  const ground = useId();
  const middle = place ?? buildSettings.firstPlace ?? nowhere;
  const [trail, setTrail] = useState([middle]);
  const [zoom, setZoom] = useState(isSpot ? 0 : 2);
  const [{width, height}, setSize] = useState({width: 0, height: 0});
  // Setting state while rendering makes React render again at once, before anything is shown. The
  // check is what ends this: after the addition the last place equals the middle.
  if (!isSamePlace(trail.at(-1)!, middle)) {
    setTrail([...trail.slice(-longestTrail), middle]);
  }

  // A spot starts at 1 metre a point, anything else at 5. The zoom buttons keep the index within
  // the table.
  const scale = scales[zoom]!;
  // The middle itself lands at half the width and height. At 5 metres a point in a box 400 wide, a
  // place 100 m to the east gets x = 200 + 100 / 5 = 220.
  const onScreen = (other: Place) => {
    const {x, y} = metresFrom(middle, other);
    return {x: width / 2 + x / scale, y: height / 2 + y / scale};
  };
  // The squares hang on the oldest place of the trail; hung on the middle, they would stand still
  // while the marker moves. As the pattern repeats every 100 points, the remainder is enough: 250
  // gives the same ground as 50.
  const corner = onScreen(trail[0]!);
  const way = trail.map(onScreen).map(({x, y}) => `${x.toFixed(1)},${y.toFixed(1)}`);
  // What the ruler's length stands for: 100 points at scale 5 are 500 m, at scale 20 they are 2000
  // and read "2 km".
  const metres = square * scale;

  return (
    <View
      onLayout={event => setSize(event.nativeEvent.layout)}
      style={[styles.map, style]}
      aria-label={text || 'Map'}
    >
      {width > 0 && (
        <Svg width={width} height={height} style={StyleSheet.absoluteFill}>
          <Defs>
            <Pattern
              id={ground}
              x={corner.x % square}
              y={corner.y % square}
              width={square}
              height={square}
              patternUnits="userSpaceOnUse"
            >
              <Path d="M0 50H100M50 0V100" stroke="#DCE6DF" strokeWidth={1.5} />
              <Path d="M0 0H100M0 0V100" stroke={Colors.white} strokeWidth={8} />
            </Pattern>
          </Defs>
          <Rect width={width} height={height} fill={`url(#${ground})`} />
          {place && !isSpot && (
            <Polyline
              points={way.join(' ')}
              fill="none"
              stroke={Colors.primary}
              strokeWidth={4}
              strokeLinejoin="round"
              strokeLinecap="round"
            />
          )}
        </Svg>
      )}
      {place && (
        <View pointerEvents="none" style={styles.middle}>
          <Image source={picture} resizeMode="contain" style={styles.marker} />
          {Boolean(text) && (
            <Text numberOfLines={2} style={styles.text}>
              {text}
            </Text>
          )}
        </View>
      )}
      <View style={styles.zooms}>
        <ZoomButton
          sign="+"
          name="Zoom in"
          onPress={zoom > 0 ? () => setZoom(zoom - 1) : undefined}
        />
        <ZoomButton
          sign="−"
          name="Zoom out"
          onPress={zoom < scales.length - 1 ? () => setZoom(zoom + 1) : undefined}
        />
      </View>
      <View pointerEvents="none" style={styles.scale}>
        <Text style={texts.small}>{metres < 1000 ? `${metres} m` : `${metres / 1000} km`}</Text>
        <View style={styles.ruler} />
      </View>
    </View>
  );
};

/**
 * The ruler is as wide as one square of the ground, so its label holds for both.
 */
const styles = StyleSheet.create({
  map: {overflow: 'hidden', backgroundColor: '#EDF3EE'},
  // the marker's tip stands in the middle of the map
  middle: {
    position: 'absolute',
    top: '50%',
    left: 0,
    right: 0,
    marginTop: -50,
    alignItems: 'center',
  },
  marker: {width: 40, height: 50},
  text: {
    ...texts.small,
    maxWidth: '80%',
    marginTop: 4,
    paddingVertical: 4,
    paddingHorizontal: 10,
    overflow: 'hidden',
    borderRadius: 12,
    textAlign: 'center',
    color: Colors.text,
    backgroundColor: '#FFFFFFE6',
  },
  zooms: {position: 'absolute', top: 12, right: 12, gap: 1, borderRadius: 8, overflow: 'hidden'},
  zoom: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  pressed: {backgroundColor: Colors.secondWhite},
  sign: {...texts.title, color: Colors.secondary},
  faint: {opacity: 0.3},
  // above the marker, whose text may fill the lower half
  scale: {position: 'absolute', top: 12, left: 12, width: square, alignItems: 'center', gap: 2},
  ruler: {
    alignSelf: 'stretch',
    height: 6,
    borderWidth: 2,
    borderTopWidth: 0,
    borderColor: Colors.quietText,
  },
});
