import type {LibraryBookRecord, LibraryIssueRecord, MasterData} from '@/contract/campus';

import {record, slice, type Recorded} from '../slice';

type LibraryState = {
  BookList: Recorded<LibraryIssueRecord[]>;
  masterData: Recorded<MasterData>;
  resultantBooks: Recorded<LibraryBookRecord[]>;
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
