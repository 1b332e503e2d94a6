import {Image, StyleSheet, Text, View} from 'react-native';

import arrow from '@/Assets/Images/arrowRightLight.png';
import {ListCard} from '@/components/lists/ListCard';
import {texts} from '@/styling/texts';

import {nameColour} from './achievementTexts';

type Props = {name: string | undefined; detail: string; index: number; onPress: () => void};

/** A group or an achievement as a row; the names take their colours in turn. */
export const AchievementRow = ({name, detail, index, onPress}: Props) => (
  <ListCard isRow onPress={onPress}>
    <View style={styles.texts}>
      <Text numberOfLines={1} style={[texts.name, {color: nameColour(index)}]}>
        {name}
      </Text>
      <Text numberOfLines={1} style={texts.detail}>
        {detail}
      </Text>
    </View>
    <Image source={arrow} resizeMode="contain" style={styles.arrow} />
  </ListCard>
);

const styles = StyleSheet.create({
  texts: {flex: 1, gap: 4},
  arrow: {width: 16, height: 16},
});
