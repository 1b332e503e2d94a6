import {Pressable, StyleSheet, Text, View} from 'react-native';

import attachmentIcon from '@/Assets/Images/attachment-theme-icon.png';
import {readStoredFiles} from '@/components/files/readStoredFiles';
import {ProfileImageView} from '@/components/lists/ProfileImageView';
import {formatDay} from '@/components/text/dates';
import {highlightWord} from '@/components/text/highlightWord';
import {IconText} from '@/components/text/IconText';
import type {MailRecord} from '@/contract/messages';
import {texts} from '@/styling/texts';
import {Colors, FontFamily} from '@/styling/variables';

type Props = {
  mail: MailRecord;
  isOutbox: boolean;
  /** the words to mark */
  input?: string;
  onPress: () => void;
};

/** One mail of a list. */
export const MailCard = ({mail, isOutbox, input, onPress}: Props) => {
  const {employeename, employeename_img_path, from_img_path, subject, date, status} = mail;
  const files = readStoredFiles(mail.image_array).length;
  const isUnread = status === 'Un-Read';
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({pressed}) => [styles.row, isUnread && styles.unread, pressed && styles.pressed]}
    >
      <ProfileImageView
        image_url={isOutbox ? from_img_path : employeename_img_path || from_img_path}
        imageWidth={50}
        imageHeight={50}
        borderRadius={25}
      />
      <View style={styles.texts}>
        <View style={styles.top}>
          <Text numberOfLines={1} style={[styles.name, isUnread && styles.unreadName]}>
            {highlightWord(employeename || '-', input)}
          </Text>
          <Text style={texts.small}>{formatDay(date, 'DD MMM, YY', 'N/A')}</Text>
        </View>
        <Text numberOfLines={1} style={[texts.detail, isUnread && styles.unreadSubject]}>
          {highlightWord(subject ?? '', input)}
        </Text>
        {files > 0 && (
          <IconText icon={attachmentIcon} size={14} textStyle={styles.count}>
            {files} {files === 1 ? 'Attachment' : 'Attachmets'}
          </IconText>
        )}
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: '#0F264114',
  },
  unread: {backgroundColor: '#00B2F40A'},
  pressed: {backgroundColor: '#00B2F41F'},
  texts: {flex: 1, justifyContent: 'center', gap: 3},
  top: {flexDirection: 'row', alignItems: 'center', gap: 10},
  name: {...texts.name, flex: 1, fontFamily: FontFamily.pfSemiBold},
  unreadName: {fontFamily: FontFamily.pfExtraBold},
  unreadSubject: {fontFamily: FontFamily.sfMedium, color: Colors.text},
  count: {...texts.small, color: Colors.primaryText},
});
