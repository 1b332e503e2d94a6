/*
 * Draws one questionnaire as a row with a status tag above its name. The card knows nothing of
 * pending or submitted: the caller picks the tag's words and colours and what a tap does.
 */
import {Image, StyleSheet, Text, View} from 'react-native';

import arrowIcon from '@/Assets/Images/arrow-right-icon.png';
import lockIcon from '@/Assets/Images/Lock_Icon.png';
import {ListCard} from '@/components/lists/ListCard';
import {StatusChip, type ChipColours} from '@/components/lists/StatusChip';
import type {FeedbackRecord} from '@/contract/feedback';
import {texts} from '@/styling/texts';

type Props = {
  data: FeedbackRecord;
  redirectTo: () => void;
  tagName: string;
  tagColours: ChipColours;
  /**
   * Both this and the record's islocked must be set for the lock to show, so a list that leaves it
   * out hides the lock even on locked records.
   */
  showLock?: boolean;
};

/** One questionnaire in a list. */
export const FeedbackCard = ({data, redirectTo, tagName, tagColours, showLock}: Props) => (
  <ListCard isRow onPress={redirectTo}>
    <View style={styles.texts}>
      <View style={styles.tags}>
        <StatusChip text={tagName.toUpperCase()} colours={tagColours} />
        {showLock && data.islocked && (
          <Image source={lockIcon} accessibilityLabel="Locked" style={styles.icon} />
        )}
      </View>
      <Text style={texts.name}>{data.name}</Text>
    </View>
    <Image source={arrowIcon} style={styles.icon} />
  </ListCard>
);

const styles = StyleSheet.create({
  texts: {flex: 1, gap: 8},
  tags: {flexDirection: 'row', alignItems: 'center', gap: 8},
  icon: {width: 18, height: 18},
});
