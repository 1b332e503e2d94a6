import {useState} from 'react';
import {View} from 'react-native';

import {ActionHeader} from '@/components/headers/ActionHeader';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import {useLoad} from '@/components/states/useLoad';
import {useStoredList} from '@/components/states/useStoredList';
import type {Id} from '@/contract/common';
import type {ScreenProps} from '@/navigation/params';
import {useStudent} from '@/Store/people';
import {studentRemarks} from '@/Store/recorded';
import {remarks} from '@/Store/slices/remarks';
import {globalStyles} from '@/styling/shared';

import {RemarkList} from './RemarkList';
import {remarksList, remarksListStudent} from './remarkService';

type Filter = {isFiltering: boolean; toggleFilter: () => void};

const OwnRemarks = (filter: Filter) => {
  const {studentprofileid, academicyearid} = useStudent();
  const load = useStoredList({
    request: () => remarksList(studentprofileid, academicyearid),
    rowsOf: reply => reply.data?.studentdailyremarks ?? [],
    stored: studentRemarks,
    store: remarks.actions.setRemarks,
  });
  return <RemarkList {...load} {...filter} look="student" />;
};

/** Nothing is stored here: the next pupil's list must not begin with this one's. */
const PupilRemarks = ({profile, year, ...filter}: Filter & {profile: Id; year: Id}) => {
  const {data, ...load} = useLoad(() => remarksListStudent(profile, year), [profile, year]);
  return <RemarkList {...load} {...filter} rows={data?.data?.studentdailyremarks} look="student" />;
};

/** The remarks about the signed-in student, or about one whom a teacher looks at. */
export default function RemarkScreen({navigation, route}: ScreenProps<'RemarkScreen'>) {
  const {isTeacher, studentProfileId = '', academicYearId = ''} = route.params ?? {};
  const [isFiltering, setIsFiltering] = useState(false);
  const toggleFilter = () => setIsFiltering(!isFiltering);
  const filter = {isFiltering, toggleFilter};
  return (
    <View style={globalStyles.page}>
      <ActionHeader
        heading={useFeatureTitle('remarks', 'Remarks')}
        navigation={navigation}
        onFilterPress={toggleFilter}
      />
      {isTeacher ? (
        <PupilRemarks {...filter} profile={studentProfileId} year={academicYearId} />
      ) : (
        <OwnRemarks {...filter} />
      )}
    </View>
  );
}
