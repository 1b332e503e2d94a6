/*
 * Puts a student's attendance on two tabs, by day and by subject. The route's parameters decide
 * whose it is: an employee passes a student's id and school year, otherwise the signed-in
 * student's year is used without an id. That choice goes down as whose, and both tabs load by it.
 */
import {useState} from 'react';
import {View} from 'react-native';

import {ActionHeader} from '@/components/headers/ActionHeader';
import {TabPages} from '@/components/lists/TabPages';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import type {ScreenProps} from '@/navigation/params';
import {useAppSelector} from '@/Store/hooks';
import {useStudent} from '@/Store/people';
import {globalStyles} from '@/styling/shared';

import type {Whose} from './attendanceMonth';
import {DayWise} from './DayWise';
import {SubjectWise} from './SubjectWise';
import {useSubjectDays} from './useSubjectDays';

const AttendancePages = ({whose}: {whose: Whose}) => {
  const [tab, setTab] = useState(0);
  // Held above the tabs and not in SubjectWise, because open has to reach openToday when the
  // second tab is selected.
  const subjectDays = useSubjectDays(whose);
  const open = (index: number) => {
    setTab(index);
    if (index === 1) {
      subjectDays.openToday();
    }
  };
  return (
    <TabPages tabs={['Day Wise', 'Subject Wise']} selected={tab} onSelect={open}>
      <DayWise whose={whose} />
      <SubjectWise days={subjectDays} />
    </TabPages>
  );
};

/** One student's attendance by day and by period: the signed-in one's, or one that an employee looks at. */
export default function Attendance({navigation, route}: ScreenProps<'Attendance'>) {
  const {isTeacher, studentid = '', academicYearId = ''} = route.params ?? {};
  const {academicyearid} = useStudent();
  const owner = useAppSelector(state => state.dashboard.dataOwner);
  // A new owner as key mounts the pages afresh, so the selected tab and chosen month of the one
  // before are dropped. The whose object is new at each render: what loads by it should compare
  // its fields, as DayWise does, and not the object.
  return (
    <View style={globalStyles.page}>
      <ActionHeader
        heading={useFeatureTitle('attendance', isTeacher ? 'Attendance' : '')}
        navigation={navigation}
      />
      <AttendancePages
        key={owner}
        whose={isTeacher ? {academicyearid: academicYearId, studentid} : {academicyearid}}
      />
    </View>
  );
}
