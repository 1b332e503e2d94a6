import {Platform, StyleSheet, View} from 'react-native';

import busPicture from '@/Assets/Images/Transport/bus-location-icon.png';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {useIsInFront} from '@/components/states/useIsInFront';
import {LiveText} from '@/components/text/LiveText';
import {wholeAddress} from '@/lib/wholeAddress';
import {Map} from '@/platform/Map';
import {WebPage} from '@/platform/WebPage';
import {buildSettings} from '@/settings';
import {groundColours} from '@/styling/colours';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import type {Vehicle} from './vehicle';

const {busPictureServerUrl: server} = buildSettings;
const picture = server ? {uri: `${server}/images/bus-location-icon.png`} : busPicture;

type Props = {
  vehicle: Vehicle;
  /** what the marker says */
  text: string;
  /** the time of an old position */
  lastSeen?: string;
  /** the school's tracking page */
  url?: string;
  /** opens the same over the whole screen */
  onOpen?: () => void;
};

export const isShown = ({mode, place}: Vehicle, url?: string) =>
  (mode === 'map' && Boolean(place)) || (mode === 'page' && Boolean(url));

/** Where a bus is: on a map, or on the page where the school shows it. */
export const VehicleView = ({vehicle, text, lastSeen, url, onOpen}: Props) => {
  const {mode, place} = vehicle;
  // Google's map would draw a second one beside itself after each return to its page.
  const isDrawn = useIsInFront() || Platform.OS !== 'android';
  return (
    <View style={styles.frame}>
      {mode === 'map' && place && isDrawn && (
        <Map place={place} text={text} picture={picture} style={styles.content} />
      )}
      {mode === 'page' && url && (
        <WebPage
          address={wholeAddress(url)}
          title="Live Tracking"
          opensOutside={!onOpen}
          style={styles.page}
        />
      )}
      {mode === 'map' && lastSeen && (
        <LiveText style={styles.old}>{`The bus was here at ${lastSeen}`}</LiveText>
      )}
      {onOpen && (
        <PrimaryButton buttonTitle="Live Tracking" onPress={onOpen} buttonStyle={styles.button} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: {flex: 1, overflow: 'hidden'},
  content: {flex: 1},
  page: {flex: 1, borderWidth: 1, borderColor: Colors.line},
  old: {
    ...texts.fact,
    position: 'absolute',
    top: 12,
    left: 12,
    maxWidth: '70%',
    paddingVertical: 6,
    paddingHorizontal: 12,
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: groundColours.notice,
  },
  button: {
    position: 'absolute',
    right: 12,
    bottom: 12,
    shadowColor: Colors.text,
    shadowOpacity: 0.25,
    shadowRadius: 6,
    shadowOffset: {width: 0, height: 2},
    elevation: 4,
  },
});
