/*
 * Draws one diary entry as a card: the subject and its actions in the header, topic, coverage, sub
 * topic and remarks below. It keeps no state of its own. The dots button only calls `onMenu`, and
 * the parent answers by passing `isMenuOpen` back, which brings up the Edit link beside the dots.
 */
import {Image, StyleSheet, Text, View} from 'react-native';

import dotsIcon from '@/Assets/Images/Homework/HomeworkDots.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {ListCard} from '@/components/lists/ListCard';
import {StatusChip} from '@/components/lists/StatusChip';
import {LabelValue} from '@/components/text/LabelValue';
import {LinkText} from '@/components/text/LinkText';
import {SetSubjectImage} from '@/components/text/subjects';
import type {TeacherDiaryEntry} from '@/contract/lessons';
import {chipColours} from '@/styling/statusColours';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';

import {isCompleted} from './coverage';

type Props = {
  entry: TeacherDiaryEntry;
  /**
   * Decided by the list, which holds the id of one open entry, so opening a second menu closes the
   * first.
   */
  isMenuOpen: boolean;
  onMenu: () => void;
  onEdit: () => void;
};

/** What was taught in one lesson, and how much of it is done. */
export const DiaryCard = ({entry, isMenuOpen, onMenu, onEdit}: Props) => {
  // The status id decides, not the percentage: an entry with status 2 and 90 percent is good, one
  // with status 1 and 100 percent is bad. The chip and the percentage share the result.
  const colours = isCompleted(entry.coverage_statusid) ? chipColours.good : chipColours.bad;
  const isLarge = useLargeLetters();
  return (
    <ListCard
      header={
        <>
          <Image source={SetSubjectImage(entry.subjectname)} style={styles.subject} />
          <Text numberOfLines={1} style={[texts.name, styles.grows]}>
            {entry.subjectname}
          </Text>
          {isMenuOpen && (
            <LinkText text="Edit" role="button" onPress={onEdit} style={styles.edit} />
          )}
          <PictureButton
            name={`Actions for ${entry.sub_topicname ?? entry.topic_name ?? ''}`}
            source={dotsIcon}
            size={20}
            onPress={onMenu}
          />
        </>
      }
    >
      <View style={styles.line}>
        <View style={styles.topic}>
          <LabelValue label="Topic:" value={entry.topic_name} />
        </View>
        <View style={[styles.coverage, isLarge && styles.line]}>
          {entry.coverage_status ? (
            <StatusChip text={entry.coverage_status} colours={colours} />
          ) : null}
          <Text style={[texts.value, {color: colours.color}]}>{entry.coverage_per ?? 0}%</Text>
        </View>
      </View>
      <LabelValue label="Sub Topic:" value={entry.sub_topicname} />
      <LabelValue label="Remarks:" value={entry.remark} />
    </ListCard>
  );
};

/**
 * The topic claims 180 before it grows, so the coverage wraps below it once 180, the gap of 8 and
 * the coverage's own width no longer fit side by side.
 */
const styles = StyleSheet.create({
  subject: {width: 30, height: 30},
  grows: {flex: 1},
  edit: {marginVertical: -8, marginHorizontal: -4},
  // With large letters the coverage stands below its topic.
  line: {flexDirection: 'row', flexWrap: 'wrap', gap: 8},
  topic: {flexGrow: 1, flexShrink: 1, flexBasis: 180},
  coverage: {alignItems: 'center', gap: 2},
});
