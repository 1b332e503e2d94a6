import {useState, type ReactElement} from 'react';
import {View} from 'react-native';

import searchIcon from '@/Assets/Images/SearchHeader.png';
import noBooks from '@/Assets/Images/libraryNotFound.png';
import {FloatingButton, roomForButton} from '@/components/forms/FloatingButton';
import {ChoiceFilterSheet} from '@/components/popups/ChoiceFilterSheet';
import {withoutCapitals} from '@/components/states/BodyState';
import {ListBody} from '@/components/states/ListBody';
import {useStoredList} from '@/components/states/useStoredList';
import {useToday} from '@/components/text/useToday';
import type {IssuedBooksReply} from '@/contract/library';
import {issuedBooks} from '@/Store/recorded';
import {library} from '@/Store/slices/library';
import {globalStyles} from '@/styling/shared';

import {BookCard} from './BookCard';
import {narrowed, stateColours, stateOf, type BookFilter, type Narrowing} from './books';

const filters = [
  {name: 'Book Available', value: 'in'},
  {name: 'Books Not Available', value: 'out'},
] as const;

/** What pupils and staff read on the same list. */
const looks = {
  student: {
    labels: {returned: 'Returned', issued: 'Issued', overdue: 'Overdue'},
    filters: [...filters, {name: 'Both', value: 'both'}],
  },
  staff: {
    labels: {returned: 'Available', issued: 'Not Available', overdue: 'Not Available'},
    filters,
  },
} as const;

export const booksNotFound = {
  imgSource: noBooks,
  heading: 'Books Not Found!',
  subheading: 'What you are looking for has not been added yet , so please check back soon',
};

/** What a header needs to search and to filter the list below it. */
type Tools = {
  search: string;
  setSearch: (text: string) => void;
  showAll: () => void;
  toggleFilter: () => void;
};

type Props = {
  look: keyof typeof looks;
  request: () => Promise<IssuedBooksReply>;
  header: (tools: Tools) => ReactElement;
  /** opens the search of the libraries */
  onFind: () => void;
};

/** The books that somebody has or had from the library. */
export const IssuedBooks = ({look, request, header, onFind}: Props) => {
  const today = useToday();
  const {labels, filters: choices} = looks[look];
  const {rows, ...load} = useStoredList({
    request,
    rowsOf: reply => reply.data?.bookarray ?? [],
    stored: issuedBooks,
    store: library.actions.setBooks,
  });
  const [search, setSearch] = useState('');
  const [narrowing, setNarrowing] = useState<Narrowing>({filter: 'both'});
  const [isFiltering, setIsFiltering] = useState(false);
  const toggleFilter = () => setIsFiltering(!isFiltering);
  const find = (text: string) => {
    setSearch(text);
    setNarrowing({text});
  };
  return (
    <View style={globalStyles.page}>
      {header({
        search,
        setSearch: find,
        showAll: () => setNarrowing({filter: 'both'}),
        toggleFilter,
      })}
      <ListBody
        {...load}
        rows={narrowed(rows, narrowing)}
        sought={JSON.stringify(narrowing)}
        renderRow={(book, place) => {
          const state = stateOf(book, today);
          return (
            <BookCard
              title={book.bookname}
              accession={book.accessionno}
              status={labels[state]}
              colours={stateColours[state]}
              place={place}
              search={search}
            />
          );
        }}
        contentContainerStyle={roomForButton}
        empty={look === 'staff' ? booksNotFound : withoutCapitals(booksNotFound)}
      />
      <FloatingButton name="Search the library" source={searchIcon} onPress={onFind} />
      <ChoiceFilterSheet<BookFilter>
        isModalVisible={isFiltering}
        toggleModal={toggleFilter}
        choices={choices}
        hasReset={false}
        setFilter={filter => filter && setNarrowing({filter})}
      />
    </View>
  );
};
