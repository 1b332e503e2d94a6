import {useDeferredValue, useState} from 'react';

import emptyState from '@/Assets/Images/circularEmptyState.png';
import {SearchFrame} from '@/components/headers/SearchFrame';
import {ListBody} from '@/components/states/ListBody';
import type {MailRecord} from '@/contract/messages';
import {searchOf} from '@/lib/html/searchOf';
import {returnTo} from '@/navigation/container';
import type {ScreenProps} from '@/navigation/params';
import {screenHeight} from '@/styling/responsive';

import {boxes, mailboxes} from './mailboxes';
import {mailKey} from './mailFilter';

const searchMails = searchOf((mail: MailRecord) => [
  mail.subject,
  mail.employeename,
  mail.from,
  mail.message,
]);
const headings = {
  inbox: 'No Inbox Mail Search found!',
  outbox: 'No Outbox Mail Search found!',
};
const searched = {MailSearch: 'MailBox', AdminMailSearch: 'SchoolMailBox'} as const;

/** Searches the mails of the mailbox and tab that it was opened from. */
export default function MailSearch({
  navigation,
  route,
}: ScreenProps<'MailSearch' | 'AdminMailSearch'>) {
  const {data, tab, fromTeacher} = route.params;
  const mailbox = fromTeacher ? 'TeacherMailBox' : searched[route.name];
  const {Card, detail} = mailboxes[mailbox];
  const [text, setText] = useState('');
  // Typing comes first; the rows follow when there is time.
  const input = useDeferredValue(text);
  const box = boxes[tab];
  const [mails, setMails] = useState(box ? data[box] : []);
  /** The given mails stay what they were, but for those that have been read since. */
  const open = (mail: MailRecord) => {
    if (mail.status === 'Un-Read') {
      setMails(mails.map(each => (each === mail ? {...mail, status: 'Read'} : each)));
    }
    navigation.navigate(detail, {data: mail, isOutbox: box === 'outbox'});
  };
  return (
    <SearchFrame inputKey={text} setInputKey={setText} onCrossClick={() => returnTo(mailbox)}>
      {box && (
        <ListBody
          rows={searchMails(mails, input)}
          renderRow={mail => (
            <Card
              mail={mail}
              isOutbox={box === 'outbox'}
              input={input}
              onPress={() => open(mail)}
            />
          )}
          sought={input}
          keyExtractor={mailKey}
          keyboardShouldPersistTaps="handled"
          empty={{
            imgSource: emptyState,
            heading: headings[box],
            subheading: 'What you’re looking for hasn’t been added yet, so check back soon.',
            searchNotFoundPageStyle: {minHeight: screenHeight - 180},
          }}
        />
      )}
    </SearchFrame>
  );
}
