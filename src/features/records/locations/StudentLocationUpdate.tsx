/*
 * Shows one place on a map and saves it as the home of the pupil chosen in the list before. The
 * place comes from one of three sources: the phone's position, the home already stored, or a
 * search result. useMarker joins them into a single place with its address, usePlaceSearch
 * delivers the results, and choose puts one of them under the marker. Saving sends whatever place
 * stands there at that moment, so the map, the address line and the saved coordinates agree.
 */
import {useState} from 'react';
import {Image, Pressable, ScrollView, StyleSheet, Text, View} from 'react-native';

import chosenPicture from '@/Assets/Images/StudentLocationImages/studentLocation.png';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {TextField} from '@/components/forms/TextField';
import {useSending} from '@/components/forms/useSending';
import {BlueHeader} from '@/components/headers/BlueHeader';
import {BottomModal} from '@/components/popups/BottomModal';
import {HangingCard, PopupHeading} from '@/components/popups/HangingCard';
import {ShowAlert} from '@/components/popups/ShowAlert';
import {LoadingModal} from '@/components/states/LoadingModal';
import {useLoad} from '@/components/states/useLoad';
import {useUnsent} from '@/components/states/useUnsent';
import type {ScreenProps} from '@/navigation/params';
import {Map, type Place} from '@/platform/Map';
import {usePosition} from '@/platform/position';
import {addressOfPlace} from '@/services/places';
import {selectedHome} from '@/Store/selectedHome';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {storedHome} from './storedHome';
import {updateStudentLocation} from './studentLocationService';
import {usePlaceSearch} from './usePlaceSearch';

/**
 * The title is shown before the address and also tells the sources apart. A search result brings
 * its own text; the stored home has none, so its address must be looked up.
 */
type Chosen = {title: 'Last Location' | 'Selected Location'; place: Place; text?: string};

/**
 * What save says when there is no place yet. The keys refused and unknown are the very strings
 * that usePosition can give, and searching covers the time before any answer.
 */
const noPlace = {
  refused:
    'The app may not read your position. Please allow it in the settings of the phone, or search for the address.',
  unknown: 'Your position could not be found. Please search for the address.',
  searching: 'Your position is not known yet. Please wait a moment, or search for the address.',
};

/** The place under the marker: the phone's own position until the teacher chooses one. */
const useMarker = () => {
  const [chosen, setChosen] = useState<Chosen>();
  // The phone's position is wanted only until something is chosen.
  const position = usePosition(!chosen);
  // An object is a position and a string is the reason for having none, so strings are left out
  // here and turned into a text below.
  const own = typeof position === 'object' ? position : undefined;
  // A choice wins even if the phone answers later: with a home of 30.5 and 78.5 chosen, a position
  // of 30.34 and 78.06 changes nothing.
  const place = chosen ? chosen.place : own;
  const text = chosen?.text;
  // Looks up an address only for a place that has no text of its own. The coordinates are listed
  // one by one, so a new object with the same numbers does not start another lookup.
  const {data: address} = useLoad(
    async () => (place && !text ? addressOfPlace(place) : undefined),
    [place?.latitude, place?.longitude, text],
  );
  const missing = typeof position === 'string' ? noPlace[position] : noPlace.searching;
  // The text of a search result goes first, then the looked-up address; until one is there the
  // line stays empty after its colon.
  return {chosen, setChosen, place, address: text ?? address ?? '', missing};
};

