import {StyleSheet, View} from 'react-native';

import {StatusChip} from '@/components/lists/StatusChip';
import {DateTimeRow} from '@/components/text/DateTimeRow';
import type {ConsentFormRecord} from '@/contract/consent';
import {formatDay} from '@/lib/dates';

import {statusOf} from './consentFacts';

/** When a form was issued, and what became of it. */
export const ConsentStatusRow = ({form}: {form: ConsentFormRecord}) => {
  const status = statusOf(form);
  return (
    <View style={styles.row}>
      <DateTimeRow date={formatDay(form.creationdate, 'DD MMM, YY')} />
      {status.text ? <StatusChip {...status} /> : null}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
});
