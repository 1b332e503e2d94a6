/*
 * Draws one comment on a task: who wrote it and when, its text, and a link if a file is stored
 * with it. The component keeps no state; a tap on the link hands the file to the caller, which
 * shows it.
 */
import {StyleSheet, Text, View} from 'react-native';

import clipIcon from '@/Assets/Images/attachment-theme-icon.png';
import {IconText} from '@/components/text/IconText';
import type {AdhocTaskComment} from '@/contract/staffwork';
import {formatDay} from '@/lib/dates';
import {readStoredFiles} from '@/lib/readStoredFiles';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

type Props = {
  comment: AdhocTaskComment;
  /**
   * Receives `filepath` unparsed, and only when readStoredFiles has found at least one file in it.
   */
  onFilePress: (files: AdhocTaskComment['filepath']) => void;
};

/** What somebody said about a task. */
export const TaskComment = ({comment, onFilePress}: Props) => {
  // Name and text fall back to "NA" by `||`, so an empty text is replaced as well as a missing
  // one.
  const {commentedbyname, commentdatetime, comments, filepath} = comment;
  return (
    <View style={styles.comment}>
      <View style={styles.head}>
        <Text style={styles.name}>{commentedbyname || 'NA'}</Text>
        <Text style={texts.small}>{formatDay(commentdatetime, undefined, 'NA')}</Text>
      </View>
      <Text style={texts.body}>{comments || 'NA'}</Text>
      {readStoredFiles(filepath).length > 0 && (
        <IconText icon={clipIcon} onPress={() => onFilePress(filepath)}>
          1 Attachment
        </IconText>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  comment: {gap: 6, paddingVertical: 12, borderBottomWidth: 1, borderColor: Colors.line},
  head: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8},
  name: texts.name,
});
