import {Image, StyleSheet, Text, View} from 'react-native';

import busPicture from '@/Assets/Images/VehicleTrackingImages/bus.png';
import stopPicture from '@/Assets/Images/VehicleTrackingImages/busstop.png';
import arrowIcon from '@/Assets/Images/VehicleTrackingImages/rarrow.png';
import routePicture from '@/Assets/Images/VehicleTrackingImages/Routedetails.png';
import {ListCard} from '@/components/lists/ListCard';
import type {ScreenProps} from '@/navigation/params';
import {texts} from '@/styling/texts';

import {TrackingPage} from './TrackingPage';

const rows = [
  {
    route: 'VehicleLocation',
    picture: busPicture,
    title: 'Current Vehicle Location',
    subtitle: 'Track your favourite one Location. ',
  },
  {
    route: 'RouteDetails',
    picture: routePicture,
    title: 'Route Details',
    subtitle: 'You can check your Vehicle routewise.',
  },
  {
    route: 'BusStopLocation',
    picture: stopPicture,
    title: 'Bus Stop Location',
    subtitle: 'Check easily Bus Stop Location.',
  },
] as const;

/** The ways to look up a vehicle. */
export default function VehicleTrackingMain({navigation}: ScreenProps<'VehicleTrackingMain'>) {
  return (
    <TrackingPage title="Vehicle Tracking" navigation={navigation}>
      <Text style={texts.name}>Check the status of Vehicle.</Text>
      <View style={styles.rows}>
        {rows.map(({route, picture, title, subtitle}) => (
          <ListCard key={route} isRow onPress={() => navigation.navigate(route)}>
            <Image source={picture} style={styles.picture} />
            <View style={styles.texts}>
              <Text style={texts.name}>{title}</Text>
              <Text style={texts.detail}>{subtitle}</Text>
            </View>
            <Image source={arrowIcon} style={styles.arrow} />
          </ListCard>
        ))}
      </View>
    </TrackingPage>
  );
}

const styles = StyleSheet.create({
  // the cards keep a distance of their own
  rows: {marginTop: -24, marginHorizontal: -16},
  picture: {width: 46, height: 46},
  texts: {flex: 1},
  arrow: {width: 18, height: 18},
});
