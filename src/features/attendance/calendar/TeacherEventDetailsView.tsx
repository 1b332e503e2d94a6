/*
 * Shows the selected event under the picture header, with title and start as the record's field
 * names; the header's button goes to TeacherCalendarView by name, whichever screen led here.
 */
import {View} from 'react-native';

import headerPicture from '@/Assets/Images/AttendanceHeaderImage.png';
import {ScreenHeader} from '@/components/headers/ScreenHeader';
import type {ScreenProps} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';

import {EventPage} from './EventPage';

export default function TeacherEventDetailsView({
  navigation,
}: ScreenProps<'TeacherEventDetailsView'>) {
  return (
    <View style={globalStyles.page}>
      <ScreenHeader
        source={headerPicture}
        text3="Event Details"
        onPress={() => navigation.navigate('TeacherCalendarView')}
      />
      <EventPage name="title" date="start" />
    </View>
  );
}
