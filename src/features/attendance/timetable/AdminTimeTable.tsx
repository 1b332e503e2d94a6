import {View} from 'react-native';

import {BlueHeader} from '@/components/headers/BlueHeader';
import {TabPages} from '@/components/lists/TabPages';
import type {ScreenProps} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';

import {AdminWeek} from './AdminWeek';

/** The timetables of the whole school, for its administrators. */
export default function AdminTimeTable({navigation}: ScreenProps<'AdminTimeTable'>) {
  return (
    <View style={globalStyles.page}>
      <BlueHeader heading="Time Table" navigation={navigation} />
      <TabPages tabs={['Class Wise', 'Teacher Wise']} swipes={false}>
        <AdminWeek kind="class" />
        <AdminWeek kind="teacher" />
      </TabPages>
    </View>
  );
}
