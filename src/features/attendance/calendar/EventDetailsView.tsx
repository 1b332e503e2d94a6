/*
 * Shows the selected event under the blue header and tells EventPage that this record keeps its
 * name in eventname and its day in eventdate.
 */
import {View} from 'react-native';

import {BlueHeader} from '@/components/headers/BlueHeader';
import type {ScreenProps} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';

import {EventPage} from './EventPage';

export default function EventDetailsView({navigation}: ScreenProps<'EventDetailsView'>) {
  return (
    <View style={globalStyles.page}>
      <BlueHeader heading="Event Details" navigation={navigation} />
      <EventPage name="eventname" date="eventdate" />
    </View>
  );
}
