import {View} from 'react-native';

import {ActionHeader} from '@/components/headers/ActionHeader';
import type {ScreenProps} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';

import {useVehicle} from './useVehicle';
import {placeOf, unknownVehicle, type Vehicle} from './vehicle';
import {VehicleView} from './VehicleView';

/** The bus over the whole screen. */
export default function LiveMap({navigation, route}: ScreenProps<'mapView'>) {
  const {type, url, latitude, longitude, address = '', seenAt} = route.params;
  const isPage = type === 'Web';
  const start: Vehicle = {
    ...unknownVehicle,
    mode: isPage ? 'page' : 'map',
    place: placeOf(latitude, longitude),
    seenAt,
  };
  const {vehicle, lastSeen} = useVehicle(!isPage, start);
  const isNews = vehicle.seenAt !== seenAt;
  return (
    <View style={globalStyles.page}>
      <ActionHeader heading="Live Tracking" navigation={navigation} />
      <VehicleView
        // Here the map stays, even when the school changes over to its own page.
        vehicle={{...vehicle, mode: start.mode}}
        text={isNews ? `Bus no - ${vehicle.registrationno}${vehicle.address}` : address}
        lastSeen={lastSeen}
        url={url}
      />
    </View>
  );
}
