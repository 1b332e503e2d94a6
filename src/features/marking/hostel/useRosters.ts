import {useState} from 'react';

import {briefly} from '@/components/forms/settling';
import {useLastRequest} from '@/components/states/useLastRequest';
import type {HostelStudentAttendance} from '@/contract/marking';

import {studentsOf, type HostelRecord} from './hostelService';

type Roster = readonly HostelStudentAttendance[];

/** A roster that takes longer, in ms, keeps no other one waiting. */
const rosterTimeout = 5000;

const keyOf = ({date, hostelid, floorid, frequencyid}: HostelRecord) =>
  [date, hostelid, floorid, frequencyid].join('|');

/**
 * Who is marked how in each record of a day: the school sends no counts with them. Their rosters load one
 * after the other; one that did not arrive is undefined.
 */
export const useRosters = () => {
  const [rosters, setRosters] = useState<Record<string, Roster | undefined>>({});
  const begin = useLastRequest();

  const load = async (records: readonly HostelRecord[]) => {
    const counts = begin();
    const loadOne = async (record: HostelRecord) => {
      const roster = await studentsOf(record, 'view').catch(() => undefined);
      if (counts()) {
        setRosters(before => ({...before, [keyOf(record)]: roster}));
      }
    };
    for (const record of records) {
      await briefly(loadOne(record), rosterTimeout);
      if (!counts()) {
        return;
      }
    }
  };
  return {load, rosterOf: (record: HostelRecord) => rosters[keyOf(record)]};
};
