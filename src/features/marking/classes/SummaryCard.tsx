import {StyleSheet, Text, View} from 'react-native';

import type {AttendanceSummaryCard, MarkingMode} from '@/contract/marking';
import {GetTime} from '@/lib/dates';
import {chipColours, statusFills} from '@/styling/statusColours';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {known} from '../rosterLook';
import {TimedCard} from '../TimedCard';
import {isMarked} from './periodMarks';

const borders = [
  Colors.primary,
  statusFills.good,
  statusFills.bad,
  Colors.themeWarning,
  Colors.themeInfo,
];
const tints = [Colors.primary, '#8AE380', statusFills.bad, Colors.themeWarning, Colors.themeInfo];
const {open, good, bad, waiting, info} = chipColours;
const letters = [open, good, bad, waiting, info];

const names: Record<MarkingMode, (card: AttendanceSummaryCard) => [string, string?]> = {
  d_wise: ({classsection, createdby}) => [known(classsection), known(createdby)],
  s_wise: ({subjectname, classsectionname}) => [known(subjectname), known(classsectionname)],
  g_wise: ({groupname}) => [groupname ?? ''],
};

const timeOf = (card: AttendanceSummaryCard) => {
  const {creationdatetime} = card;
  if (!isMarked(card)) {
    return '___';
  }
  return creationdatetime ? (GetTime(creationdatetime) ?? creationdatetime) : 'No Time';
};

type Props = {
  card: AttendanceSummaryCard;
  mode: MarkingMode;
  index: number;
  onPress: () => void;
};

/** What has been marked of a class, subject or group. */
export const SummaryCard = ({card, mode, index, onPress}: Props) => {
  const [name, detail] = names[mode](card);
  const {color} = letters[index % 5]!;
  const counts = [
    ['Present', card.totalpresentdays],
    ['Absent', card.totalabsentdays],
    ['Leave', card.totalleavedays],
  ] as const;
  return (
    <TimedCard
      time={timeOf(card)}
      colours={{
        borderColor: borders[index % 5]!,
        backgroundColor: `${tints[index % 5]}1A`,
      }}
      onPress={onPress}
    >
      <Text style={[texts.name, {color}]}>{name}</Text>
      {detail !== undefined && <Text style={texts.detail}>{detail}</Text>}
      {'createdby' in card && (
        <View style={styles.counts}>
          {counts.map(([label, count]) => (
            <Text key={label} style={texts.label}>
              {label} - <Text style={[texts.value, {color}]}>{known(count)}</Text>
            </Text>
          ))}
        </View>
      )}
    </TimedCard>
  );
};

const styles = StyleSheet.create({
  counts: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 14, rowGap: 2},
});
