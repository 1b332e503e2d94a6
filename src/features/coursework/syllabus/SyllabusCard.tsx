import {Image, Pressable, StyleSheet, Text, View} from 'react-native';

import clipIcon from '@/Assets/Images/attachment-theme-icon.png';
import calendarIcon from '@/Assets/Images/calendar-theme-icon.png';
import {ListCard} from '@/components/lists/ListCard';
import {FoldingText} from '@/components/text/FoldingText';
import {highlightWord} from '@/components/text/highlightWord';
import {SetSubjectImage} from '@/components/text/subjects';
import type {SyllabusRecord} from '@/contract/coursework';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {syllabusDay} from './syllabusFacts';

type Props = {entry: SyllabusRecord; search: string; onFilePress: () => void};

/** What a subject covers, with its file. */
export const SyllabusCard = ({entry, search, onFilePress}: Props) => {
  const day = syllabusDay(entry);
  return (
    <ListCard>
      <View style={styles.head}>
        <Image source={SetSubjectImage(entry.subject)} style={styles.subject} />
        <View style={styles.names}>
          <Text style={texts.name}>{highlightWord(entry.subject || 'Subject:- N/A', search)}</Text>
          {day !== '' && (
            <View style={styles.row}>
              <Image source={calendarIcon} style={styles.icon} />
              <Text style={texts.small}>{highlightWord(day, search)}</Text>
            </View>
          )}
        </View>
      </View>
      {entry.description ? <FoldingText text={entry.description} /> : null}
      {entry.serving_url ? (
        <Pressable
          accessibilityRole="button"
          onPress={onFilePress}
          style={({pressed}) => [styles.row, styles.file, pressed && styles.pressed]}
        >
          <Image source={clipIcon} style={styles.icon} />
          <Text style={styles.link}>1 Attachment</Text>
        </Pressable>
      ) : null}
    </ListCard>
  );
};

const styles = StyleSheet.create({
  head: {flexDirection: 'row', alignItems: 'center', gap: 12},
  subject: {width: 46, height: 46},
  names: {flex: 1, gap: 2},
  row: {flexDirection: 'row', alignItems: 'center', gap: 6},
  icon: {width: 16, height: 16},
  file: {alignSelf: 'flex-start', minHeight: 44, marginVertical: -8, paddingRight: 20},
  pressed: {opacity: 0.5},
  link: {...texts.link, color: Colors.secondary},
});
