import {record, slice, type Recorded} from '../slice';

type LibraryState = {
  BookList: Recorded<unknown[]>;
  masterData: Recorded<Record<string, unknown>>;
  resultantBooks: Recorded<unknown[]>;
};

const initial: LibraryState = {
  BookList: {},
  masterData: {},
  resultantBooks: {},
};

export const library = slice('library', initial, {
  setBooks: record('BookList'),
  setMasterData: record('masterData'),
  setResultantBooks: record('resultantBooks'),
});

/** Readers take the value from the stored operation record. */
export const selectBookList = (state: {library: LibraryState}) => state.library.BookList.payload;
export const selectMasterData = (state: {library: LibraryState}) =>
  state.library.masterData.payload;
export const selectResultantBooks = (state: {library: LibraryState}) =>
  state.library.resultantBooks.payload;
