import {Image, StyleSheet, Text, View} from 'react-native';

import clipIcon from '@/Assets/Images/attachment-theme-icon.png';
import calendarIcon from '@/Assets/Images/calendar-theme-icon.png';
import dotsIcon from '@/Assets/Images/Homework/HomeworkDots.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {ListCard} from '@/components/lists/ListCard';
import {FoldingText} from '@/components/text/FoldingText';
import {highlightWord} from '@/components/text/highlightWord';
import {IconText} from '@/components/text/IconText';
import {SetSubjectImage} from '@/components/text/subjects';
import type {SyllabusRecord} from '@/contract/syllabus';
import {texts} from '@/styling/texts';

import {syllabusDay} from './syllabusFacts';

type Props = {
  entry: SyllabusRecord;
  search: string;
  onFilePress: () => void;
  /** to the staff, who have entries of several classes and may change them */
  classLine?: string;
  onActionsPress?: () => void;
};

/** What a subject covers, with its file. */
export const SyllabusCard = ({entry, search, onFilePress, classLine, onActionsPress}: Props) => {
  const day = syllabusDay(entry) || (classLine ? 'N/A' : '');
  return (
    <ListCard>
      <View style={styles.head}>
        <Image source={SetSubjectImage(entry.subject)} style={styles.subject} />
        <View style={styles.names}>
          <Text style={texts.name}>{highlightWord(entry.subject || 'Subject:- N/A', search)}</Text>
          {day !== '' && <IconText icon={calendarIcon}>{highlightWord(day, search)}</IconText>}
        </View>
        {onActionsPress && (
          <PictureButton
            name={`Actions for ${entry.subject ?? ''}, ${classLine ?? ''}`}
            source={dotsIcon}
            size={20}
            onPress={onActionsPress}
          />
        )}
      </View>
      {classLine && <Text style={texts.fact}>{classLine}</Text>}
      {entry.description ? <FoldingText text={entry.description} /> : null}
      {entry.serving_url ? (
        <IconText icon={clipIcon} onPress={onFilePress}>
          1 Attachment
        </IconText>
      ) : null}
    </ListCard>
  );
};

const styles = StyleSheet.create({
  head: {flexDirection: 'row', alignItems: 'center', gap: 12},
  subject: {width: 46, height: 46},
  names: {flex: 1, gap: 2},
});
