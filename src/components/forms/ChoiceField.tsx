import {useState} from 'react';
import {View} from 'react-native';

import {MultipleChoicePopup} from '@/components/popups/MultipleChoicePopup';
import {NoChoices, type ChoicesLoad} from '@/components/popups/NoChoices';
import {SingleChoicePopup} from '@/components/popups/SingleChoicePopup';
import type {Choice, Id} from '@/contract/common';
import {sectionName} from '@/lib/sectionName';

import type {FieldState} from './FieldFrame';
import {PickField} from './PickField';
import {usePicking} from './usePicking';

type Common<Row> = FieldState & {
  data?: readonly Row[] | null;
  /** how the loading of `data` is doing; `useChoices` gives both */
  load?: ChoicesLoad;
  /** what an empty list says */
  none?: string;
  /** what has to be chosen before, as "Select Class": an alert says so in place of the list */
  notYet?: string;
  /** stands above the choices */
  popupTitle?: string;
  /** for sections: every class has an "A" */
  isShowFullName?: boolean;
};

/** The pop-up of a field, whose list is asked for again at a tap when it could not be loaded. */
const useList = (notYet?: string, load?: ChoicesLoad) => {
  const {isOpen, open, close} = usePicking(notYet);
  const openList = () => {
    if (load?.failure && !notYet) {
      void load.reload();
    }
    open();
  };
  return {isOpen, open: openList, close};
};

type SingleProps<Row> = Common<Row> & {
  selectedValue?: {id?: Id; name?: string; fullname?: string} | null;
  setSelectedValue: (choice: Row) => void;
};

/** One of a list, chosen in a pop-up. It takes what a `DropdownSelect` takes. */
export const ChoiceField = <Row extends Choice>({
  data,
  load,
  none,
  notYet,
  popupTitle,
  isShowFullName,
  selectedValue,
  setSelectedValue,
  ...field
}: SingleProps<Row>) => {
  const {isOpen, open, close} = useList(notYet, load);
  const {name} = selectedValue ?? {};
  return (
    <View>
      <PickField
        {...field}
        value={isShowFullName ? sectionName(selectedValue ?? {}) : name}
        onPress={open}
      />
      <SingleChoicePopup
        visible={isOpen}
        title={popupTitle}
        flatListData={data ?? []}
        isShowFullName={isShowFullName}
        empty={<NoChoices load={load} none={none} />}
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
  /** The ticks count from "APPLY" on. The cross leaves them as they are for the next time, uncounted. */
  withApply?: boolean;
  /** for staff: the designation under the name */
  isShowSubTitle?: boolean;
  /** hears of the list's closing, with what is chosen then */
  onClosed?: (choices: readonly Row[]) => void;
};

/** More names than a field shows, or than anybody wants to hear. */
const mostNamed = 30;

const idsOf = (rows: readonly Choice[]) => rows.map(({id}) => id).join();

/** Several of a list, ticked in a pop-up. */
export const MultipleChoiceField = <Row extends Choice & {fullname?: string}>({
  data,
  load,
  none,
  notYet,
  popupTitle,
  isShowFullName,
  isShowSubTitle,
  selectedValue,
  setSelectedValue,
  withApply = false,
  onClosed,
  ...field
}: MultipleProps<Row>) => {
  const {isOpen, open, close} = useList(notYet, load);
  // A row that the school lists twice counts once.
  const rows = [...new Map((data ?? []).map(row => [String(row.id), row])).values()];
  const chosenIds = idsOf(selectedValue);
  // Ticks on their way to "APPLY" end with the choice that they began with: a new class starts anew.
  const [draft, setDraft] = useState({from: chosenIds, ticked: selectedValue});
  const ticked = withApply && draft.from === chosenIds ? draft.ticked : selectedValue;
  // A whole school can be ticked.
  const tickedIds = new Set(ticked.map(({id}) => String(id)));
  const isTicked = ({id}: Row) => tickedIds.has(String(id));
  const tick = (choices: Row[]) =>
    withApply ? setDraft({from: chosenIds, ticked: choices}) : setSelectedValue(choices);
  const closeWith = (choices: readonly Row[]) => {
    close();
    onClosed?.(choices);
  };
  const apply = () => {
    const choices = rows.filter(isTicked);
    setDraft({from: idsOf(choices), ticked: choices});
    setSelectedValue(choices);
    closeWith(choices);
  };
  const names = selectedValue
    .slice(0, mostNamed)
    .map(isShowFullName ? sectionName : ({name}) => name);
  if (selectedValue.length > mostNamed) {
    names.push('...');
  }
  return (
    <View>
      <PickField {...field} value={names.join(', ')} onPress={open} />
      <MultipleChoicePopup
        visible={isOpen}
        title={popupTitle}
        flatListData={rows.map(row => ({...row, isSelected: isTicked(row)}))}
        isShowFullName={isShowFullName}
        isShowSubTitle={isShowSubTitle}
        empty={<NoChoices load={load} none={none} />}
        allSelected={isAll => tick(isAll ? [...rows] : [])}
        onPressFlatlist={index => tick(rows.filter(row => isTicked(row) !== (row === rows[index])))}
        onApply={withApply ? apply : undefined}
        onCancelButton={() => closeWith(selectedValue)}
      />
    </View>
  );
};
