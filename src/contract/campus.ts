import type {ApiReply, Choice} from './common';

/** The choice lists of homework, leave and library; a list may be missing. */
export type MasterData = {
  student_subject_array?: Choice[];
  student_leave_titlelist?: Choice[];
  booktypelist?: Choice[];
  student_library_array?: Choice[];
  student_shelfrack_array?: Choice[];
};

export type MasterDataReply = ApiReply<MasterData>;

/** A book lent to a student; `returndate` is empty while it is out. */
export type LibraryIssueRecord = {
  bookname?: string;
  accessionno?: string;
  /** DD-MM-YYYY */
  duedate?: string;
  returndate?: string;
};

/** A book that a search of the libraries found. */
export type LibraryBookRecord = {booktitle?: string; accession?: string; status?: string};
