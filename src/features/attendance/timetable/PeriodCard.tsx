import {Image, StyleSheet, Text, View} from 'react-native';

import personIcon from '@/Assets/Images/user-theme-icon.png';
import {ListCard} from '@/components/lists/ListCard';
import {IconText} from '@/components/text/IconText';
import {dynamicSize} from '@/styling/responsive';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';

import type {PeriodCardData} from './timetableCards';

type Props = {card: PeriodCardData; hasTeacherIcon?: boolean};

/** A lesson: when, what and with whom. */
export const PeriodCard = ({card, hasTeacherIcon}: Props) => {
  const isLarge = useLargeLetters();
  return (
    <ListCard isRow={!isLarge}>
      <View style={[styles.times, isLarge && styles.above]}>
        <Text style={texts.value}>{card.periodStartTime}</Text>
        <Text style={texts.small}>{card.periodEndTime}</Text>
      </View>
      <View style={[styles.what, !isLarge && styles.beside]}>
        <View style={[styles.bar, {backgroundColor: card.colour}]} />
        <Image source={card.picture} resizeMode="contain" style={styles.picture} />
        <View style={styles.lesson}>
          <Text style={[texts.name, {color: card.colour}]}>{card.subName}</Text>
          {hasTeacherIcon ? (
            <IconText icon={personIcon} size={18} textStyle={texts.detail}>
              {card.teacherName}
            </IconText>
          ) : (
            <Text style={texts.detail}>{card.teacherName}</Text>
          )}
        </View>
      </View>
    </ListCard>
  );
};

const styles = StyleSheet.create({
  times: {minWidth: 66, alignItems: 'center'},
  above: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 12},
  what: {flexDirection: 'row', alignItems: 'center', gap: 12},
  beside: {flex: 1},
  bar: {alignSelf: 'stretch', width: 3, borderRadius: 2, opacity: 0.5},
  picture: {width: dynamicSize(56), height: dynamicSize(56)},
  lesson: {flex: 1, gap: 4},
});
