import {StyleSheet, Text, View} from 'react-native';

import {AttachmentTile} from '@/components/files/AttachmentTile';
import {ProfileImageView} from '@/components/lists/ProfileImageView';
import type {DiscussionCommentRecord} from '@/contract/liveclasses';
import {readStoredFiles, type StoredFile} from '@/lib/readStoredFiles';
import {screenWidth} from '@/styling/responsive';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {timeLabel} from './thread';

type Props = {
  comment: DiscussionCommentRecord;
  isOwn: boolean;
  /** the address of the file that is being opened */
  opening: string | null;
  openFile: (file: StoredFile) => unknown;
};

/** What somebody wrote or sent, beside their picture: one's own at the right. */
export const CommentRow = ({comment, isOwn, opening, openFile}: Props) => {
  const [file] = readStoredFiles(comment.attachment);
  return (
    <View style={[styles.row, isOwn && styles.ownRow]}>
      <ProfileImageView
        image_url={comment.student_image_file_universalurl}
        imageWidth={46}
        imageHeight={46}
        borderRadius={23}
      />
      <View style={[styles.column, isOwn && styles.ownColumn]}>
        <Text style={texts.small}>{timeLabel(comment.created_on)}</Text>
        <View style={[styles.bubble, isOwn ? styles.ownBubble : styles.othersBubble]}>
          {file && (
            <AttachmentTile
              isFromDiscussion
              fileName={file.name}
              bannerSource={file.url}
              content_type={file.type}
              isOpening={opening === file.url}
              onPress={() => void openFile(file)}
            />
          )}
          {!!comment.comment && <Text style={styles.text}>{comment.comment}</Text>}
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 10, paddingVertical: 8, paddingHorizontal: 14},
  ownRow: {flexDirection: 'row-reverse'},
  column: {alignItems: 'flex-start', gap: 4},
  ownColumn: {alignItems: 'flex-end'},
  bubble: {
    gap: 8,
    maxWidth: screenWidth - 120,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.line,
    backgroundColor: Colors.white,
  },
  othersBubble: {borderTopLeftRadius: 0},
  ownBubble: {borderTopRightRadius: 0, backgroundColor: '#FEF7E7'},
  text: {...texts.body, lineHeight: 22},
});
