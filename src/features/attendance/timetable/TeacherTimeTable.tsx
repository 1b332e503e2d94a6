import {View} from 'react-native';

import {BlueHeader} from '@/components/headers/BlueHeader';
import {TabPages} from '@/components/lists/TabPages';
import type {ScreenProps} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';

import {StaffWeek} from './StaffWeek';

/** An employee's two timetables. */
export default function TeacherTimeTable({navigation}: ScreenProps<'TeacherTimeTable'>) {
  return (
    <View style={globalStyles.page}>
      <BlueHeader heading="Time Table" navigation={navigation} />
      <TabPages tabs={['My Time Table', 'Class Time Table']} swipes={false}>
        <StaffWeek variant="staffOwn" />
        <StaffWeek variant="staffClass" />
      </TabPages>
    </View>
  );
}
