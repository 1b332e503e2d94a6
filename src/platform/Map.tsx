import {useEffect, useRef, useState} from 'react';
import {
  Image,
  Platform,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import MapView, {Marker, PROVIDER_GOOGLE} from 'react-native-maps';

import pin from '@/Assets/Images/StudentLocationImages/currentLocation.png';
import {buildSettings} from '@/settings';

import {DrawnMap} from './DrawnMap';
import {mayReadPosition} from './readPosition';

/** In decimal degrees. */
export type Place = {latitude: number; longitude: number};

export type MapProps = {
  /**
   * where the marker stands. The centre follows it; how near one looks stays the user's choice.
   * Without it the map shows the first place of the settings, or the whole world
   */
  place?: Place;
  /** what the marker says */
  text?: string;
  /** 40 by 50 points; the middle of its lower edge marks the place. A pin when left out */
  picture?: ImageSourcePropType;
  /** A spot seen from near, such as a home: nothing that drives about. */
  isSpot?: boolean;
  /** The phone is not asked where it is, as it would be every few seconds, also by a map that is hidden. */
  hidesOwnPosition?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Whether the map may show the phone's own position too; refused, it works without it. */
const useOwnPosition = (isWanted: boolean) => {
  const [isAllowed, setIsAllowed] = useState(false);
  useEffect(() => {
    if (isWanted) {
      void mayReadPosition().then(setIsAllowed);
    }
  }, [isWanted]);
  return isWanted && isAllowed;
};

const around = ({latitude, longitude}: Place, degrees: number) => ({
  latitude,
  longitude,
  latitudeDelta: degrees,
  longitudeDelta: degrees,
});
const world = {latitude: 20, longitude: 0, latitudeDelta: 120, longitudeDelta: 300};
const {firstPlace} = buildSettings;
const size = {width: 40, height: 50};

const PhoneMap = ({
  place,
  text,
  picture = pin,
  isSpot,
  hidesOwnPosition = false,
  style,
}: MapProps) => {
  const showsOwnPosition = useOwnPosition(!hidesOwnPosition);
  const map = useRef<MapView>(null);
  const shown = useRef(place);
  const {latitude, longitude} = place ?? {};
  const span = isSpot ? 0.002 : 0.05;
  useEffect(() => {
    if (latitude === undefined || longitude === undefined) {
      return;
    }
    const center = {latitude, longitude};
    const before = shown.current;
    shown.current = center;
    if (!before) {
      map.current?.animateToRegion(around(center, span));
    } else if (before.latitude !== latitude || before.longitude !== longitude) {
      // Not to where the map begins: an iPhone's would keep the wide view that it has until it stands.
      map.current?.animateCamera({center});
    }
  }, [latitude, longitude, span]);
  return (
    <MapView
      ref={map}
      provider={Platform.OS === 'android' ? PROVIDER_GOOGLE : undefined}
      initialRegion={place ? around(place, span) : firstPlace ? around(firstPlace, 0.01) : world}
      showsTraffic={!isSpot}
      showsUserLocation={showsOwnPosition}
      zoomEnabled
      zoomControlEnabled
      style={style}
    >
      {/* Only a title opens the bubble over a marker. Its own `image` would be drawn a point for each pixel. */}
      {place && (
        <Marker coordinate={place} title={text} centerOffset={{x: 0, y: -size.height / 2}}>
          {/* Google's map draws it once it has come: one that fades in would stay unseen. */}
          <Image source={picture} resizeMode="contain" fadeDuration={0} style={size} />
        </Marker>
      )}
    </MapView>
  );
};

/** A map around a marker that moves, or without one. */
export const Map = (props: MapProps) =>
  Platform.OS === 'ios' || buildSettings.hasGoogleMaps ? (
    <PhoneMap {...props} />
  ) : (
    <DrawnMap {...props} />
  );
