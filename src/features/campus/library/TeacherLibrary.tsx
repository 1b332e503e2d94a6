import {useState} from 'react';

import {FilterButtonView} from '@/components/forms/FilterButtonView';
import {BlueHeader} from '@/components/headers/BlueHeader';
import {SearchLine} from '@/components/headers/SearchLine';
import type {ScreenProps} from '@/navigation/params';

import {IssuedBooks} from './IssuedBooks';
import {teacherLibraryList} from './libraryService';

/** The books of the signed-in employee: the token says who asks. */
export default function TeacherLibrary({navigation}: ScreenProps<'TeacherLibrary'>) {
  const [isSearching, setIsSearching] = useState(false);
  return (
    <IssuedBooks
      look="staff"
      request={() => teacherLibraryList()}
      header={({search, setSearch, toggleFilter}) => (
        <>
          <BlueHeader heading="Library" navigation={navigation} />
          <SearchLine
            isOpen={isSearching}
            setIsOpen={isOpen => {
              setIsSearching(isOpen);
              if (!isOpen) {
                setSearch('');
              }
            }}
            value={search}
            onChangeText={setSearch}
            placeholder="Search"
            autoFocus
          >
            <FilterButtonView onPress={toggleFilter} />
          </SearchLine>
        </>
      )}
      onFind={() => navigation.navigate('TeacherLibrarySearch')}
    />
  );
}
