import {useMasterData} from '@/components/states/useMasterData';
import {matchesText} from '@/lib/matchesText';
import type {ScreenProps} from '@/navigation/params';

import {BookSearch, type BookWish} from './BookSearch';
import {resultantBookList} from './libraryService';

/** The school knows only type and library; by its title a book is found among the hits. */
const search = async ({type, library, title}: BookWish) => {
  const reply = await resultantBookList(type?.name ?? '', library?.id ?? '');
  const books = reply.data?.book_array ?? [];
  return {
    ...reply,
    data: {book_array: books.filter(book => matchesText(book, ['booktitle'], title))},
  };
};

/** The pupils' search of the school's libraries. */
export default function LibrarySearch({navigation}: ScreenProps<'LibrarySearch'>) {
  const {masterData, load} = useMasterData();
  const {booktypelist, student_library_array, student_shelfrack_array} = masterData;
  return (
    <BookSearch
      navigation={navigation}
      lists={{
        type: booktypelist,
        library: student_library_array,
        shelf: student_shelfrack_array,
      }}
      onRetry={load.failure && !booktypelist ? () => void load.reload() : undefined}
      search={search}
      onFound={tempArray => navigation.navigate('LibraryResult', {tempArray})}
    />
  );
}
