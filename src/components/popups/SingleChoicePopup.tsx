import type {ReactNode} from 'react';

import type {Choice, Id} from '@/contract/common';
import {sameId} from '@/lib/sameId';
import {sectionName} from '@/lib/sectionName';

import {ChoiceList} from './ChoiceList';
import {ChoicePopup} from './ChoicePopup';

type SingleChoicePopupProps<Item extends Partial<Choice>> = {
  visible: boolean;
  title?: string;
  transparent?: boolean;
  flatListData?: readonly Item[] | null;
  selectedItem?: Id | null;
  /** for sections: every class has an "A" */
  isShowFullName?: boolean;
  /** stands in the place of a list without rows */
  empty?: ReactNode;
  onPressFlatlist: (item: Item, index: number) => void;
  onCancelButton: () => void;
};

/** A list of named choices; the owner stores the tapped one and hides the pop-up. */
export const SingleChoicePopup = <Item extends Partial<Choice>>({
  visible,
  title,
  flatListData,
  selectedItem,
  isShowFullName,
  empty,
  onPressFlatlist,
  onCancelButton,
}: SingleChoicePopupProps<Item>) => (
  <ChoicePopup visible={visible} title={title} maxHeight={300} onCancelButton={onCancelButton}>
    {empty && !flatListData?.length ? (
      empty
    ) : (
      <ChoiceList
        choices={flatListData ?? []}
        isChosen={({id}) => sameId(id, selectedItem)}
        onChoose={onPressFlatlist}
        label={isShowFullName ? sectionName : undefined}
      />
    )}
  </ChoicePopup>
);
