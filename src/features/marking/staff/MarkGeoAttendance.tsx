import {useEffect, useEffectEvent, useRef} from 'react';
import {AppState, Platform, StyleSheet, Text, View} from 'react-native';

import cameraIcon from '@/Assets/Images/staffMyAttendanceImages/cameraIcon.png';
import exploreIcon from '@/Assets/Images/staffMyAttendanceImages/exploreIcon.png';
import {FormPage} from '@/components/forms/FormPage';
import {IconButton} from '@/components/forms/IconButton';
import {TextAreaField} from '@/components/forms/TextAreaField';
import {useForm, type Rule} from '@/components/forms/useForm';
import {saysYes, useSending} from '@/components/forms/useSending';
import {ProfileImageView} from '@/components/lists/ProfileImageView';
import {ShowAlert} from '@/components/popups/ShowAlert';
import {useIsInFront} from '@/components/states/useIsInFront';
import {useLoad} from '@/components/states/useLoad';
import {IconText} from '@/components/text/IconText';
import {LabelValue} from '@/components/text/LabelValue';
import {TwoColumns} from '@/components/text/TwoColumns';
import {formatMoment} from '@/lib/dates';
import {returnTo} from '@/navigation/container';
import type {ScreenProps} from '@/navigation/params';
import {showDialog} from '@/platform/alert';
import type {FileToSend} from '@/platform/formFile';
import {Map} from '@/platform/Map';
import {usePosition} from '@/platform/position';
import {addressOfPlace} from '@/services/places';
import {useEmployee} from '@/Store/people';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';
import {Colors} from '@/styling/variables';

import {photoOfEmployee, punchOf} from './clockIn';
import {punchInDoubt, usePunch} from './usePunch';

const initial = {photo: undefined as FileToSend | undefined, comments: ''};
const hasPhoto: Rule<object, unknown> = ['Please add your Image', Boolean];
const rules = {photo: [hasPhoto]};
const degrees = {Longitude: 'longitude', Latitude: 'latitude'} as const;

/** Where the phone is and what that place is called; neither until it is known for certain. */
const useWhere = () => {
  const position = usePosition();
  const place = typeof position === 'object' ? position : undefined;
  const {data: address} = useLoad(
    async () => place && addressOfPlace(place),
    [place?.latitude, place?.longitude],
  );
  return {place, address, isSought: position === undefined};
};

/** The employee clocks in: with a photo and, where the phone knows it, the place. */
export default function MarkGeoAttendance({navigation, route}: ScreenProps<'MarkGeoAttendance'>) {
  const own = useEmployee();
  const {employeeData = own} = route.params ?? {};
  const where = useWhere();
  const {place, address} = where;
  const form = useForm(rules, {initial, alerts: true});
  const punch = usePunch(form.values);
  const inDoubt = () => punchInDoubt(employeeData.employeeId);
  const sending = useSending(
    {
      ...punch,
      send: async () => {
        const lost = inDoubt();
        const reply = await punch.send(lost ?? punchOf(employeeData, where));
        return reply && {...reply, lost};
      },
    },
    {
      isSent: saysYes,
      onRefused: ShowAlert,
      onSent: reply => {
        // Pressed to clock out, the button may have sent the morning's lost clock-in again.
        const whose = reply?.lost
          ? `. It is that of ${formatMoment(reply.lost.datetime, 'h:mm A')}. To record a later time, clock in again.`
          : '';
        ShowAlert(`Your Attendance Updated Successfully${whose}`);
        returnTo('Dashboard');
      },
    },
  );
  const submit = () => {
    if (!where.isSought || inDoubt()) {
      void sending.run();
      return;
    }
    showDialog({
      title: 'Your position is not known yet.',
      buttons: [
        {text: 'Wait', style: 'cancel'},
        {text: 'Send without it', onPress: () => void sending.run()},
      ],
    });
  };

  const isCameraOpen = useRef(false);
  const clickPhoto = async () => {
    // A browser may never tell that its file dialog was closed.
    if (isCameraOpen.current && Platform.OS !== 'web') {
      return;
    }
    isCameraOpen.current = true;
    const photo = await photoOfEmployee();
    isCameraOpen.current = false;
    if (photo) {
      form.set('photo', photo);
    }
  };
  const isInFront = useIsInFront();
  const openCamera = useEffectEvent(() => {
    const isFree = isInFront && AppState.currentState !== 'background' && !sending.busy;
    if (isFree && !form.values.photo) {
      void clickPhoto();
    }
  });
  useEffect(() => {
    // Browsers open no dialog without a press.
    if (place && Platform.OS !== 'web') {
      openCamera();
    }
  }, [place]);

  const isLarge = useLargeLetters();
  return (
    <FormPage
      heading="Mark Attendance"
      navigation={navigation}
      form={form}
      sending={sending}
      busyTitle="Loading..."
      onPress={form.submit(submit)}
      buttonTitle="SUBMIT"
      cancelTitle="CANCEL"
      onCancel={() => returnTo('StaffMyAttendance')}
    >
      <View style={[styles.row, isLarge && styles.wrapped]}>
        <ProfileImageView image_url={form.values.photo?.uri} imageHeight={46} imageWidth={46} />
        <View style={[styles.person, isLarge && styles.wide]}>
          <Text style={texts.name}>{employeeData.name}</Text>
          <Text style={texts.detail}>{employeeData.employeeId}</Text>
        </View>
        <IconButton
          buttonTitle="Click Photo"
          source={cameraIcon}
          onPress={() => void clickPhoto()}
          buttonStyle={styles.camera}
        />
      </View>
      <View style={styles.place}>
        <Text accessibilityRole="header" style={texts.heading}>
          Confirm Clock-In
        </Text>
        <Map isSpot place={place} text={address} style={styles.map} />
        <TwoColumns>
          {Object.entries(degrees).map(([name, field]) => (
            <View key={name} style={styles.degrees}>
              <IconText icon={exploreIcon} textStyle={styles.label}>
                {`${name}:`}
              </IconText>
              <Text style={texts.name}>{place ? Number(place[field].toFixed(6)) : 'NA'}</Text>
            </View>
          ))}
        </TwoColumns>
        <LabelValue isStacked label="Address:" value={address} missing="NA" />
      </View>
      <TextAreaField
        {...form.field('comments')}
        label="Comments"
        placeholder="Write your Comments"
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12},
  wrapped: {flexWrap: 'wrap'},
  person: {flex: 1, gap: 2},
  degrees: {gap: 2},
  wide: {flexBasis: '70%'}, // the button goes below
  camera: {minWidth: 0, minHeight: 44, paddingHorizontal: 14},
  label: {...texts.body, color: Colors.quietText},
  place: {gap: 16},
  map: {
    height: 180,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.line,
  },
});
