import {Pressable, StyleSheet, Text, View} from 'react-native';

import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';
import {Colors} from '@/styling/variables';

type Props<Item> = {
  choices: readonly Item[];
  isChosen: (item: Item, index: number) => boolean;
  onChoose: (item: Item, index: number) => void;
  /** several can be chosen */
  multiple?: boolean;
  /** without it, the item itself or its `name` */
  label?: (item: Item) => string | undefined;
  columns?: 2 | 3 | 4;
};

const nameOf = (item: unknown) => {
  const name = typeof item === 'object' ? (item as {name?: unknown} | null)?.name : item;
  return name === undefined || name === null ? '' : String(name);
};

/** Short names in columns to choose from: months, classes, years. The owner keeps what is chosen. */
export const ChipGrid = <Item,>({
  choices,
  isChosen,
  onChoose,
  multiple,
  label = nameOf,
  columns = 3,
}: Props<Item>) => {
  const across = useLargeLetters() ? 2 : columns;
  return (
    <View role={multiple ? undefined : 'radiogroup'} style={styles.grid}>
      {choices.map((item, index) => {
        const chosen = isChosen(item, index);
        return (
          <View key={index} style={{width: `${100 / across}%`, padding: 4}}>
            <Pressable
              role={multiple ? 'checkbox' : 'radio'}
              aria-checked={chosen}
              onPress={() => onChoose(item, index)}
              style={({pressed}) => [
                styles.chip,
                chosen && styles.chosen,
                pressed && styles.pressed,
              ]}
            >
              <Text
                numberOfLines={2}
                adjustsFontSizeToFit
                maxFontSizeMultiplier={1.6}
                style={[texts.fact, styles.name, chosen && styles.chosenName]}
              >
                {label(item)}
              </Text>
            </Pressable>
          </View>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', margin: -4},
  chip: {
    flexGrow: 1,
    minHeight: 44,
    justifyContent: 'center',
    paddingVertical: 3,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: `${Colors.primary}33`,
    backgroundColor: Colors.tint,
  },
  chosen: {borderColor: Colors.secondary, backgroundColor: Colors.secondary},
  pressed: {opacity: 0.7},
  name: {textAlign: 'center'},
  chosenName: {color: Colors.white},
});
