/*
 * Shows a list of choices as radio buttons under a head that folds it. The screen owns the choice:
 * a tap hands the whole row to setSelectedValue, and the check mark moves only when a new
 * selectedValue comes back. Only the folding is state in here. With no rows, the load decides what
 * stands in their place: busy comes before failure, and a failure offers a reload. Rows that are
 * there hide both.
 */
import {useState} from 'react';
import {
  Image,
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
} from 'react-native';

import arrowIcon from '@/Assets/Images/arrow-down-dark-icon.png';
import checkedIcon from '@/Assets/Images/checked-mix-icon.png';
import uncheckedIcon from '@/Assets/Images/square-theme-icon.png';
import type {ChoicesLoad} from '@/components/popups/NoChoices';
import {LinkText} from '@/components/text/LinkText';
import {LiveText} from '@/components/text/LiveText';
import type {Choice, Id} from '@/contract/common';
import {sameId} from '@/lib/sameId';
import {shade} from '@/styling/schoolColour';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {box, FieldFrame, useFieldNames, type FieldState} from './FieldFrame';

type Props<Row extends Choice> = FieldState & {
  data?: readonly Row[] | null;
  /** how the loading of `data` is doing */
  load?: ChoicesLoad;
  /**
   * Only the id is read, to find the row to mark; the head never shows the chosen name.
   */
  selectedValue?: {id?: Id} | null;
  setSelectedValue: (choice: Row) => void;
};

/** Room for three rows and a part of the next, which shows that more follow; a row grows with its letters. */
const useRoom = () => {
  // At a fontScale of 1 a row counts as max(44, 20 + 24) = 44, which gives 149.6 in all; at 2 it
  // counts as 68, which gives 231.2. Below 1 the 44 holds, in step with the minHeight of a row.
  const {fontScale} = useWindowDimensions();
  return 3.4 * Math.max(44, 20 + 24 * fontScale);
};

/** In the place of the choices: they are under way, can be asked for again, or there are none. */
const Nothing = ({load}: {load?: ChoicesLoad}) =>
  load?.busy ? (
    <LiveText style={styles.busy}>Loading...</LiveText>
  ) : load?.failure ? (
    <LinkText
      text="Try Again"
      role="button"
      onPress={() => void load.reload()}
      style={styles.again}
    />
  ) : (
    <View style={styles.nothing} />
  );

/** A labelled list that folds, with one choice. The head keeps its text; the check mark shows the choice. */
export const DropdownSelect = <Row extends Choice>({
  label,
  data,
  load,
  selectedValue,
  setSelectedValue,
  placeholder = 'Select from below',
  isError,
  errorText,
  isRequired,
}: Props<Row>) => {
  const choices = data ?? [];
  // Starts unfolded, and a choice doesn't fold it: only a tap on the head does.
  const [isOpen, setIsOpen] = useState(true);
  const maxHeight = useRoom();
  const state = {label, isError, errorText, isRequired};
  // An id of 0 is a choice, as String(0) is "0"; a plain truth test would drop it. A missing or
  // null id leaves the placeholder pale.
  const hasChoice = String(selectedValue?.id ?? '') !== '';
  // `state` goes to the frame as well and has no placeholder, so it is added here, where it names
  // the field that has no label.
  const {errorId, names} = useFieldNames({...state, placeholder});
  return (
    <FieldFrame {...state} errorId={errorId} isTight labelSpacing={-0.42}>
      <Pressable
        {...names}
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={[box.plain, styles.head, isOpen && styles.openHead]}
      >
        <Text style={[styles.text, {opacity: hasChoice ? 1 : 0.4}]}>{placeholder}</Text>
        <Image
          source={arrowIcon}
          resizeMode="contain"
          style={[styles.arrow, isOpen && styles.turned]}
        />
      </Pressable>
      {isOpen && (
        <ScrollView
          nestedScrollEnabled
          // With the keyboard of another field open, a tap on a choice means the choice.
          keyboardShouldPersistTaps="handled"
          accessibilityRole="radiogroup"
          accessibilityLabel={label}
          style={[styles.list, {maxHeight}]}
        >
          {choices.map(choice => {
            const isChosen = sameId(choice.id, selectedValue?.id);
            return (
              <Pressable
                key={choice.id}
                accessibilityRole="radio"
                aria-checked={isChosen}
                onPress={() => setSelectedValue(choice)}
                style={styles.row}
              >
                <Text style={styles.text}>{choice.name}</Text>
                <Image
                  source={isChosen ? checkedIcon : uncheckedIcon}
                  resizeMode="contain"
                  style={styles.mark}
                />
              </Pressable>
            );
          })}
          {!choices.length && <Nothing load={load} />}
        </ScrollView>
      )}
    </FieldFrame>
  );
};

/**
 * Worked out once, when the module loads, and shared by head and list so that they look like one
 * box.
 */
const openBackground = shade('#FAFDFF');

/**
 * openHead gives up its bottom border and lower corners, and the list has no top border, so the
 * two join without a line between them. openHead has to stay after box.plain in the style array,
 * as it overrides border and fill from there.
 */
const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingVertical: 10,
    paddingHorizontal: 15,
  },
  openHead: {
    borderColor: Colors.primary,
    borderBottomWidth: 0,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
    backgroundColor: openBackground,
  },
  arrow: {width: 14, height: 14},
  turned: {transform: [{rotate: '180deg'}]},
  list: {
    flexGrow: 0,
    paddingHorizontal: 15,
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: Colors.primary,
    borderBottomLeftRadius: 6,
    borderBottomRightRadius: 6,
    backgroundColor: openBackground,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 44,
    paddingTop: 5,
    paddingBottom: 15,
  },
  text: {...texts.body, flexShrink: 1},
  mark: {width: 18, height: 18},
  nothing: {height: 8},
  again: {alignSelf: 'flex-start', marginVertical: 0},
  busy: {...texts.body, paddingVertical: 10, color: Colors.quietText},
});
