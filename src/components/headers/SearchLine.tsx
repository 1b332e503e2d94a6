import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import closeIcon from '@/Assets/Images/CommonIcon/close.png';
import searchIcon from '@/Assets/Images/searchIcon.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {TextField} from '@/components/forms/TextField';
import {Colors} from '@/styling/variables';

type Props = {
  isOpen: boolean;
  setIsOpen: (isOpen: boolean) => void;
  /** without it the field keeps its text by itself */
  value?: string;
  onChangeText: (text: string) => void;
  placeholder?: string;
  /** the field takes the keyboard as soon as it is there */
  autoFocus?: boolean;
  /** a button that stays beside the open field: a filter, an order */
  button?: ReactNode;
  /** a title, which gives way to the field */
  children?: ReactNode;
};

/** The line under the header of a staff list: a title or a button, and the search field. */
export const SearchLine = ({isOpen, setIsOpen, button, children, ...field}: Props) => (
  <View style={styles.line}>
    <View style={[styles.room, button ? styles.row : !isOpen && styles.start]}>
      {button}
      {isOpen ? (
        <View style={!!button && styles.rest}>
          <TextField {...field} role="searchbox" returnKeyType="search" />
        </View>
      ) : (
        children
      )}
    </View>
    {isOpen ? (
      <PictureButton
        name="Close search"
        source={closeIcon}
        size={20}
        tintColor={Colors.blue}
        onPress={() => setIsOpen(false)}
      />
    ) : (
      <PictureButton name="Search" source={searchIcon} onPress={() => setIsOpen(true)} />
    )}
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
  // with large letters or a long filter, the field stands under the button
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8},
  rest: {flexGrow: 1, flexBasis: 120},
});
