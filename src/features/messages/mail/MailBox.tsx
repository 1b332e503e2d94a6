import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import emptyState from '@/Assets/Images/circularEmptyState.png';
import composeIcon from '@/Assets/Images/Homework/EditIcon.png';
import {PageFoot} from '@/components/forms/PageFoot';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {CollapsibleList} from '@/components/headers/CollapsibleList';
import {TabPages} from '@/components/lists/TabPages';
import {TabRow} from '@/components/lists/TabRow';
import {PopupButtons} from '@/components/popups/PopupButtons';
import {ListBody} from '@/components/states/ListBody';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import type {MailRecord} from '@/contract/messages';
import {returnTo} from '@/navigation/container';
import type {ScreenProps} from '@/navigation/params';
import {shadowColours} from '@/styling/colours';
import {screenHeight} from '@/styling/responsive';
import {globalStyles} from '@/styling/shared';
import {Colors, FontSize} from '@/styling/variables';

import {boxes, mailboxes, type Box, type MailboxRoute} from './mailboxes';
import {MailBoxLine} from './MailBoxLine';
import {filterInbox, inboxCount, mailKey, type MailFilter} from './mailFilter';
import {MailFilterModal} from './MailFilterModal';
import {useMailLists} from './useMailLists';
import {useMailSelection} from './useMailSelection';

const headings = {inbox: 'No Inbox Mail!', outbox: 'No Outbox Mail!'};

/** The mails that came and those that were sent: of a student, of the staff or of the school. */
export default function MailBox({navigation, route}: ScreenProps<MailboxRoute>) {
  const mailbox = mailboxes[route.name];
  const {Card, compose} = mailbox;
  const title = useFeatureTitle(mailbox.appId ?? '', mailbox.title);
  const [tab, setTab] = useState(0);
  const shown = boxes[tab]!;
  const [filter, setFilter] = useState<MailFilter>('');
  const [choosesFilter, setChoosesFilter] = useState(false);
  const toggleFilter = () => setChoosesFilter(!choosesFilter);

  const {lists, refresh} = useMailLists(mailbox, shown);
  const inbox = lists.inbox.rows;
  const outbox = lists.outbox.rows;
  const selection = useMailSelection(mailbox.slice);
  const openTab = (index: number) => {
    setTab(index);
    void refresh(boxes[index]!);
  };
  const search = () =>
    navigation.navigate(mailbox.search, {
      data: {inbox, outbox},
      tab,
      fromTeacher: mailbox.fromTeacher,
    });
  const open = (mail: MailRecord, box: Box) => {
    if (!selection.isSelecting) {
      navigation.navigate(mailbox.detail, {data: mail, isOutbox: box === 'outbox'});
    } else if (box === 'inbox') {
      selection.mark(mail);
    }
  };

  const listOf = (box: Box) => ({
    ...lists[box],
    ...(box === 'outbox' ? {rows: outbox} : {rows: filterInbox(inbox, filter), sought: filter}),
    renderRow: (mail: MailRecord) => (
      <Card
        mail={mail}
        isOutbox={box === 'outbox'}
        isMarked={selection.isSelecting && box === 'inbox' ? selection.isMarked(mail) : undefined}
        onPress={() => open(mail, box)}
      />
    ),
    keyExtractor: mailKey,
    contentContainerStyle: styles.list,
    empty: {
      imgSource: emptyState,
      heading: headings[box],
      subheading: 'What you’re looking for hasn’t been added yet, so check back soon.',
      searchNotFoundPageStyle: {minHeight: screenHeight - 320},
    },
  });
  const tabs = {
    tabs: ['Inbox', 'Sent'],
    counts: [inboxCount(inbox, filter)],
    selected: tab,
    onSelect: openTab,
  };
  const hideFilter = !mailbox.filtered.includes(shown);
  const line = (
    <MailBoxLine
      allMails={mailbox.allMails}
      filter={filter}
      {...(mailbox.hasLineActions && {
        onFilter: hideFilter ? undefined : toggleFilter,
        onSearch: search,
      })}
    />
  );

  return (
    <View style={globalStyles.page}>
      {mailbox.picture ? (
        <CollapsibleList
          {...listOf(shown)}
          source={mailbox.picture}
          text3={title}
          onPress={() => returnTo('Dashboard')}
          sought={shown + filter}
          head={
            <>
              {line}
              <TabRow {...tabs} />
            </>
          }
        />
      ) : (
        <>
          <ActionHeader
            heading={title}
            navigation={navigation}
            {...(!mailbox.hasLineActions && {
              onNavigateSearch: search,
              onFilterPress: toggleFilter,
              hideFilter,
            })}
          />
          {line}
          <TabPages {...tabs}>
            {boxes.map(box => (
              <ListBody key={box} {...listOf(box)} />
            ))}
          </TabPages>
        </>
      )}
      {selection.isSelecting ? (
        <PageFoot>
          <PopupButtons
            no="Mark as Read"
            onNo={selection.end}
            yes="Mark as Unread"
            onYes={selection.end}
          />
        </PageFoot>
      ) : (
        compose && (
          <PrimaryButton
            buttonTitle="Compose"
            source={composeIcon}
            onPress={() => navigation.navigate(compose)}
            buttonStyle={styles.compose}
            buttonTextStyle={styles.composeText}
            btnIconStyle={styles.composeIcon}
          />
        )
      )}
      <MailFilterModal
        isModalVisible={choosesFilter}
        toggleModal={toggleFilter}
        setFilter={setFilter}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // The last row can be scrolled above the button.
  list: {paddingBottom: 90},
  compose: {
    position: 'absolute',
    right: 16,
    bottom: 20,
    height: 48,
    borderRadius: 24,
    boxShadow: `0px 4px 12px ${shadowColours.floating}`,
  },
  composeText: {fontSize: FontSize.xRegular},
  composeIcon: {width: 18, height: 18, marginRight: 8, tintColor: Colors.white},
});
