import {useEffect, useEffectEvent, type ReactNode} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';

import forwardIcon from '@/Assets/Images/forward-white-icon.png';
import replyIcon from '@/Assets/Images/reply-white-icon.png';
import {StoredFiles} from '@/components/files/StoredFiles';
import {IconButton} from '@/components/forms/IconButton';
import {PageFoot} from '@/components/forms/PageFoot';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {Separator} from '@/components/headers/Separator';
import {HtmlBody} from '@/components/text/HtmlBody';
import {readStoredFiles} from '@/lib/readStoredFiles';
import type {ScreenProps} from '@/navigation/params';
import {debugLog} from '@/platform/debugLog';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {mailPages, type Mailbox} from './mailboxes';
import {MailSenderHeader} from './MailSenderHeader';

const Label = ({children}: {children: ReactNode}) => <Text style={styles.label}>{children}</Text>;

/** One mail in full, with what was written before it; opening it marks it as seen. */
export default function CardDetails({navigation, route}: ScreenProps<Mailbox['detail']>) {
  const {data, isOutbox = false} = route.params;
  const page = mailPages[route.name];
  const {forward, mailbox} = page;
  const mail = page.read(data, isOutbox);
  const see = useEffectEvent(() =>
    page.see(data).catch((failure: unknown) => debugLog('seeMail', failure)),
  );
  useEffect(() => void see(), []);

  return (
    <View style={globalStyles.page}>
      <ActionHeader
        heading={isOutbox ? 'Outbox Details' : 'Inbox Details'}
        navigation={navigation}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <Text selectable style={styles.label}>
          Subject: <Text style={texts.heading}>{mail.subject || 'N/A'}</Text>
        </Text>
        <MailSenderHeader
          name={mail.name}
          image={mail.photo}
          date={mail.date}
          isOutbox={isOutbox}
        />
        <Separator />
        <Label>Message:</Label>
        <HtmlBody html={mail.message} keepsLineBreaks />
        {readStoredFiles(mail.files).length > 0 && (
          <>
            <Label>Attachments:</Label>
            <StoredFiles files={mail.files} address={mail.address} />
          </>
        )}
        {mail.thread?.map((earlier, at) => (
          <View key={at} style={styles.earlier}>
            <Separator />
            <MailSenderHeader name={earlier.from} date={earlier.date} />
            <Label>Message:</Label>
            <HtmlBody html={earlier.message} keepsLineBreaks />
          </View>
        ))}
      </ScrollView>
      {(forward || !isOutbox) && (
        <PageFoot style={styles.foot}>
          {!isOutbox && (
            <IconButton
              buttonTitle="Reply"
              source={replyIcon}
              disabled={data.no_reply}
              onPress={() => navigation.navigate(page.reply, {data, mailbox})}
              buttonStyle={styles.button}
              buttonTextStyle={{color: Colors.white}}
            />
          )}
          {forward && (
            <IconButton
              buttonTitle="Forward"
              source={forwardIcon}
              onPress={() => navigation.navigate(forward, {data})}
              buttonStyle={styles.button}
              buttonTextStyle={{color: Colors.white}}
            />
          )}
        </PageFoot>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: {gap: 12, padding: 18, paddingBottom: 30},
  label: {...texts.body, color: Colors.quietText},
  earlier: {gap: 12},
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    minHeight: 80,
    paddingTop: 12,
    gap: 10,
  },
  button: {minWidth: 130, paddingHorizontal: 8, backgroundColor: Colors.primary},
});
