import {useState, type ReactNode} from 'react';
import {Pressable, StyleSheet, Text} from 'react-native';

import {sectionName} from '@/lib/sectionName';
import {texts} from '@/styling/texts';

import {ChoiceList} from './ChoiceList';
import {ChoiceMark} from './ChoiceMark';
import {ChoicePopup} from './ChoicePopup';

export type MarkedChoice = {
  isSelected?: boolean;
  name?: string;
  fullname?: string;
  designation?: string;
};

type MultipleChoicePopupProps = {
  visible: boolean;
  title?: string;
  transparent?: boolean;
  flatListData?: readonly MarkedChoice[] | null;
  isShowFullName?: boolean;
  isShowSubTitle?: boolean;
  allSelected: (selected: boolean) => void;
  onPressFlatlist: (index: number) => void;
  onCancelButton: () => void;
  /** With it the ticks count from "APPLY" on, one by one; the cross only closes. */
  onApply?: () => void;
  /** stands in the place of a list without rows */
  empty?: ReactNode;
};

/** Starts ticked when every row is; after that only a tap on it changes it. */
const SelectAll = ({
  rows,
  allSelected,
}: {
  rows: readonly MarkedChoice[];
  allSelected: (selected: boolean) => void;
}) => {
  const [isOn, setIsOn] = useState(() => rows.every(({isSelected}) => isSelected !== false));
  const flip = () => {
    setIsOn(!isOn);
    allSelected(!isOn);
  };
  return (
    <Pressable role="checkbox" aria-checked={isOn} onPress={flip} style={styles.all}>
      <ChoiceMark chosen={isOn} multiple />
      <Text style={texts.name}>{isOn ? 'Unselect all' : 'Select all'}</Text>
    </Pressable>
  );
};

/** A check list; the owner keeps the rows with their marks and hides the pop-up. */
export const MultipleChoicePopup = ({
  visible,
  title,
  flatListData,
  isShowFullName,
  isShowSubTitle,
  allSelected,
  onPressFlatlist,
  onCancelButton,
  onApply,
  empty,
}: MultipleChoicePopupProps) => {
  const rows = flatListData ?? [];
  return (
    <ChoicePopup visible={visible} title={title} maxHeight={400} onCancelButton={onCancelButton}>
      {empty && !rows.length ? (
        empty
      ) : (
        <>
          {!onApply && <SelectAll rows={rows} allSelected={allSelected} />}
          <ChoiceList
            multiple
            choices={rows}
            isChosen={({isSelected}) => isSelected === true}
            onChoose={(_, index) => onPressFlatlist(index)}
            label={isShowFullName ? sectionName : undefined}
            detail={({designation}) => (isShowSubTitle ? designation : undefined)}
            onApply={onApply ?? onCancelButton}
            applyTitle={onApply ? 'APPLY' : 'Select'}
          />
        </>
      )}
    </ChoicePopup>
  );
};

const styles = StyleSheet.create({
  all: {flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 48, paddingHorizontal: 24},
});
