import {useEffect, useState} from 'react';

import {ShowAlert} from '@/components/popups/ShowAlert';
import {useLoad} from '@/components/states/useLoad';
import {useReturn} from '@/components/states/useReturn';
import type {AcademicSession} from '@/contract/common';
import type {FeeInstallmentwiseRequest} from '@/contract/fees';
import {sameId} from '@/lib/sameId';
import {useIsOpen} from '@/platform/useIsOpen';
import {useStudent} from '@/Store/people';

import {useSession} from '../cards/useSession';
import {feeinstallmentwise} from '../feesService';
import {useConfirmedPayments} from '../results/useConfirmedPayments';
import {offeredAmount} from './amounts';
import type {FeePage} from './feePages';
import {choiceIn, emptyRecord, prepareRecord, type FeeRecord} from './feeRules';
import {choiceBasisOf} from './openDues';

class Refusal extends Error {
  /** An answer like any other: no reason to ask again when the connection is back. */
  readonly status = 200;
}
/** The school's own words for a year that has no record. */
class Notice extends Refusal {}

const loadFeeRecord = async (body: FeeInstallmentwiseRequest, page: FeePage) => {
  try {
    const {message, data} = (await feeinstallmentwise({...body, ...page.asks})) ?? {};
    if (message !== 'Successfully') {
      throw new Refusal('Unable to fetch Fees data from the server');
    }
    if (data?.error_msg) {
      throw new Notice(data.error_msg);
    }
    return prepareRecord(data ?? {}, page);
  } catch (error) {
    throw error instanceof Refusal ? error : new Error('Unable to fetch Response from the server');
  }
};

/** What the payer has changed in a record since it came: it counts for all that say the same. */
type Edit = {of: string; record: FeeRecord; customAmount?: string};

/**
 * The fee record of one school year with the payer's choice in it. The record, the year named above it
 * and the year that is paid always belong together; after a failure there is no record.
 */
export const useFeeRecord = (page: FeePage) => {
  const {studentid, studentprofileid, academicyearid: currentYear} = useStudent();
  const {session, year: academicyearid, chooseSession} = useSession();
  const confirmed = useConfirmedPayments();
  const {data, busy, failure, reload} = useLoad(
    () => loadFeeRecord({academicyearid, studentid, studentprofileid}, page),
    [academicyearid, studentprofileid, confirmed],
  );
  // What is shown may just have been paid, here or on another phone.
  useReturn(() => void reload({isQuiet: !!failure}), useIsOpen());
  // Told once: a page without a connection is asked for again at each return.
  const told = failure?.message;
  useEffect(() => {
    if (told) {
      ShowAlert(told);
    }
  }, [told]);

  const [edit, setEdit] = useState<Edit>();
  const loaded = failure ? undefined : data;
  // The side menu changes the child under the open page.
  const basis = loaded && [studentprofileid, academicyearid, choiceBasisOf(loaded)].join(' ');
  const own = edit?.of === basis ? edit : undefined;
  // Gateways and terms are always those of the newest answer.
  const record = {...(loaded ?? emptyRecord), ...(own && choiceIn(own.record))};
  return {
    record,
    hasRecord: !!loaded,
    busy,
    /** why there is no record */
    problem: busy || !failure ? undefined : failure.message,
    isNotice: failure instanceof Notice,
    reload: () => void reload(),
    session,
    academicyearid,
    isCurrentYear: sameId(academicyearid, currentYear),
    onSessionChosen: (chosen: AcademicSession | undefined) => {
      setEdit(undefined);
      chooseSession(chosen);
    },
    setRecord: (changed: FeeRecord) => basis && setEdit({...own, of: basis, record: changed}),
    customAmount: own?.customAmount ?? offeredAmount(record.total_paid_amt_as_on_date),
    setCustomAmount: (customAmount: string) => basis && setEdit({of: basis, record, customAmount}),
  };
};

export type FeeState = ReturnType<typeof useFeeRecord>;
