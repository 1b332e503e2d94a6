import {requestForegroundPermissionsAsync} from 'expo-location';
import {useEffect, useRef, useState} from 'react';
import {
  Image,
  Platform,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import MapView, {Marker, PROVIDER_GOOGLE} from 'react-native-maps';

import {buildSettings} from '@/settings';

import {DrawnMap} from './DrawnMap';

/** In decimal degrees. */
export type Place = {latitude: number; longitude: number};

export type MapProps = {
  /** where the marker stands. The centre follows it; how near one looks stays the user's choice */
  place: Place;
  /** what the marker says */
  text: string;
  /** 40 by 50 points; the middle of its lower edge marks the place */
  picture: ImageSourcePropType;
  style?: StyleProp<ViewStyle>;
};

let answer: Promise<boolean> | undefined;

/** Asks for the phone's own position when the first map stands; refused, the map works without it. */
const useOwnPosition = () => {
  const [isAllowed, setIsAllowed] = useState(false);
  useEffect(() => {
    answer ??= requestForegroundPermissionsAsync().then(
      ({granted}) => granted,
      () => false,
    );
    void answer.then(setIsAllowed);
  }, []);
  return isAllowed;
};

const span = {latitudeDelta: 0.05, longitudeDelta: 0.05};
const size = {width: 40, height: 50};

const PhoneMap = ({place, text, picture, style}: MapProps) => {
  const showsOwnPosition = useOwnPosition();
  const map = useRef<MapView>(null);
  const {latitude, longitude} = place;
  useEffect(() => {
    map.current?.animateCamera({center: {latitude, longitude}});
  }, [latitude, longitude]);
  const isPackaged = typeof picture === 'number';
  return (
    <MapView
      ref={map}
      provider={Platform.OS === 'android' ? PROVIDER_GOOGLE : undefined}
      initialRegion={{...place, ...span}}
      showsTraffic
      showsUserLocation={showsOwnPosition}
      zoomEnabled
      zoomControlEnabled
      style={style}
    >
      {/* Only a title opens the bubble over a marker; only a packaged picture can be its own. */}
      <Marker
        coordinate={place}
        title={text}
        image={isPackaged ? picture : undefined}
        centerOffset={{x: 0, y: -size.height / 2}}
      >
        {!isPackaged && <Image source={picture} resizeMode="contain" style={size} />}
      </Marker>
    </MapView>
  );
};

/** A map around a marker that moves. */
export const Map = (props: MapProps) =>
  Platform.OS === 'ios' || buildSettings.hasGoogleMaps ? (
    <PhoneMap {...props} />
  ) : (
    <DrawnMap {...props} />
  );
