import type {ContentSearched} from '@/contract/elearning';
import type {ScreenProps} from '@/navigation/params';

import {ContentSearch} from './ContentSearch';

const nothing: ContentSearched = {searchFrom: [], searchFor: 'subjects', additionalInfo: {}};

/** The staff's search of what they are given. */
export default function TeacherELearningSearch({
  navigation,
  route,
}: ScreenProps<'TeacherELearningSearch'>) {
  return (
    <ContentSearch
      {...nothing}
      {...route.params}
      navigation={navigation}
      title="Search Results teacher"
      isStaff
    />
  );
}
