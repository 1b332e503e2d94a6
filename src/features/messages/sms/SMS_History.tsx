import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import noMessages from '@/Assets/Images/Sms-History/SMShistoryNDF.png';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {ListBody} from '@/components/states/ListBody';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import {useStoredList} from '@/components/states/useStoredList';
import {isInPeriod, type Period} from '@/lib/period';
import type {ScreenProps} from '@/navigation/params';
import {smshistory} from '@/Store/slices/smshistory';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';

import {SmsCard} from './SmsCard';
import {SmsFilterModal} from './SmsFilterModal';
import {fetchSmsHistory} from './smsService';

/** The text messages that the school has sent for the student, also without a connection. */
export default function SMS_History({navigation}: ScreenProps<'SMS_History'>) {
  const {rows, ...list} = useStoredList({
    request: fetchSmsHistory,
    rowsOf: reply => reply?.data?.smshistrorylist,
    stored: state => state.smshistory.data,
    store: smshistory.actions.setDataSmsHistory,
  });
  const [period, setPeriod] = useState<Period>();
  const [isFiltering, setIsFiltering] = useState(false);
  const toggleFilter = () => setIsFiltering(!isFiltering);

  return (
    <View style={globalStyles.page}>
      <ActionHeader
        heading={useFeatureTitle('sms_history')}
        navigation={navigation}
        onFilterPress={toggleFilter}
      />
      <Text accessibilityRole="header" style={styles.title}>
        All SMS
      </Text>
      <ListBody
        {...list}
        rows={period ? rows.filter(sms => isInPeriod(sms.messagedate, period)) : rows}
        sought={JSON.stringify(period)}
        // New ones come on top: counted from the end, a place belongs to a row.
        keyExtractor={(_, place) => String(rows.length - place)}
        renderRow={(sms, index) => <SmsCard sms={sms} index={index} />}
        empty={{message: 'No Data Found', icon: noMessages}}
      />
      <SmsFilterModal
        isModalVisible={isFiltering}
        toggleModal={toggleFilter}
        setPeriod={setPeriod}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: {...texts.heading, paddingTop: 14, paddingBottom: 2, paddingHorizontal: 16},
});
