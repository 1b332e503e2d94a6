import {Pressable, StyleSheet, Text, View} from 'react-native';

import attachmentIcon from '@/Assets/Images/attachment-theme-icon.png';
import {ProfileImageView} from '@/components/lists/ProfileImageView';
import {ChoiceMark} from '@/components/popups/ChoiceMark';
import {highlightWord} from '@/components/text/highlightWord';
import {IconText} from '@/components/text/IconText';
import type {MailRecord} from '@/contract/messages';
import {formatDay} from '@/lib/dates';
import {readStoredFiles} from '@/lib/readStoredFiles';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';
import {Colors, FontFamily} from '@/styling/variables';

type Props = {
  mail: MailRecord;
  isOutbox: boolean;
  /** the words to mark */
  input?: string;
  /** whether it is chosen, while mails are being selected */
  isMarked?: boolean;
  onPress: () => void;
};

type RowProps = Props & {name?: string; photo?: string; date: string; attachments: string};

const MailRow = ({mail, name, photo, date, attachments, input, isMarked, onPress}: RowProps) => {
  const isUnread = mail.status === 'Un-Read';
  const isLarge = useLargeLetters();
  const day = <Text style={texts.small}>{date}</Text>;
  return (
    <Pressable
      accessibilityRole={isMarked === undefined ? 'button' : 'checkbox'}
      aria-checked={isMarked}
      onPress={onPress}
      style={({pressed}) => [styles.row, isUnread && styles.unread, pressed && styles.pressed]}
    >
      {isMarked !== undefined && (
        <View style={styles.mark}>
          <ChoiceMark chosen={isMarked} multiple />
        </View>
      )}
      <ProfileImageView image_url={photo} imageWidth={50} imageHeight={50} borderRadius={25} />
      <View style={styles.texts}>
        <View style={styles.top}>
          <Text numberOfLines={1} style={[styles.name, isUnread && styles.unreadName]}>
            {highlightWord(name || '-', input)}
          </Text>
          {!isLarge && day}
        </View>
        <Text numberOfLines={1} style={[texts.detail, isUnread && styles.unreadSubject]}>
          {highlightWord(mail.subject ?? '', input)}
        </Text>
        {isLarge && day}
        {!!attachments && (
          <IconText icon={attachmentIcon} size={14} textStyle={styles.count}>
            {attachments}
          </IconText>
        )}
      </View>
    </Pressable>
  );
};

const filesOf = ({image_array}: MailRecord) => readStoredFiles(image_array).length;

/** One mail of a list. */
export const MailCard = (props: Props) => {
  const {employeename, employeename_img_path, from_img_path, date} = props.mail;
  const files = filesOf(props.mail);
  return (
    <MailRow
      {...props}
      name={employeename}
      photo={props.isOutbox ? from_img_path : employeename_img_path || from_img_path}
      date={formatDay(date, 'DD MMM, YY', 'N/A')}
      attachments={files ? `${files} ${files === 1 ? 'Attachment' : 'Attachmets'}` : ''}
    />
  );
};

/** The same for the staff, whose mails name the other side in other fields. */
export const TeacherMailCard = (props: Props) => {
  const {employeename, from, from_img_path, from_image, date} = props.mail;
  return (
    <MailRow
      {...props}
      name={props.isOutbox ? employeename : from}
      photo={props.isOutbox ? from_image : from_img_path}
      date={formatDay(date, 'DD MMM, YY')}
      attachments={String(filesOf(props.mail) || '')}
    />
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
  unread: {backgroundColor: `${Colors.primary}0A`},
  pressed: {backgroundColor: `${Colors.primary}1F`},
  mark: {justifyContent: 'center'},
  texts: {flex: 1, justifyContent: 'center', gap: 3},
  top: {flexDirection: 'row', alignItems: 'center', gap: 10},
  name: {...texts.name, flex: 1, fontFamily: FontFamily.pfSemiBold},
  unreadName: {fontFamily: FontFamily.pfExtraBold},
  unreadSubject: {fontFamily: FontFamily.sfMedium, color: Colors.text},
  count: {...texts.small, color: Colors.primaryText},
});
