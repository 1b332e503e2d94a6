import {useState, type ComponentProps} from 'react';

import noRemarks from '@/Assets/Images/remarkNoDataFound.png';
import noStaffRemarks from '@/Assets/Images/Remarks/CommonIcon/empty_remarks.png';
import {ChoiceFilterSheet} from '@/components/popups/ChoiceFilterSheet';
import {ListBody} from '@/components/states/ListBody';
import type {RemarkRecord} from '@/contract/progress';

import {RemarkCard} from './RemarkCard';

export type RemarkKind = '' | 'Positive' | 'Negative';

const kinds = [
  {name: 'Positive', value: 'Positive'},
  {name: 'Negative', value: 'Negative'},
] as const;
const subheading = 'What you are looking for has not been added yet , so please check back soon';

const looks = {
  student: {
    title: 'Sort by',
    choices: [{name: 'All', value: ''}, ...kinds],
    empty: {imgSource: noRemarks, heading: 'Student Remarks Not Found', subheading},
  },
  staff: {
    title: 'Filter',
    choices: [...kinds, {name: 'Both', value: ''}],
    empty: {imgSource: noStaffRemarks, heading: 'Remarks Not Found!', subheading},
  },
} as const;

type Props = Pick<ComponentProps<typeof ListBody>, 'busy' | 'failure' | 'reload'> & {
  rows: readonly RemarkRecord[] | undefined;
  look: keyof typeof looks;
  isFiltering: boolean;
  toggleFilter: () => void;
  /** for a screen that names the chosen kind */
  onKind?: (kind: RemarkKind) => void;
};

/** Remarks with their filter; the screen has the icon or button that opens it. */
export const RemarkList = ({rows, look, isFiltering, toggleFilter, onKind, ...load}: Props) => {
  const [kind, setKind] = useState<RemarkKind>('');
  const {title, choices, empty} = looks[look];
  const all = rows ?? [];
  return (
    <>
      <ListBody
        {...load}
        rows={kind ? all.filter(({remarktype}) => remarktype === kind) : all}
        hasRows={all.length > 0}
        sought={kind}
        renderRow={remark => <RemarkCard remark={remark} isStaff={look === 'staff'} />}
        empty={empty}
      />
      <ChoiceFilterSheet<RemarkKind>
        title={title}
        isModalVisible={isFiltering}
        toggleModal={toggleFilter}
        choices={choices}
        hasReset={false}
        setFilter={next => {
          setKind(next);
          onKind?.(next);
        }}
      />
    </>
  );
};
