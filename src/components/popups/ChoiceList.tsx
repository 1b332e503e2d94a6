import {useState} from 'react';
import {
  FlatList,
  Pressable,
  StyleSheet,
  Text,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {ChoiceMark} from './ChoiceMark';

type ChoiceRowProps = {
  name?: string;
  /** A second, smaller line. */
  detail?: string;
  /** left out for what acts at once, which has no mark */
  chosen?: boolean;
  /** A tick box instead of a radio mark. */
  multiple?: boolean;
  onPress: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
};

/** One of them, for a page that scrolls as a whole. */
export const ChoiceRow = ({name, detail, chosen, multiple, ...touch}: ChoiceRowProps) => (
  <Pressable
    role={chosen === undefined ? 'button' : multiple ? 'checkbox' : 'radio'}
    aria-checked={chosen}
    {...touch}
    style={({pressed}) => [styles.row, (chosen || pressed) && styles.marked]}
  >
    <View style={styles.texts}>
      <Text style={texts.body}>{name}</Text>
      {!!detail && <Text style={texts.small}>{detail}</Text>}
    </View>
    {chosen !== undefined && <ChoiceMark chosen={chosen} multiple={multiple} />}
  </Pressable>
);

type ChoiceListProps<Item> = {
  choices: readonly Item[];
  /** without it the rows are actions */
  isChosen?: (item: Item, index: number) => boolean;
  onChoose: (item: Item, index: number) => void;
  /** Tick boxes instead of radio marks. */
  multiple?: boolean;
  label?: (item: Item) => string | undefined;
  /** A second, smaller line. */
  detail?: (item: Item) => string | undefined;
  /** With it, a button below the rows takes the choice over. */
  onApply?: () => void;
  applyTitle?: string;
  style?: StyleProp<ViewStyle>;
};

const nameOf = (item: unknown) => {
  const {name} = (item ?? {}) as {name?: unknown};
  return name === undefined || name === null ? '' : String(name);
};

const padding = 10;
const distance = 8;

/** Rows that don't all fit stand so far apart that the last one in sight is cut in its middle: more follow. */
const distanceIn = (room: number, length: number, row: number) => {
  const whole = Math.floor((room - padding - row / 2) / (row + distance));
  return row && whole > 0 && length > room + 1
    ? (room - padding - row / 2) / whole - row
    : distance;
};

/** Rows to choose from, with a radio mark or a tick box each; the owner keeps what is chosen. */
export const ChoiceList = <Item,>({
  choices,
  isChosen,
  onChoose,
  multiple,
  label = nameOf,
  detail,
  onApply,
  applyTitle = 'Apply',
  style,
}: ChoiceListProps<Item>) => {
  const [room, setRoom] = useState(0);
  const [row, setRow] = useState(0);
  const [length, setLength] = useState(0);
  const gap = distanceIn(room, length, row);
  return (
    <>
      <FlatList
        data={choices}
        extraData={isChosen}
        keyExtractor={(_, index) => String(index)}
        role={multiple || !isChosen ? undefined : 'radiogroup'}
        initialNumToRender={14}
        keyboardShouldPersistTaps="handled"
        style={[styles.list, style]}
        contentContainerStyle={{padding, gap}}
        onLayout={({nativeEvent}) => setRoom(nativeEvent.layout.height)}
        onContentSizeChange={(_, height) => setLength(height)}
        renderItem={({item, index}) => (
          <ChoiceRow
            name={label(item)}
            detail={detail?.(item)}
            chosen={isChosen?.(item, index)}
            multiple={multiple}
            onPress={() => onChoose(item, index)}
            onLayout={index ? undefined : ({nativeEvent}) => setRow(nativeEvent.layout.height)}
          />
        )}
      />
      {onApply && (
        <PrimaryButton buttonTitle={applyTitle} onPress={onApply} buttonStyle={styles.apply} />
      )}
    </>
  );
};

const styles = StyleSheet.create({
  list: {flexGrow: 0, flexShrink: 1},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingVertical: 8,
    paddingHorizontal: 14,
    gap: 12,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: `${Colors.primary}80`,
    backgroundColor: Colors.tint,
  },
  marked: {borderColor: Colors.primary, backgroundColor: `${Colors.primary}33`},
  texts: {flex: 1},
  apply: {height: 44, marginHorizontal: 10, marginBottom: 10, borderRadius: 10},
});
