import {useState} from 'react';

import {ShowAlert} from '@/components/popups/ShowAlert';
import {useLastRequest} from '@/components/states/useLastRequest';
import type {Id} from '@/contract/common';
import type {SubActivityRow} from '@/contract/progress';
import {reasonOf} from '@/lib/failureText';
import {useStudent} from '@/Store/people';

import {fetchSubDetails} from '../results/resultService';

/** Loads one subject's marks at a tap. */
export const useSubActivities = () => {
  const {studentprofileid, academicyearid, studentid} = useStudent();
  const begin = useLastRequest();
  const [asked, setAsked] = useState<Id>();
  const [rows, setRows] = useState<SubActivityRow[]>([]);
  const [isOpen, setIsOpen] = useState(false);

  const open = async (activityid: Id) => {
    const counts = begin();
    setAsked(activityid);
    const finish = (step: () => void) => {
      if (counts()) {
        setAsked(undefined);
        step();
      }
    };
    try {
      const reply = await fetchSubDetails(studentprofileid, academicyearid, studentid, activityid);
      const found = reply.data?.modalboxdata ?? [];
      finish(() => {
        setRows(found);
        setIsOpen(found.length > 0);
        if (!found.length) {
          ShowAlert('No Data Found');
        }
      });
    } catch (failure) {
      finish(() => ShowAlert(reasonOf(failure)));
    }
  };
  return {open, asked, table: {rows, isOpen, onClose: () => setIsOpen(false)}};
};
