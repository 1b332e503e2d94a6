import {createSlice} from '@reduxjs/toolkit';

import type {LibraryBookRecord, LibraryIssueRecord, MasterData} from '@/contract/library';

import {operationsOf, type Recorded} from '../operations';

type LibraryState = {
  BookList: Recorded<LibraryIssueRecord[]>;
  masterData: Recorded<MasterData>;
  resultantBooks: Recorded<LibraryBookRecord[]>;
};

const initialState: LibraryState = {
  BookList: {},
  masterData: {},
  resultantBooks: {},
};

const {record} = operationsOf(initialState);

export const library = createSlice({
  name: 'library',
  initialState,
  reducers: {
    setBooks: record('BookList'),
    setMasterData: record('masterData'),
    setResultantBooks: record('resultantBooks'),
  },
});
