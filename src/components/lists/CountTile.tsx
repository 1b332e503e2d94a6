import {StyleSheet, Text, View} from 'react-native';

import {mostGrowth} from '@/styling/responsive';
import {chipColours, paleColours} from '@/styling/statusColours';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {ListCard} from './ListCard';

type Props = {
  /** its place in the list: four colours follow each other */
  index: number;
  name: string;
  /** a line under the name */
  detail?: string;
  count?: string | number;
  /** the one opened last */
  isMarked: boolean;
  onPress: () => void;
};

const looks = [
  {accent: Colors.themeInfo, box: paleColours.info, text: chipColours.info.color},
  {accent: Colors.primary, box: paleColours.open, text: chipColours.open.color},
  {accent: Colors.themeWarning, box: paleColours.waiting, text: chipColours.waiting.color},
  {accent: Colors.themeSuccess, box: paleColours.good, text: chipColours.good.color},
];

/** A department or class with the number of its people. */
export const CountTile = ({index, name, detail, count, isMarked, onPress}: Props) => {
  const {accent, box, text: color} = looks[index % looks.length]!;
  return (
    <ListCard isRow edge={accent} isMarked={isMarked} onPress={onPress}>
      <View style={styles.texts}>
        <Text style={[texts.name, {color}]}>{name}</Text>
        {Boolean(detail) && <Text style={texts.detail}>{detail}</Text>}
      </View>
      <View style={[styles.box, {backgroundColor: box}]}>
        <Text maxFontSizeMultiplier={mostGrowth} style={[texts.heading, {color}]}>
          {count}
        </Text>
      </View>
    </ListCard>
  );
};

const styles = StyleSheet.create({
  texts: {flex: 1, gap: 2},
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 48,
    minHeight: 48,
    paddingHorizontal: 8,
    borderRadius: 8,
  },
});
