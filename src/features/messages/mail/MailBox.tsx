import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import emptyState from '@/Assets/Images/circularEmptyState.png';
import composeIcon from '@/Assets/Images/Homework/EditIcon.png';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {TabPages} from '@/components/lists/TabPages';
import {ListBody} from '@/components/states/ListBody';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import type {ScreenProps} from '@/navigation/params';
import {screenHeight} from '@/styling/responsive';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';
import {Colors, FontSize} from '@/styling/variables';

import {boxes, mailboxes} from './mailboxes';
import {MailCard} from './MailCard';
import {filterInbox, inboxCount, type MailFilter} from './mailFilter';
import {MailFilterModal} from './MailFilterModal';
import {useMailLists} from './useMailLists';

const headings = {inbox: 'No Inbox Mail!', outbox: 'No Outbox Mail!'};

/** The mails that came and those that were sent. */
export default function MailBox({navigation, route}: ScreenProps<'MailBox'>) {
  const mailbox = mailboxes[route.name];
  const [tab, setTab] = useState(0);
  const [filter, setFilter] = useState<MailFilter>('');
  const [choosesFilter, setChoosesFilter] = useState(false);
  const toggleFilter = () => setChoosesFilter(!choosesFilter);

  const {lists, refresh} = useMailLists(mailbox, boxes[tab]!);
  const inbox = lists.inbox.rows;
  const outbox = lists.outbox.rows;
  const openTab = (index: number) => {
    setTab(index);
    void refresh(boxes[index]!);
  };

  return (
    <View style={globalStyles.page}>
      <ActionHeader
        heading={useFeatureTitle(mailbox.appId)}
        navigation={navigation}
        onNavigateSearch={() =>
          navigation.navigate(mailbox.search, {
            data: {inbox, outbox},
            tab,
            fromTeacher: mailbox.fromTeacher,
          })
        }
        onFilterPress={toggleFilter}
        hideFilter={boxes[tab] === 'outbox'}
      />
      <Text accessibilityRole="header" style={styles.title}>
        {filter || 'All'} Mails
      </Text>
      <TabPages
        tabs={['Inbox', 'Sent']}
        counts={[inboxCount(inbox, filter)]}
        selected={tab}
        onSelect={openTab}
      >
        {boxes.map(box => (
          <ListBody
            key={box}
            {...lists[box]}
            rows={box === 'outbox' ? outbox : filterInbox(inbox, filter)}
            renderRow={mail => (
              <MailCard
                mail={mail}
                isOutbox={box === 'outbox'}
                onPress={() =>
                  navigation.navigate(mailbox.detail, {data: mail, isOutbox: box === 'outbox'})
                }
              />
            )}
            keyExtractor={mail => String(mail.id)}
            contentContainerStyle={styles.list}
            empty={{
              imgSource: emptyState,
              heading: headings[box],
              subheading: 'What you’re looking for hasn’t been added yet, so check back soon.',
              searchNotFoundPageStyle: {height: screenHeight - 320},
            }}
          />
        ))}
      </TabPages>
      <PrimaryButton
        buttonTitle="Compose"
        source={composeIcon}
        onPress={() => navigation.navigate(mailbox.compose)}
        buttonStyle={styles.compose}
        buttonTextStyle={styles.composeText}
        btnIconStyle={styles.composeIcon}
      />
      <MailFilterModal
        isModalVisible={choosesFilter}
        toggleModal={toggleFilter}
        setFilter={setFilter}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: {...texts.heading, paddingTop: 14, paddingHorizontal: 16},
  // The last row can be scrolled above the button.
  list: {paddingBottom: 90},
  compose: {
    position: 'absolute',
    right: 16,
    bottom: 20,
    height: 48,
    borderRadius: 24,
    boxShadow: '0px 4px 12px rgba(15, 38, 65, 0.25)',
  },
  composeText: {fontSize: FontSize.xRegular},
  composeIcon: {width: 18, height: 18, marginRight: 8, tintColor: Colors.white},
});