/** The map on which a teacher marks where a pupil lives. */
export default function StudentLocationUpdate({navigation}: ScreenProps<'StudentLocationUpdate'>) {
  // The pupil that the list screen stored before it navigated here.
  const {data: student} = useLoad(selectedHome);
  // Undefined while the pupil loads or has no stored coordinates; the link to the last location is
  // then not drawn.
  const home = student && storedHome(student);
  const {chosen, setChosen, place, address, missing} = useMarker();
  const [searchAddress, setSearchAddress] = useState('');
  const places = usePlaceSearch();
  const saving = useSending(updateStudentLocation, {
    // A missing success flag is accepted, a false one is not, and the message must match exactly.
    // A reply with success true and another message is therefore treated as refused.
    isSent: reply => reply?.success !== false && reply?.message === 'Data Updated',
    onSent: () => {
      // Remembers the choice itself, so that it no longer counts as unsent.
      setSaved(chosen);
      ShowAlert('Location Updated Successfully.');
    },
    onRefused: () => ShowAlert('Failed to update the details. Please try again.'),
  });
  // Compared with chosen by identity. Every choice makes a new object, so picking the same search
  // result again after a save counts as unsent once more.
  const [saved, setSaved] = useState<Chosen>();
  // Only a search result counts as unsent work. The phone's position and the stored home can be
  // left without having been saved.
  useUnsent(chosen?.title === 'Selected Location' && chosen !== saved);
  // Dropping comes with every choice: it closes the result popup and discards a search still
  // running, whose results would otherwise open the popup over the place just chosen.
  const choose = (next: Chosen) => {
    places.drop();
    setChosen(next);
  };
  // Checks the pupil first and the place second, so one press gives one alert at most before
  // anything is sent.
  const save = () => {
    if (!student?.studentprofileid) {
      ShowAlert('Please select a student in the list first.');
    } else if (!place) {
      // The reason fits the state of the position: refused, not found, or still awaited.
      ShowAlert(missing);
    } else {
      // Longitude goes before latitude, as updateStudentLocation expects. Both are numbers, so a
      // swap would compile and save a wrong home.
      void saving.run(student.studentprofileid, place.longitude, place.latitude);
    }
  };

  return (
    <View style={globalStyles.page}>
      <BlueHeader heading="Student Location" navigation={navigation} />
      <View style={styles.below}>
        <Map
          isSpot
          place={place}
          text={address}
          picture={chosen && chosenPicture}
          style={styles.map}
        />
        <View style={styles.card}>
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
            {home && (
              <Pressable
                role="link"
                hitSlop={10}
                onPress={() => choose({title: 'Last Location', place: home})}
                style={styles.last}
              >
                <Text style={texts.link}>View Last Location</Text>
              </Pressable>
            )}
            <Text aria-live="polite" style={texts.body}>
              <Text style={texts.value}>{chosen?.title ?? 'Current Address'}</Text>
              {` : ${address}`}
            </Text>
            <View style={styles.divider} />
            <TextField
              aria-label="Search Address"
              placeholder="Search Address"
              returnKeyType="done"
              onChangeText={setSearchAddress}
            />
            <View style={styles.buttons}>
              <PrimaryButton
                buttonTitle={places.isSearching ? 'Searching...' : 'Search'}
                onPress={() => void places.search(searchAddress)}
                buttonStyle={styles.button}
              />
              <PrimaryButton
                buttonTitle="Update Location"
                onPress={save}
                buttonStyle={styles.button}
              />
            </View>
          </ScrollView>
        </View>
      </View>
      <BottomModal
        isModalVisible={places.found.length > 0}
        toggleModal={places.drop}
        isCrossButtonActive
        label="Search Result"
      >
        <HangingCard style={styles.results}>
          <PopupHeading>Search Result</PopupHeading>
          {places.found.map(({text, ...found}, index) => (
            <Pressable
              key={index}
              role="button"
              onPress={() => choose({title: 'Selected Location', place: found, text})}
              style={({pressed}) => [styles.result, pressed && styles.pressed]}
            >
              <Text style={styles.resultText}>{text}</Text>
              <Image source={chosenPicture} resizeMode="contain" style={styles.icon} />
            </Pressable>
          ))}
        </HangingCard>
      </BottomModal>
      <LoadingModal isModalVisible={saving.busy} />
    </View>
  );
}

/**
 * The card grows with its content up to 70% of the space below the header and scrolls beyond that;
 * the map takes the rest.
 */
const styles = StyleSheet.create({
  below: {flex: 1},
  map: {flex: 1},
  // Below the map, not over it: on a small phone it would hide the marker.
  card: {
    maxHeight: '70%',
    backgroundColor: Colors.white,
    boxShadow: `0 -2px 12px ${Colors.text}26`,
  },
  content: {gap: 12, padding: 16},
  last: {alignSelf: 'flex-end'},
  divider: {height: 1, backgroundColor: Colors.line},
  buttons: {flexDirection: 'row', gap: 12},
  button: {flex: 1, minHeight: 44, paddingHorizontal: 8},
  results: {padding: 16},
  result: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
  },
  pressed: {opacity: 0.6},
  resultText: {...texts.body, flex: 1},
  icon: {width: 20, height: 25},
});
