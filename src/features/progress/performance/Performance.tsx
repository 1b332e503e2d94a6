import {View} from 'react-native';

import eyeIcon from '@/Assets/Images/blueEye.png';
import noReports from '@/Assets/Images/EmptyReports.png';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {TabPages} from '@/components/lists/TabPages';
import {ListBody} from '@/components/states/ListBody';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import {useLoad} from '@/components/states/useLoad';
import {IconText} from '@/components/text/IconText';
import {sameId} from '@/lib/sameId';
import type {ScreenProps} from '@/navigation/params';
import {useStudent} from '@/Store/people';
import {globalStyles} from '@/styling/shared';

import {fetchStudentPerformance, fetchStudentSubjectPerformance} from '../results/resultService';
import {analysisCards} from './analysisCards';
import {SubActivityTable} from './SubActivityTable';
import {SubjectCard} from './SubjectCard';
import {useSubActivities} from './useSubActivities';

const empty = {icon: noReports, message: 'No Performance Data Found!'};

/** The student's results, subject by subject. */
export default function Performance({navigation}: ScreenProps<'Performance'>) {
  const {studentprofileid, academicyearid, studentid} = useStudent();
  const analysis = useLoad(() =>
    fetchStudentPerformance(studentprofileid, academicyearid, studentid),
  );
  const subjects = useLoad(() =>
    fetchStudentSubjectPerformance(studentprofileid, academicyearid, studentid),
  );
  const {open, asked, table} = useSubActivities();
  const hasParts = analysis.data?.data?.analysis_data?.subactivityshow;
  return (
    <View style={globalStyles.page}>
      <ActionHeader
        heading={useFeatureTitle('student_performance', 'Performance')}
        navigation={navigation}
      />
      <TabPages tabs={['Result Analysis', 'Subject Performance']}>
        <ListBody
          {...analysis}
          rows={analysisCards(analysis.data)}
          extraData={asked}
          renderRow={({subjectname, grade, termname, marksgrade}, index) => {
            const {data, activityid} = marksgrade?.[0] ?? {};
            return (
              <SubjectCard
                subject={subjectname}
                index={index}
                facts={[
                  {label: 'Grade', value: grade},
                  {label: 'Percentage', value: data},
                  {label: 'Term', value: termname},
                ]}
              >
                {hasParts && activityid !== undefined && (
                  <IconText
                    icon={eyeIcon}
                    size={18}
                    isBusy={sameId(asked, activityid)}
                    onPress={() => void open(activityid)}
                  >
                    {asked !== undefined && sameId(asked, activityid)
                      ? 'Loading...'
                      : 'Sub-Activity'}
                  </IconText>
                )}
              </SubjectCard>
            );
          }}
          empty={empty}
        />
        <ListBody
          {...subjects}
          rows={subjects.data?.data?.subjectsMarks}
          renderRow={({subject, termname, maxmarks, marks, grade}, index) => (
            <SubjectCard
              subject={subject}
              index={index}
              facts={[
                {label: 'Term Name', value: termname},
                {label: 'Max Marks', value: maxmarks},
                {label: 'Marks Obtained', value: marks},
                {label: 'Grade', value: grade},
              ]}
            />
          )}
          empty={empty}
        />
      </TabPages>
      <SubActivityTable {...table} />
    </View>
  );
}
