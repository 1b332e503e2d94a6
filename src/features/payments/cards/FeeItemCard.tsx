import {StyleSheet, Text, View} from 'react-native';

import {LinkText} from '@/components/text/LinkText';
import {lineColours} from '@/styling/colours';
import {mostGrowth} from '@/styling/responsive';
import {dueFrame} from '@/styling/statusColours';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';
import {Colors} from '@/styling/variables';

import {Facts, type Fact} from './Facts';
import {TickRow} from './TickRow';
import {tones, type Tone} from './tones';

type Props = {
  title: string;
  /** with its sign */
  amount: string;
  tone?: Tone;
  facts?: readonly Fact[];
  /** with `onTick`: the card can be chosen */
  isTicked?: boolean;
  onTick?: () => void;
  link?: string;
  onLink?: () => void;
};

const frames = {
  due: dueFrame,
  paid: {borderColor: '#3ABC0080', backgroundColor: '#3ABC000A'},
  plain: {borderColor: lineColours.fee, backgroundColor: Colors.white},
};

/** One thing to pay or paid: an instalment, a fine, an advance. */
export const FeeItemCard = ({title, amount, tone = 'plain', facts = [], ...more}: Props) => {
  const {isTicked, onTick, link, onLink} = more;
  const isLarge = useLargeLetters();
  return (
    <View style={[styles.card, frames[tone]]}>
      <TickRow isTicked={isTicked} onTick={onTick} style={styles.top}>
        <Text style={[texts.name, styles.title]}>{title}</Text>
        <Text
          maxFontSizeMultiplier={mostGrowth}
          style={[texts.heading, isLarge && styles.below, {color: tones[tone]}]}
        >
          {amount}
        </Text>
      </TickRow>
      {(facts.length > 0 || onLink) && (
        <View style={[styles.foot, isLarge && styles.wraps]}>
          <View style={[styles.facts, isLarge && styles.below]}>
            <Facts facts={facts} />
          </View>
          {onLink && <LinkText text={link ?? ''} onPress={onLink} style={styles.link} />}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  card: {borderWidth: 1, borderRadius: 10, paddingHorizontal: 14},
  top: {gap: 10, paddingVertical: 10},
  title: {flex: 1},
  foot: {flexDirection: 'row', alignItems: 'flex-end', gap: 12, paddingBottom: 12},
  facts: {flex: 1, gap: 4},
  link: {alignSelf: 'flex-end'},
  wraps: {flexWrap: 'wrap'},
  below: {flexBasis: '100%'},
});
