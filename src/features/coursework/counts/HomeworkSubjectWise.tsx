/*
 * Loads the subjects of the section in `ClassObj` and narrows them by the text in the search line.
 * The search works on the loaded subjects, so typing changes the rows without changing what the
 * request depends on. A tap hands the subject id and the same `ClassObj` to the homework list.
 */
import {Text} from 'react-native';

import {SearchLine} from '@/components/headers/SearchLine';
import {useSearchLine} from '@/components/headers/useSearchLine';
import {useLoad} from '@/components/states/useLoad';
import {subjectLook} from '@/components/text/subjects';
import {matchesText} from '@/lib/matchesText';
import type {ScreenProps} from '@/navigation/params';
import {useEmployee} from '@/Store/people';
import {texts} from '@/styling/texts';

import {fetchSubjectsList} from './adminHomeworkService';
import {CountList} from './CountList';

/** The subjects of one section with their homework. */
export default function HomeworkSubjectWise({
  navigation,
  route,
}: ScreenProps<'HomeworkSubjectWise'>) {
  const {ClassObj} = route.params;
  const {classid, sectionid} = ClassObj;
  const {currentacademicyearid: academicyearid} = useEmployee();
  const {data, ...load} = useLoad(
    () => fetchSubjectsList({academicyearid, classid, sectionid}),
    [academicyearid, classid, sectionid],
  );
  // `line` drives the input, while `search` both filters the rows and goes to the list as
  // `sought`.
  const {search, line} = useSearchLine();
  // Kept unfiltered for `hasRows`, so that a section without subjects can be told from a search
  // that matches none. With five subjects and no match, `rows` is empty but `hasRows` is true.
  const subjects = data?.data?.[0]?.classwisesubjectHomeworklist ?? [];
  return (
    <CountList
      load={load}
      onBack={() => navigation.goBack()}
      head={
        <SearchLine {...line} placeholder="Enter Here" autoFocus>
          <Text accessibilityRole="header" style={texts.title}>
            {ClassObj.classSection}
          </Text>
        </SearchLine>
      }
      hasRows={subjects.length > 0}
      sought={search}
      rows={subjects
        .filter(subject => matchesText(subject, ['subjectname'], search))
        .map(({subjectid, subjectname = '', homeworkcount}) => ({
          id: String(subjectid),
          name: subjectname,
          count: homeworkcount,
          ...subjectLook(subjectname),
          // The colour that CountRow demands comes from `subjectLook`, spread in just above.
          open: () => navigation.navigate('HomeworkListScreen', {subjectid, ClassObj}),
        }))}
    />
  );
}
