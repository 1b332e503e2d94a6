import {Pressable, StyleSheet, Text, View} from 'react-native';

import attachmentIcon from '@/Assets/Images/attachment-theme-icon.png';
import {ListCard} from '@/components/lists/ListCard';
import {ProfileImageView} from '@/components/lists/ProfileImageView';
import {FoldingText} from '@/components/text/FoldingText';
import {highlightWord} from '@/components/text/highlightWord';
import {IconText} from '@/components/text/IconText';
import type {DiscussionRecord} from '@/contract/liveclasses';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';

type Props = {
  topic: DiscussionRecord;
  date: string;
  /** its words are marked */
  search: string;
  onPress: () => void;
  onOpenFile: () => void;
};

/** A topic of discussion in the list. */
export const TopicCard = ({topic, date, search, onPress, onOpenFile}: Props) => {
  const isLarge = useLargeLetters();
  return (
    <ListCard
      isRow
      hasButtons
      onPress={onPress}
      style={styles.card}
      footer={
        !!topic.attachment_path && (
          <IconText icon={attachmentIcon} size={18} onPress={onOpenFile}>
            View Attachment
          </IconText>
        )
      }
    >
      <ProfileImageView
        image_url={topic.created_by_image}
        imageWidth={60}
        imageHeight={60}
        borderRadius={12}
      />
      <View style={styles.texts}>
        <View style={isLarge ? styles.below : styles.top}>
          <Pressable role="button" onPress={onPress} style={!isLarge && styles.title}>
            <Text style={texts.name}>{highlightWord(topic.topic_title || 'NA', search)}</Text>
          </Pressable>
          <Text style={styles.date}>{highlightWord(date, search)}</Text>
        </View>
        <FoldingText text={topic.content ?? ''} more="...Read more" />
      </View>
    </ListCard>
  );
};

const styles = StyleSheet.create({
  card: {alignItems: 'flex-start'},
  texts: {flex: 1, gap: 4},
  top: {flexDirection: 'row', gap: 10},
  below: {gap: 2},
  title: {flex: 1},
  date: {...texts.small, lineHeight: 21},
});
