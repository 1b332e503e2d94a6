/*
 * Shows one found topic as an accordion with a coloured header, and its subtopics as the body.
 * Whether it is open is held by the caller: isOpen and onToggle go through to Accordion untouched.
 * A pressed subtopic travels back up through openSubtopic.
 */
import {StyleSheet, Text, View} from 'react-native';

import type {LearningSubtopic, LearningTopic} from '@/contract/elearning';
import {getColor} from '@/styling/statusColours';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {Accordion} from './Accordion';
import {SubtopicLinkList} from './SubtopicLinkList';

/**
 * Keeps to one line and cuts a longer name off; flexShrink lets the text give way beside the dot.
 */
const AccordionHeading = ({headingText}: {headingText: string | undefined}) => (
  <View style={styles.heading}>
    <View style={styles.dot} />
    <Text numberOfLines={1} style={[texts.name, styles.name]}>
      {headingText}
    </Text>
  </View>
);

type Props = {
  topic: LearningTopic;
  /** among the results, from 0 */
  place: number;
  input: string;
  isOpen: boolean;
  onToggle: () => void;
  openSubtopic: (subtopic: LearningSubtopic) => void;
};

/** A topic that a search found; it opens to its subtopics. */
export const TopicBox = ({topic, place, input, openSubtopic, ...box}: Props) => {
  // Header and body get the same colour, chosen by the place in the results, so a topic's colour
  // can change with the next search.
  const {backgroundColor} = getColor(place);
  return (
    <Accordion
      {...box}
      header={<AccordionHeading headingText={topic.name} />}
      body={
        <SubtopicLinkList data={topic.subtopiclist ?? []} input={input} onPress={openSubtopic} />
      }
      headerContentStyle={{backgroundColor}}
      accordionBodyBoxStyle={{backgroundColor}}
    />
  );
};

const styles = StyleSheet.create({
  heading: {flexDirection: 'row', alignItems: 'center', gap: 10},
  dot: {width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.text},
  name: {flexShrink: 1},
});
