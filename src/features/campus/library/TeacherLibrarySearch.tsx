import type {ScreenProps} from '@/navigation/params';
import {useEmployee} from '@/Store/people';

import {BookSearch, type BookWish} from './BookSearch';
import {teacherSearchBook} from './libraryService';

const search = ({type, library, shelf, title, author}: BookWish) =>
  teacherSearchBook({
    booktype: type?.id ?? '',
    title,
    author,
    publisher: '',
    libraryid: library?.id ?? '',
    shelfrackid: shelf?.id ?? '',
  });

/** The staff's search of the school's libraries. */
export default function TeacherLibrarySearch({navigation}: ScreenProps<'TeacherLibrarySearch'>) {
  const {book_type_array, student_library_array, teacher_shelfrack_array} = useEmployee();
  return (
    <BookSearch
      navigation={navigation}
      lists={{
        type: book_type_array,
        library: student_library_array,
        shelf: teacher_shelfrack_array,
      }}
      search={search}
      onFound={tempArray => navigation.navigate('TeacherLibraryResult', {tempArray})}
    />
  );
}
