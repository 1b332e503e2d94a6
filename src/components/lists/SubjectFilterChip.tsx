/*
 * Draws a subject as a pill that acts as a checkbox. The selection lives in the component's own
 * state, starts empty, and is passed to the caller on a tap.
 */
import {useState} from 'react';
import {Pressable, StyleSheet, Text} from 'react-native';

import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

type Props = {item: {name: string}; setSelectedFilters: (names: string[]) => void};

/** A subject to filter by; it hands over the names that are selected after each tap. */
export const SubjectFilterChip = ({item: {name}, setSelectedFilters}: Props) => {
  const [selected, setSelected] = useState<string[]>([]);
  const isSelected = selected.includes(name);
  // For `Maths`, the first tap turns `[]` into `['Maths']` and the second turns it back into `[]`.
  // The caller gets `names` and not `selected`, which keeps its old value until the next render.
  const toggle = () => {
    const names = isSelected ? selected.filter(one => one !== name) : [...selected, name];
    setSelected(names);
    setSelectedFilters(names);
  };
  return (
    <Pressable
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      hitSlop={4}
      onPress={toggle}
      style={[styles.chip, isSelected && styles.selected]}
    >
      <Text style={[texts.fact, isSelected && {color: Colors.white}]}>{name}</Text>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  chip: {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    minHeight: 36,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: Colors.primary,
    backgroundColor: Colors.tint,
  },
  selected: {backgroundColor: Colors.primary},
});
