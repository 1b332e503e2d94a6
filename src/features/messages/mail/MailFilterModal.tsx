import {useState} from 'react';
import {Image, StyleSheet, Text, View} from 'react-native';

import filterIcon from '@/Assets/Images/CommonIcon/filter.png';
import {BottomModal} from '@/components/popups/BottomModal';
import {ChoiceList} from '@/components/popups/ChoiceList';
import {HangingCard} from '@/components/popups/HangingCard';
import {PopupButtons} from '@/components/popups/PopupButtons';
import {Colors, FontFamily, FontSize} from '@/styling/variables';

import type {MailFilter} from './mailFilter';

const choices: {name: string; value: MailFilter}[] = [
  {name: 'View All Read Mails', value: 'Read'},
  {name: 'View All Unread Mails', value: 'Un-Read'},
];

type Props = {
  isModalVisible: boolean;
  toggleModal: () => void;
  setFilter: (filter: MailFilter) => void;
};

/** Filters the inbox by whether a mail was read. */
export const MailFilterModal = ({setFilter, ...frame}: Props) => {
  const [marked, setMarked] = useState<MailFilter>('');
  const finish = (filter: MailFilter) => {
    setMarked(filter);
    setFilter(filter);
    frame.toggleModal();
  };
  return (
    <BottomModal {...frame} isCrossButtonActive label="Filter">
      <HangingCard scrolls style={styles.card}>
        <View style={styles.heading}>
          <Image source={filterIcon} resizeMode="contain" style={styles.icon} />
          <Text accessibilityRole="header" style={styles.title}>
            Filter
          </Text>
        </View>
        <ChoiceList
          choices={choices}
          isChosen={({value}) => value === marked}
          onChoose={({value}) => setMarked(value)}
        />
        <View style={styles.buttons}>
          <PopupButtons
            no="Reset"
            onNo={() => finish('')}
            yes="Apply"
            onYes={() => finish(marked)}
          />
        </View>
      </HangingCard>
    </BottomModal>
  );
};

const styles = StyleSheet.create({
  card: {paddingVertical: 10},
  heading: {flexDirection: 'row', alignItems: 'center', gap: 8, padding: 10},
  icon: {width: 20, height: 20},
  title: {fontFamily: FontFamily.pfBold, fontSize: FontSize.large, color: Colors.text},
  buttons: {padding: 10},
});
