import {StyleSheet, Text, View} from 'react-native';

import filterIcon from '@/Assets/Images/filterSecondaryIcon.png';
import searchIcon from '@/Assets/Images/searchIcon.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import type {MailFilter} from './mailFilter';

type Props = {
  /** what it says without a filter */
  allMails: string;
  filter: MailFilter;
  /** without them the actions stand in the bar above */
  onFilter?: () => void;
  onSearch?: () => void;
};

/** The line over a mailbox's tabs: which mails are shown, and for staff the search and the filter. */
export const MailBoxLine = ({allMails, filter, onFilter, onSearch}: Props) => (
  <View style={styles.line}>
    <Text accessibilityRole="header" style={styles.title}>
      {filter ? `${filter} Mails` : allMails}
    </Text>
    {onFilter && (
      <View>
        <PictureButton
          name="Filter"
          source={filterIcon}
          size={22}
          tintColor={Colors.primary}
          onPress={onFilter}
        />
        {!!filter && <View style={styles.dot} />}
      </View>
    )}
    {onSearch && (
      <PictureButton name="Open search" source={searchIcon} size={22} onPress={onSearch} />
    )}
  </View>
);

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 22,
    paddingTop: 14,
    paddingHorizontal: 16,
  },
  title: {...texts.heading, flex: 1},
  dot: {
    position: 'absolute',
    top: -3,
    right: -3,
    width: 9,
    height: 9,
    borderRadius: 5,
    backgroundColor: '#e5322d',
  },
});
