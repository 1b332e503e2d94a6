import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import searchIcon from '@/Assets/Images/searchIcon.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {TextField} from '@/components/forms/TextField';

type Props = {
  isOpen: boolean;
  setIsOpen: (isOpen: boolean) => void;
  /** what was typed before the line was closed; without it the field begins empty */
  value?: string;
  onChangeText: (text: string) => void;
  placeholder?: string;
  /** the field takes the keyboard as soon as it is there */
  autoFocus?: boolean;
  /** stands there while the field is closed: a title, a filter */
  children: ReactNode;
};

/** The line under the header of a staff list: a title or filter, or in its place the search field. */
export const SearchLine = ({isOpen, setIsOpen, value, children, ...field}: Props) => (
  <View style={styles.line}>
    <View style={[styles.room, !isOpen && styles.start]}>
      {isOpen ? (
        <TextField {...field} role="searchbox" returnKeyType="search" defaultValue={value} />
      ) : (
        children
      )}
    </View>
    <PictureButton
      name={isOpen ? 'Close search' : 'Search'}
      source={searchIcon}
      onPress={() => setIsOpen(!isOpen)}
    />
  </View>
);

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 64,
    paddingTop: 8,
    paddingHorizontal: 16,
  },
  room: {flex: 1},
  start: {alignItems: 'flex-start'},
});
