import type {ScreenProps} from '@/navigation/params';

import {ContentSearch} from './ContentSearch';

/** The staff's search of what they are given. */
export default function TeacherELearningSearch({
  navigation,
  route,
}: ScreenProps<'TeacherELearningSearch'>) {
  return (
    <ContentSearch
      {...route.params}
      navigation={navigation}
      title="Search Results teacher"
      isStaff
    />
  );
}
