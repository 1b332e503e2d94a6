/*
 * Lists the visits and leads to MyDayStart, either with the visit that was tapped or empty for a
 * new one. One load object serves both ListBody, which shows its state and rows, and
 * useReloadOnReturn, which can read the visits again after a return.
 */
import {View} from 'react-native';

import noVisits from '@/Assets/Images/CommonIcon/myday_not_found.png';
import plusIcon from '@/Assets/Images/plus-white-icon.png';
import {FloatingButton, roomForButton} from '@/components/forms/FloatingButton';
import {BlueHeader} from '@/components/headers/BlueHeader';
import {ListBody} from '@/components/states/ListBody';
import {useLoad} from '@/components/states/useLoad';
import {useReloadOnReturn} from '@/components/states/useReturn';
import type {LeadTravelRecord} from '@/contract/staffwork';
import type {ScreenProps} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';

import {VisitCard} from './VisitCard';
import {LeadTravels} from './visitService';

/** The signed-in employee's visits to leads: those that run and those that have ended. */
export default function MyDayListScreen({navigation}: ScreenProps<'MyDayListScreen'>) {
  const load = useLoad(LeadTravels);
  useReloadOnReturn(load);
  // An empty text stands for a new visit: it gives `isUpdate` false, while a record gives true.
  // Both parameters come from the one argument, so they cannot disagree.
  const open = (data: LeadTravelRecord | '') =>
    navigation.navigate('MyDayStart', {isUpdate: data !== '', data});
  // The rows are undefined as long as there is no reply, which differs from an empty list of
  // visits.
  return (
    <View style={globalStyles.page}>
      <BlueHeader heading="My Day" navigation={navigation} />
      <ListBody
        {...load}
        busyTitle="Loading..."
        rows={load.data?.data?.lead_travels}
        renderRow={visit => <VisitCard visit={visit} onPress={() => open(visit)} />}
        keyExtractor={({id}) => String(id)}
        contentContainerStyle={roomForButton}
        empty={{icon: noVisits, message: "Day's Not Found !"}}
      />
      <FloatingButton name="Start a visit" source={plusIcon} onPress={() => open('')} />
    </View>
  );
}
