import {ActionHeader} from '@/components/headers/ActionHeader';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import {useMasterData} from '@/components/states/useMasterData';
import type {ScreenProps} from '@/navigation/params';
import {useStudent} from '@/Store/people';

import {IssuedBooks} from './IssuedBooks';
import {libraryList} from './libraryService';

/** The student's books, to search and to filter. */
export default function Library({navigation}: ScreenProps<'Library'>) {
  const {studentid} = useStudent();
  const heading = useFeatureTitle('library');
  useMasterData(); // so that the search form has its choices when it opens
  return (
    <IssuedBooks
      look="student"
      request={() => libraryList(studentid)}
      header={({search, setSearch, showAll, toggleFilter}) => (
        <ActionHeader
          heading={heading}
          navigation={navigation}
          onSearch
          value={search}
          onChangeText={setSearch}
          closeSearch={showAll}
          onFilterPress={toggleFilter}
        />
      )}
      onFind={() => navigation.navigate('LibrarySearch')}
    />
  );
}
