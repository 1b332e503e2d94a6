import {useEffect, useEffectEvent, type ReactNode} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';

import replyIcon from '@/Assets/Images/reply-white-icon.png';
import {readStoredFiles} from '@/components/files/readStoredFiles';
import {StoredFiles} from '@/components/files/StoredFiles';
import {IconButton} from '@/components/forms/IconButton';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {Separator} from '@/components/headers/Separator';
import {HtmlBody} from '@/components/text/HtmlBody';
import type {ScreenProps} from '@/navigation/params';
import {debugLog} from '@/platform/debugLog';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {mailPages} from './mailboxes';
import {MailSenderHeader} from './MailSenderHeader';

const Label = ({children}: {children: ReactNode}) => <Text style={styles.label}>{children}</Text>;

/** One mail in full, with what was written before it; opening it marks it as seen. */
export default function CardDetails({navigation, route}: ScreenProps<'CardDetails'>) {
  const {data, isOutbox = false} = route.params;
  const page = mailPages[route.name];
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
            <StoredFiles files={mail.files} />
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
      {!isOutbox && (
        <View style={styles.foot}>
          <IconButton
            buttonTitle="Reply"
            source={replyIcon}
            disabled={data.no_reply}
            onPress={() => navigation.navigate(page.reply, {data})}
            buttonStyle={styles.reply}
            buttonTextStyle={{color: Colors.white}}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: {gap: 12, padding: 18, paddingBottom: 30},
  label: {...texts.body, color: Colors.quietText},
  earlier: {gap: 12},
  foot: {
    height: 80,
    justifyContent: 'center',
    borderTopWidth: 1,
    borderTopColor: '#0F26410F',
    backgroundColor: Colors.white,
  },
  reply: {backgroundColor: Colors.primary},
});
