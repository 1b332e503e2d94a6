import {View} from 'react-native';

import {MultipleChoicePopup} from '@/components/popups/MultipleChoicePopup';
import {SingleChoicePopup} from '@/components/popups/SingleChoicePopup';
import {sameId} from '@/components/text/sameId';
import type {Choice, Id} from '@/contract/common';

import type {FieldState} from './FieldFrame';
import {PickField} from './PickField';
import {usePicking} from './usePicking';

type Common<Row> = FieldState & {
  data?: readonly Row[] | null;
  /** what has to be chosen before, as "Select Class": an alert says so in place of the list */
  notYet?: string;
  /** stands above the choices */
  popupTitle?: string;
};

type SingleProps<Row> = Common<Row> & {
  selectedValue?: {id?: Id; name?: string} | null;
  setSelectedValue: (choice: Row) => void;
};

/** One of a list, chosen in a pop-up. It takes what a `DropdownSelect` takes. */
export const ChoiceField = <Row extends Choice>({
  data,
  notYet,
  popupTitle,
  selectedValue,
  setSelectedValue,
  ...field
}: SingleProps<Row>) => {
  const {isOpen, open, close} = usePicking(notYet);
  return (
    <View>
      <PickField {...field} value={selectedValue?.name} onPress={open} />
      <SingleChoicePopup
        visible={isOpen}
        title={popupTitle}
        flatListData={data}
        selectedItem={selectedValue?.id}
        onPressFlatlist={choice => {
          close();
          setSelectedValue(choice);
        }}
        onCancelButton={close}
      />
    </View>
  );
};

type MultipleProps<Row> = Common<Row> & {
  selectedValue: readonly Row[];
  setSelectedValue: (choices: Row[]) => void;
};

/** Several of a list, ticked in a pop-up. */
export const MultipleChoiceField = <Row extends Choice>({
  data,
  notYet,
  popupTitle,
  selectedValue,
  setSelectedValue,
  ...field
}: MultipleProps<Row>) => {
  const {isOpen, open, close} = usePicking(notYet);
  const rows = data ?? [];
  const isChosen = ({id}: Row) => selectedValue.some(chosen => sameId(chosen.id, id));
  const flip = (row?: Row) =>
    setSelectedValue(rows.filter(each => isChosen(each) !== (each === row)));
  return (
    <View>
      <PickField {...field} value={selectedValue.map(({name}) => name).join(', ')} onPress={open} />
      <MultipleChoicePopup
        visible={isOpen}
        title={popupTitle}
        flatListData={rows.map(row => ({...row, isSelected: isChosen(row)}))}
        allSelected={isAll => setSelectedValue(isAll ? [...rows] : [])}
        onPressFlatlist={index => flip(rows[index])}
        onCancelButton={close}
      />
    </View>
  );
};
