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
