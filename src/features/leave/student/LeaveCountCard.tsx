/*
 * Draws one number of leaves as a small card, with a ring filled to `fill` beside the count and
 * its heading. It works nothing out itself: LeaveMainScreen supplies both the count and the share.
 */
import {StyleSheet, Text, View} from 'react-native';

import {ProgressRing} from '@/components/lists/ProgressRing';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

/**
 * `fill` is a fraction and not a percentage: 3 leaves of 12 come as 0.25.
 */
type Props = {heading: string; count: number; fill: number; colour: string};

/** How many of the student's leaves have one status, beside its share of all. */
export const LeaveCountCard = ({heading, count, fill, colour}: Props) => (
  <View style={styles.card}>
    <ProgressRing
      value={fill}
      label={heading}
      colour={colour}
      size={40}
      thickness={3}
      ground="#8C88964D"
    />
    <View>
      <Text style={texts.name}>{count} Days</Text>
      <Text style={texts.small}>{heading}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 12,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.line,
    backgroundColor: Colors.white,
  },
});
