/*
 * Draws the two kinds of row in a lesson plan: the card of a chapter and the strip of a topic.
 * Neither holds state or knows the other. The card reports a press on its arrow through `onFold`,
 * and the list then adds or removes the topic rows that follow it. Both show their days through
 * `period`, which puts NA for a missing or empty end, as in "NA - 05-03-2026".
 */
import {Image, StyleSheet, Text, View} from 'react-native';

import unfoldIcon from '@/Assets/Images/lp_drop_down.png';
import foldIcon from '@/Assets/Images/lp_drop_up.png';
import doneIcon from '@/Assets/Images/topic_done.png';
import underWayIcon from '@/Assets/Images/topic_inprocess.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {ListCard} from '@/components/lists/ListCard';
import {StatusChip} from '@/components/lists/StatusChip';
import type {LessonPlanChapter, LessonPlanTopic} from '@/contract/lessons';
import {chipColours} from '@/styling/statusColours';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';
import {Colors} from '@/styling/variables';

import {isCompleted, wholePercent} from './coverage';

/** Days are shown as the school wrote them. */
const period = (from?: string, end?: string) => `${from || 'NA'} - ${end || 'NA'}`;

/**
 * `PlanCard` receives a chapter row spread out, so `chapter` and `isOpen` bear the names they have
 * in `PlanRow`.
 */
type Props = {
  chapter: LessonPlanChapter;
  /** from 1 */
  serialNo: number;
  /**
   * Changes only the arrow and its spoken name; the topics themselves are separate rows.
   */
  isOpen: boolean;
  onFold: () => void;
};

/** When a chapter is to be taught and how far it has come; its topics unfold below it. */
export const PlanCard = ({chapter, serialNo, isOpen, onFold}: Props) => {
  // `wholePercent` gives NaN for a missing or unreadable value, and `|| 0` turns that into 0. The
  // fraction is cut off, not rounded: "99.9" becomes 99.
  const covered = wholePercent(chapter.coverage_percentage) || 0;
  // Needed here only for its length: a chapter with a null, missing or empty list gets no arrow,
  // as there would be nothing to unfold.
  const topics = chapter.topic_array ?? [];
  return (
    <ListCard>
      <View style={styles.line}>
        <Text numberOfLines={2} style={[texts.name, styles.grows]}>
          {serialNo}. {chapter.name}
        </Text>
        <StatusChip
          text={isCompleted(chapter.chapter_coverage_status_id) ? 'DONE' : 'OVER DUE'}
          colours={covered === 100 ? chipColours.good : chipColours.bad}
        />
      </View>
      <Text style={texts.detail}>{period(chapter.chapter_fromdate, chapter.chapter_enddate)}</Text>
      <View style={styles.progress}>
        <Text style={texts.label}>Progress</Text>
        <StatusChip text={`${covered}%`} colours={chipColours.waiting} />
        <View style={styles.grows} />
        {topics.length > 0 && (
          <PictureButton
            name={`${isOpen ? 'Hide' : 'Show'} the topics of ${chapter.name ?? ''}`}
            source={isOpen ? foldIcon : unfoldIcon}
            size={24}
            onPress={onFold}
          />
        )}
      </View>
    </ListCard>
  );
};

/** A topic hangs below the card of its chapter. */
export const PlannedTopic = ({topic, isLast}: {topic: LessonPlanTopic; isLast: boolean}) => {
  // Any status but the completed one is drawn as under way, a missing percentage or past end date
  // notwithstanding.
  const isDone = isCompleted(topic.topic_coverage_status_id);
  // With large letters the status moves below the name. The name then gives up `flex: 1`, which
  // shares out width in a row but would act on height in a column.
  const isLarge = useLargeLetters();
  return (
    <View style={[styles.topic, isLast && styles.last]}>
      <View style={isLarge ? styles.below : styles.line}>
        <Text numberOfLines={2} style={[texts.fact, !isLarge && styles.grows]}>
          {topic.topicname}
        </Text>
        <View style={styles.status}>
          <Image source={isDone ? doneIcon : underWayIcon} style={styles.icon} />
          <Text style={[texts.small, {color: (isDone ? chipColours.good : chipColours.bad).color}]}>
            {isDone ? 'Completed' : 'Inprogress'}
          </Text>
        </View>
      </View>
      <Text style={texts.small}>{period(topic.topic_fromdate, topic.topic_enddate)}</Text>
    </View>
  );
};

/**
 * A topic has no top border, so it joins the row above without a double line. Only the last one
 * rounds its lower corners, which closes the block under the chapter.
 */
const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'flex-start', gap: 10},
  below: {gap: 2},
  grows: {flex: 1},
  progress: {flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 32},
  topic: {
    gap: 2,
    marginHorizontal: 28,
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: Colors.line,
    backgroundColor: Colors.white,
  },
  last: {borderBottomLeftRadius: 12, borderBottomRightRadius: 12},
  status: {flexDirection: 'row', alignItems: 'center', gap: 4},
  icon: {width: 16, height: 16},
});
