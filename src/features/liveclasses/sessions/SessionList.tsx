import {useState} from 'react';

import noClasses from '@/Assets/Images/E-connect/EconnectNDF.png';
import {ListBody, type ListBodyProps} from '@/components/states/ListBody';
import type {Id} from '@/contract/common';
import type {StaffSessionRecord} from '@/contract/liveclasses';

import {SessionCard} from './SessionCard';

type Props = Omit<ListBodyProps<StaffSessionRecord>, 'renderRow'> & {
  liveIds?: readonly Id[];
  /** The cards begin with their whole text. */
  startsUnfolded?: boolean;
  onJoin: (session: StaffSessionRecord) => unknown;
  onActions?: (session: StaffSessionRecord) => void;
};

const empty = {
  imgSource: noClasses,
  heading: 'No Data Found',
  subheading: 'What you are looking for has not been added yet , so please check back soon',
};

/** The sessions of one tab. */
export const SessionList = ({
  liveIds = [],
  startsUnfolded = false,
  onJoin,
  onActions,
  ...list
}: Props) => {
  // By id, so that a refresh leaves open what somebody reads.
  const [flipped, setFlipped] = useState<readonly string[]>([]);
  const flip = (id: string) =>
    setFlipped(flipped.includes(id) ? flipped.filter(each => each !== id) : [...flipped, id]);
  return (
    <ListBody
      busyTitle="Loading"
      empty={empty}
      {...list}
      extraData={[flipped, liveIds]}
      keyExtractor={({id}) => String(id)}
      renderRow={(session, index) => (
        <SessionCard
          session={session}
          index={index}
          isLive={liveIds.includes(session.id)}
          isUnfolded={flipped.includes(String(session.id)) !== startsUnfolded}
          onFold={() => flip(String(session.id))}
          onJoin={() => void onJoin(session)}
          onActions={onActions && (() => onActions(session))}
        />
      )}
    />
  );
};
