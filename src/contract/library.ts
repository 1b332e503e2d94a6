import {choice, nonZeroText} from './common';
import {amount, list, record, reply, text, type Of} from './kinds';

/** The choice lists of homework, leave and library; a list may be missing. */
export const masterData = record({
  student_subject_array: list(choice),
  student_leave_titlelist: list(choice),
  booktypelist: list(choice),
  student_library_array: list(choice),
  student_shelfrack_array: list(choice),
});
export interface MasterData extends Of<typeof masterData> {}

export const masterDataReply = reply(masterData);
export interface MasterDataReply extends Of<typeof masterDataReply> {}

/** A book lent to a student; `returndate` is empty while it is out. */
export const libraryIssueRecord = record({
  bookname: text,
  accessionno: text,
  /** DD-MM-YYYY */
  duedate: text,
  returndate: nonZeroText,
});
export interface LibraryIssueRecord extends Of<typeof libraryIssueRecord> {}

/** A book that a search of the libraries found. */
export const libraryBookRecord = record({booktitle: text, accession: text, status: text});
export interface LibraryBookRecord extends Of<typeof libraryBookRecord> {}

export const issuedBooksReply = reply(record({bookarray: list(libraryIssueRecord)}));
export interface IssuedBooksReply extends Of<typeof issuedBooksReply> {}
export const foundBooksReply = reply(record({book_array: list(libraryBookRecord)}));
export interface FoundBooksReply extends Of<typeof foundBooksReply> {}

/** One figure of the whole library: "Lost Books", 12. */
export const libraryCountRow = record({label: text, count: amount});

/** Only the first entry counts. */
export const libraryCountsReply = reply(list(record({library_data: list(libraryCountRow)})));
export interface LibraryCountsReply extends Of<typeof libraryCountsReply> {}
