import {sameId} from '@/components/text/sameId';
import type {Choice, Id} from '@/contract/common';

import {ChoiceList} from './ChoiceList';
import {ChoicePopup} from './ChoicePopup';

type SingleChoicePopupProps<Item extends Partial<Choice>> = {
  visible: boolean;
  title?: string;
  transparent?: boolean;
  flatListData?: readonly Item[] | null;
  selectedItem?: Id | null;
  onPressFlatlist: (item: Item, index: number) => void;
  onCancelButton: () => void;
};

/** A list of named choices; the owner stores the tapped one and hides the pop-up. */
export const SingleChoicePopup = <Item extends Partial<Choice>>({
  visible,
  title,
  flatListData,
  selectedItem,
  onPressFlatlist,
  onCancelButton,
}: SingleChoicePopupProps<Item>) => (
  <ChoicePopup visible={visible} title={title} maxHeight={300} onCancelButton={onCancelButton}>
    <ChoiceList
      choices={flatListData ?? []}
      isChosen={({id}) => sameId(id, selectedItem)}
      onChoose={onPressFlatlist}
    />
  </ChoicePopup>
);
