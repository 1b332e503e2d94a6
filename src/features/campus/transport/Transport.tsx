import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import noTransport from '@/Assets/Images/Transport/transportNoDataFound.png';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {PageBody} from '@/components/states/PageBody';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import {useLoad} from '@/components/states/useLoad';
import type {TransportRecord} from '@/contract/campus';
import type {ScreenProps} from '@/navigation/params';
import {useStudent} from '@/Store/people';
import {globalStyles} from '@/styling/shared';

import {ContactSheet} from './ContactSheet';
import {LegCard} from './LegCard';
import {legs, type Leg} from './legs';
import {fetchTransport, fetchTransportStudent} from './transportService';
import {useVehicle} from './useVehicle';
import {isShown, VehicleView} from './VehicleView';

/** How the student travels to school and back, and where the bus is now. */
export default function Transport({navigation, route}: ScreenProps<'Transport'>) {
  const {isTeacher = false, studentProfileId} = route.params ?? {};
  const {studentprofileid} = useStudent();
  const {data, ...load} = useLoad(() =>
    isTeacher ? fetchTransportStudent(studentProfileId) : fetchTransport(studentprofileid),
  );
  const details: TransportRecord = {...data?.data?.transport_data};
  const url = details.pickup_tracking_url || details.drop_tracking_url;

  const {vehicle, lastSeen} = useVehicle(!isTeacher);
  const text = `Bus no -${vehicle.registrationno}${vehicle.address}`;
  const openMap = () =>
    navigation.navigate(
      'mapView',
      vehicle.mode === 'page'
        ? {type: 'Web', url}
        : {type: 'Map', ...vehicle.place, address: text, seenAt: vehicle.seenAt},
    );

  const [asked, setAsked] = useState<Leg>(legs[0]!);
  const [showsContacts, setShowsContacts] = useState(false);

  return (
    <View style={globalStyles.page}>
      <ActionHeader
        heading={useFeatureTitle('transport', isTeacher ? 'Transport' : '')}
        navigation={navigation}
      />
      <PageBody
        {...load}
        busyTitle="Refresh"
        data={Object.keys(details).length ? details : undefined}
        contentContainerStyle={styles.content}
        empty={{
          imgSource: noTransport,
          heading: 'Transport Data Not found',
          subheading: 'Come back later to find transport to you.',
        }}
      >
        {record => (
          <>
            {legs.map(leg => (
              <LegCard
                key={leg.title}
                leg={leg}
                record={record}
                onContacts={() => {
                  setAsked(leg);
                  setShowsContacts(true);
                }}
              />
            ))}
            {isShown(vehicle, url) && (
              <View style={styles.tracking}>
                <VehicleView
                  vehicle={vehicle}
                  text={text}
                  lastSeen={lastSeen}
                  url={url}
                  onOpen={openMap}
                />
              </View>
            )}
          </>
        )}
      </PageBody>
      <ContactSheet
        leg={asked}
        record={details}
        isOpen={showsContacts}
        onClose={() => setShowsContacts(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: {flexGrow: 1},
  tracking: {flexGrow: 1, height: 320, marginTop: 16},
});
