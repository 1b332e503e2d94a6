import {StyleSheet, Text, View} from 'react-native';

import calendarIcon from '@/Assets/Images/calendar-theme-icon.png';
import doctorIcon from '@/Assets/Images/CommonIcon/doctor_icon.png';
import medicineIcon from '@/Assets/Images/CommonIcon/medicine_icon.png';
import prescriptionIcon from '@/Assets/Images/CommonIcon/prescription_icon.png';
import noVisits from '@/Assets/Images/InfirmaryNoDataFound.png';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {ListCard} from '@/components/lists/ListCard';
import {ListBody} from '@/components/states/ListBody';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import {useStoredList} from '@/components/states/useStoredList';
import {IconText} from '@/components/text/IconText';
import type {InfirmaryVisitRecord} from '@/contract/campus';
import {formatDay} from '@/lib/dates';
import type {ScreenProps} from '@/navigation/params';
import {useStudent} from '@/Store/people';
import {infirmary} from '@/Store/slices/infirmary';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';

import {FactLine} from '../FactLine';
import {fetchInfirmary} from './infirmaryService';

const VisitCard = ({visit}: {visit: InfirmaryVisitRecord}) => {
  const isLarge = useLargeLetters();
  return (
    <ListCard footer={<FactLine icon={doctorIcon} value={visit.checked_by} />}>
      <View style={isLarge ? styles.below : styles.top}>
        <Text style={[texts.name, !isLarge && styles.reason]}>{visit.reason || 'NA'}</Text>
        <IconText icon={calendarIcon} style={styles.date}>
          {formatDay(visit.date, 'DD MMM, YY', 'NA')}
        </IconText>
      </View>
      <FactLine icon={medicineIcon} value={visit.medicine} />
      <FactLine icon={prescriptionIcon} label="prescription : " value={visit.medicine_name} />
    </ListCard>
  );
};

/** The student's visits to the school's infirmary. */
export default function Infirmary({navigation}: ScreenProps<'Infirmary'>) {
  const {studentprofileid} = useStudent();
  const load = useStoredList({
    request: () => fetchInfirmary(studentprofileid),
    rowsOf: reply => reply.data?.infirmary_visit_array ?? [],
    stored: state => state.infirmary.infirmaryData,
    store: infirmary.actions.setInfirmary,
  });
  return (
    <View style={globalStyles.page}>
      <ActionHeader heading={useFeatureTitle('infirmary_visits')} navigation={navigation} />
      <ListBody
        {...load}
        renderRow={visit => <VisitCard visit={visit} />}
        empty={{
          imgSource: noVisits,
          heading: 'Infirmary Not Found!',
          subheading: 'What you are looking for has not been added yet, so check back soon',
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  top: {flexDirection: 'row', gap: 6},
  below: {gap: 2},
  reason: {flex: 1},
  date: {alignSelf: 'flex-start', minHeight: 21},
});
