import {useEffect, useRef, useState} from 'react';

import {ShowAlert} from '@/components/popups/ShowAlert';
import {reasonOf} from '@/components/states/failureText';
import {present} from '@/components/states/present';
import type {Id} from '@/contract/common';
import type {SubActivityRow} from '@/contract/progress';
import {useStudent} from '@/Store/people';

import {fetchSubDetails} from '../results/resultService';

/** Loads one subject's marks at a tap. The last tap counts; none does once the screen is closed. */
export const useSubActivities = () => {
  const {studentprofileid, academicyearid, studentid} = useStudent();
  const turn = useRef(0);
  const [asked, setAsked] = useState<Id>();
  const [rows, setRows] = useState<SubActivityRow[]>([]);
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => () => void turn.current++, []);

  const open = async (activityid: Id) => {
    const mine = ++turn.current;
    setAsked(activityid);
    const finish = (step: () => void) => {
      if (mine === turn.current) {
        setAsked(undefined);
        step();
      }
    };
    try {
      const reply = await fetchSubDetails(studentprofileid, academicyearid, studentid, activityid);
      const found = present(reply.data?.modalboxdata);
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
