import {Image, Pressable, StyleSheet, Text, View} from 'react-native';

import eyeIcon from '@/Assets/Images/blueEye.png';
import noReports from '@/Assets/Images/EmptyReports.png';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {TabPages} from '@/components/lists/TabPages';
import {ListBody} from '@/components/states/ListBody';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import {useLoad} from '@/components/states/useLoad';
import {sameId} from '@/components/text/sameId';
import type {ScreenProps} from '@/navigation/params';
import {useStudent} from '@/Store/people';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';

import {fetchStudentPerformance, fetchStudentSubjectPerformance} from '../results/resultService';
import {analysisCards} from './analysisCards';
import {SubActivityTable} from './SubActivityTable';
import {SubjectCard} from './SubjectCard';
import {useSubActivities} from './useSubActivities';

const empty = {
  imgSource: noReports,
  heading: 'No Performance Data Found!',
  subheading: 'What are you looking for that has not added yet, So Check back soon.',
};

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
  const hasParts = Boolean(analysis.data?.data?.analysis_data?.subactivityshow);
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
                  <Pressable
                    accessibilityRole="button"
                    aria-busy={sameId(asked, activityid)}
                    onPress={() => void open(activityid)}
                    style={styles.link}
                  >
                    <Image source={eyeIcon} resizeMode="contain" style={styles.eye} />
                    <Text style={texts.link}>
                      {asked !== undefined && sameId(asked, activityid)
                        ? 'Loading...'
                        : 'Sub-Activity'}
                    </Text>
                  </Pressable>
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

const styles = StyleSheet.create({
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    minHeight: 44,
    marginBottom: -10,
    paddingRight: 12,
  },
  eye: {width: 18, height: 18},
});
