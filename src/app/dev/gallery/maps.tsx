/*
 * Puts the map, position and place helpers on one gallery page, each in its own sample. Position
 * feeds the hook's value to a map, Places runs a search followed by an address lookup, and the
 * page itself holds the text of a single reading.
 */
import {useState} from 'react';
import {StyleSheet} from 'react-native';

import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {Map} from '@/platform/Map';
import {readPosition, usePosition} from '@/platform/position';
import {addressOfPlace, searchPlaces, type FoundPlace} from '@/services/places';

import {Sample, SamplePage, Words} from './Sample';

const Position = () => {
  const position = usePosition();
  // A value that is not an object is only printed as text, and the map then gets no place.
  const place = typeof position === 'object' ? position : undefined;
  return (
    <>
      <Words>{position ? JSON.stringify(position) : 'Looking for the phone ...'}</Words>
      <Map isSpot place={place} text="You are here" style={styles.map} />
    </>
  );
};

const Places = () => {
  const [found, setFound] = useState<FoundPlace[]>([]);
  const [words, setWords] = useState('');
  const look = async () => {
    try {
      const places = await searchPlaces('gandhi road');
      setFound(places);
      // The address is asked for the first hit alone; an empty result skips the lookup and ends as
      // 'No address'. The list is set before this wait, so it stays visible if the lookup throws.
      setWords((places[0] && (await addressOfPlace(places[0]))) ?? 'No address');
    } catch {
      setWords('Refused');
    }
  };
  return (
    <>
      <PrimaryButton buttonTitle="Search for Gandhi Road" onPress={() => void look()} />
      <Words>{words}</Words>
      {found.map(({text}) => (
        <Words key={text}>{text}</Words>
      ))}
    </>
  );
};

export default function MapsPage() {
  const [reading, setReading] = useState('');
  return (
    <SamplePage>
      <Sample name="Map without a marker">
        <Map style={styles.map} />
      </Sample>
      <Sample name="usePosition, Map of a spot">
        <Position />
      </Sample>
      <Sample name="readPosition: one reading">
        <PrimaryButton
          buttonTitle="Read"
          onPress={() => void readPosition().then(found => setReading(JSON.stringify(found)))}
        />
        <Words>{reading}</Words>
      </Sample>
      <Sample name="searchPlaces, addressOfPlace">
        <Places />
      </Sample>
    </SamplePage>
  );
}

/**
 * Components read this only while rendering, after the module has run to its end, so it may stand
 * below them.
 */
const styles = StyleSheet.create({map: {height: 180}});
