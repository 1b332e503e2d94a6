import type {MasterData} from '@/contract/library';

import type {Recorded} from './operations';
import type {RootState} from './reducer';

/**
 * Selectors for the slices whose fields hold whole operations, as in `useAppSelector(masterData)`.
 * Before anything is stored they give an empty list or record.
 */
const nothing: never[] = [];
const rows = <Row>({payload}: Recorded<Row[]>): Row[] => payload ?? nothing;
const noMasterData: MasterData = {};

export const masterData = ({library}: RootState) => library.masterData.payload ?? noMasterData;
export const issuedBooks = ({library}: RootState) => rows(library.BookList);

export const studentRemarks = ({remarks}: RootState) => rows(remarks.remarkList);
export const teacherRemarks = ({remarks}: RootState) => rows(remarks.teacherRemarkList);

export const teacherComplaints = ({complaintData}: RootState) =>
  rows(complaintData.teacherComplaintList);
