import type {ScreenProps} from '@/navigation/params';

import {ContentSearch} from './ContentSearch';

/** The students' search: it begins with all that it was given. */
export default function ELearningSearch({navigation, route}: ScreenProps<'ELearningSearch'>) {
  return <ContentSearch {...route.params} navigation={navigation} title="Search Results" />;
}
