import {useState} from 'react';

import type {AcademicSession} from '@/contract/common';
import {activeSession} from '@/lib/activeSession';
import {useStudent} from '@/Store/people';

/** The school year whose fees are shown: the active one until the payer chooses; none after a reset. */
export const useSession = () => {
  const {academicyear_array: sessions = [], academicyearid} = useStudent();
  const [choice, setChoice] = useState<{session?: AcademicSession}>();
  const session = choice ? choice.session : activeSession(sessions);
  return {
    session,
    /** the payer has chosen, if only to name no year */
    hasChosen: !!choice,
    /** the year to ask for: without a choice the student's current one */
    year: session?.id ?? academicyearid,
    chooseSession: (chosen: AcademicSession | undefined) => setChoice({session: chosen}),
  };
};
