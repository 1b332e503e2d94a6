import {ScrollView} from 'react-native';

import {globalStyles} from '@/styling/shared';

import {AttendanceChart} from './DepartmentReport';

/** The chart of the staff's attendance alone, without a header. */
export default function ChartView() {
  return (
    <ScrollView style={globalStyles.page}>
      <AttendanceChart />
    </ScrollView>
  );
}
