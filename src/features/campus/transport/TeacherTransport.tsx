import {useState} from 'react';
import {Image, Pressable, ScrollView, StyleSheet, Text, View} from 'react-native';

import headerPicture from '@/Assets/Images/Transport/header.png';
import crewPicture from '@/Assets/Images/Transport/header1.png';
import mapPicture from '@/Assets/Images/Transport/LiveLocation.png';
import callIcon from '@/Assets/Images/Transport/phoneCall1.png';
import placesPicture from '@/Assets/Images/Transport/PickupDrop.png';
import noTransport from '@/Assets/Images/Transport/transportNoDataFound.png';
import {ScreenHeader} from '@/components/headers/ScreenHeader';
import {ListCard} from '@/components/lists/ListCard';
import {PersonRow} from '@/components/lists/PersonRow';
import {PageBody} from '@/components/states/PageBody';
import {useLoad} from '@/components/states/useLoad';
import {LabelValue} from '@/components/text/LabelValue';
import type {StaffTransportRecord} from '@/contract/campus';
import {returnTo} from '@/navigation/container';
import {Map} from '@/platform/Map';
import {openAddress} from '@/platform/openAddress';
import {useAppDispatch, useAppSelector} from '@/Store/hooks';
import {teacherTransport} from '@/Store/slices/teacherTransport';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';
import {Colors} from '@/styling/variables';

import {staffLegs} from './staffLegs';
import {fetchTeacherTransport} from './transportService';

const tiles = [
  {name: 'Driver, Incharge & Conductor', picture: crewPicture},
  {name: 'Pickup & Drop', picture: placesPicture},
  {name: 'Live Location', picture: mapPicture},
];
const [crew, , map] = [0, 1, 2];

const Crew = ({record}: {record: StaffTransportRecord}) =>
  staffLegs.map(({contactsTitle, contacts}) => (
    <View key={contactsTitle}>
      <Text accessibilityRole="header" style={styles.band}>
        {contactsTitle}
      </Text>
      {contacts.map(([role, name, phone, photo]) => (
        <PersonRow
          key={role}
          image_url={record[photo]}
          name={`Name : ${record[name] || 'NA'}`}
          lines={[`Designation : ${role}`, `Mobile no : ${record[phone] || 'NA'}`]}
          right={<Image source={callIcon} style={styles.call} />}
          onPress={() => void openAddress(`tel:${record[phone] ?? ''}`)}
        />
      ))}
    </View>
  ));

const Places = ({record}: {record: StaffTransportRecord}) =>
  staffLegs.map(({placesTitle, places}) => (
    <ListCard
      key={placesTitle}
      header={
        <Text accessibilityRole="header" style={texts.name}>
          {placesTitle}
        </Text>
      }
    >
      {places.map(([label, field]) => (
        <LabelValue key={label} label={label} value={record[field]} missing="NA" inColumns />
      ))}
    </ListCard>
  ));

/** How an employee travels to school and back. */
export default function TeacherTransport() {
  const dispatch = useAppDispatch();
  const stored = useAppSelector(state => state.teacherTransport.transportData);
  const {data: _, ...load} = useLoad(fetchTeacherTransport, [], ({data}) =>
    dispatch(teacherTransport.actions.setTransport(data?.transport_data ?? [])),
  );
  const record = Array.isArray(stored) || !Object.keys(stored).length ? undefined : stored;

  const [selected, setSelected] = useState(crew);
  // Once rendered it stays, so that the user finds it where he left it.
  const [hasMap, setHasMap] = useState(false);
  const select = (tile: number) => {
    setSelected(tile);
    setHasMap(hasMap || tile === map);
  };
  const isLarge = useLargeLetters();
  const showsMap = selected === map && record !== undefined;

  return (
    <View style={globalStyles.page}>
      <ScreenHeader
        source={headerPicture}
        text3="Transport"
        onPress={() => returnTo('Dashboard')}
      />
      <View>
        <ScrollView
          horizontal
          role="tablist"
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.tiles}
        >
          {tiles.map(({name, picture}, tile) => (
            <Pressable
              key={name}
              role="tab"
              aria-selected={tile === selected}
              onPress={() => select(tile)}
              style={[styles.tile, isLarge && styles.wide, tile === selected && styles.selected]}
            >
              <Image source={picture} style={styles.picture} />
              <Text style={styles.caption}>{name}</Text>
            </Pressable>
          ))}
        </ScrollView>
      </View>
      {record && hasMap && (
        <View style={showsMap ? styles.map : styles.hidden}>
          <Map hidesOwnPosition style={globalStyles.mainView} />
        </View>
      )}
      {!showsMap && (
        <PageBody
          {...load}
          inPlace
          data={record}
          empty={{
            imgSource: noTransport,
            heading: 'Transport Not found',
            subheading: 'Come back later to find  Transport.',
          }}
        >
          {held => (selected === crew ? <Crew record={held} /> : <Places record={held} />)}
        </PageBody>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tiles: {flexGrow: 1, justifyContent: 'center', gap: 10, padding: 16},
  tile: {
    alignItems: 'center',
    gap: 8,
    width: 120,
    minHeight: 120,
    padding: 10,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.line,
  },
  wide: {width: 180},
  selected: {borderColor: Colors.primary, backgroundColor: Colors.primaryPale},
  picture: {width: 48, height: 48},
  caption: {...texts.fact, textAlign: 'center'},
  band: {
    ...texts.name,
    paddingVertical: 10,
    paddingHorizontal: 15,
    backgroundColor: Colors.primaryPale,
  },
  call: {width: 40, height: 40},
  map: {flex: 1, marginHorizontal: 16, marginBottom: 16, borderRadius: 12, overflow: 'hidden'},
  hidden: {display: 'none'},
});
