import type {ContentSearched} from '@/contract/elearning';
import type {ScreenProps} from '@/navigation/params';

import {ContentSearch} from './ContentSearch';
import {searched} from './searched';

/** The staff's search of what they are given. Topics come as the school sends them, without their kind. */
export default function TeacherELearningSearch({
  navigation,
  route,
}: ScreenProps<'TeacherELearningSearch'>) {
  const {searchFrom = [], searchFor = 'subjects', additionalInfo = {}} = route.params ?? {};
  const kind = searchFor.toLowerCase() as ContentSearched['searchFor'];
  return (
    <ContentSearch
      searchFrom={kind === 'topics' ? searched(searchFrom, 'topic') : searchFrom}
      searchFor={kind}
      additionalInfo={additionalInfo}
      navigation={navigation}
      title="Search Results teacher"
      isStaff
    />
  );
}
