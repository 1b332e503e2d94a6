import {Image, StyleSheet, Text, View, type ImageSourcePropType} from 'react-native';

import downIcon from '@/Assets/Images/CommonIcon/down_icon.png';
import findPicture from '@/Assets/Images/VehicleTrackingImages/buttonfindlocation.png';
import dateIcon from '@/Assets/Images/VehicleTrackingImages/Date.png';
import getPicture from '@/Assets/Images/VehicleTrackingImages/getdata.png';
import savePicture from '@/Assets/Images/VehicleTrackingImages/savebutton.png';
import submitPicture from '@/Assets/Images/VehicleTrackingImages/submitbutton.png';
import {TextField} from '@/components/forms/TextField';
import {IconText} from '@/components/text/IconText';
import type {ScreenProps} from '@/navigation/params';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {TrackingPage} from './TrackingPage';

type Name = 'VehicleLocation' | 'BusStopLocation' | 'RouteDetails';

type Form = {
  title: string;
  day?: string;
  fields: readonly {label: string; placeholder?: string; hasList?: boolean}[];
  /** look like buttons; nothing answers to them yet */
  buttons: readonly ImageSourcePropType[];
  place?: string;
};

const forms: Record<Name, Form> = {
  VehicleLocation: {
    title: 'Vehicle Tracking',
    fields: [{label: 'Enter Vehicle No.'}],
    buttons: [findPicture],
  },
  BusStopLocation: {
    title: 'Bus Stop Location',
    fields: [{label: 'Select Bus Stop', hasList: true}],
    buttons: [getPicture, savePicture],
    place: '30.316500, 78.032200',
  },
  RouteDetails: {
    title: 'Vehicle Tracking',
    day: '01 July 2021',
    fields: [
      {label: 'Select Bus Stop', placeholder: 'No Data Available'},
      {label: 'Latitude', placeholder: 'No Data Available'},
    ],
    buttons: [submitPicture],
  },
};

/** Looks up a vehicle, a stop or a route, once the school can be asked for them. */
export default function TrackingForm({navigation, route}: ScreenProps<Name>) {
  const {title, day, fields, buttons, place} = forms[route.name];
  return (
    <TrackingPage title={title} navigation={navigation}>
      {day && (
        <IconText icon={dateIcon} size={20} textStyle={texts.body} style={styles.day}>
          {day}
        </IconText>
      )}
      {fields.map(({label, placeholder, hasList}) => (
        <View key={label}>
          <TextField label={label} placeholder={placeholder} rightIcon={hasList} />
          {hasList && <Image source={downIcon} style={styles.down} />}
        </View>
      ))}
      <View style={styles.buttons}>
        {buttons.map((button, index) => (
          <Image key={index} source={button} resizeMode="contain" style={styles.button} />
        ))}
      </View>
      {place && (
        <View>
          <Text style={texts.label}>Longitude & Latitude</Text>
          <Text style={texts.name}>{place}</Text>
        </View>
      )}
    </TrackingPage>
  );
}

const styles = StyleSheet.create({
  day: {
    minHeight: 48,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: Colors.line,
  },
  down: {position: 'absolute', right: 16, bottom: 16, width: 16, height: 16},
  buttons: {flexDirection: 'row', justifyContent: 'center', gap: 12},
  button: {flexShrink: 1, width: 180, height: 44},
});
