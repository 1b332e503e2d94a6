import {Image, Pressable, StyleSheet, Text, View} from 'react-native';

import squareAvatar from '@/Assets/Images/AttendanceImages/defaultProfile.png';
import roundAvatar from '@/Assets/Images/AttendanceImages/rounded_avtar.png';
import {StatusChip} from '@/components/lists/StatusChip';
import {mostGrowth} from '@/styling/responsive';
import {texts} from '@/styling/texts';

import type {StatusLook} from './rosterLook';

type Props = {
  isGrid: boolean;
  name: string;
  facts: readonly string[];
  status: StatusLook;
  /** the status in words, where the chip has a number */
  statusName?: string;
  colours: {borderColor: string; backgroundColor: string};
  onPress: () => void;
};

/** A student of a roster, one of three in a line or with a line of their own; a tap marks them. */
export const RosterCard = ({isGrid, name, facts, status, statusName, colours, onPress}: Props) => {
  // A larger surname breaks within a cell; the list has room for any size.
  const growth = isGrid ? mostGrowth : undefined;
  return (
    <View style={isGrid ? styles.cell : styles.line}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={[name, ...facts, statusName ?? status.text].join(', ')}
        onPress={onPress}
        style={({pressed}) => [
          styles.card,
          isGrid ? styles.column : styles.row,
          colours,
          pressed && styles.pressed,
        ]}
      >
        <Image source={isGrid ? squareAvatar : roundAvatar} style={styles.avatar} />
        <View style={[styles.texts, isGrid && styles.wide]}>
          <Text
            numberOfLines={3}
            maxFontSizeMultiplier={growth}
            style={[texts.name, isGrid && styles.small]}
          >
            {name}
          </Text>
          {facts.map(fact => (
            <Text
              key={fact}
              maxFontSizeMultiplier={growth}
              style={isGrid ? styles.fact : texts.detail}
            >
              {fact}
            </Text>
          ))}
        </View>
        <View>
          <StatusChip {...status} />
        </View>
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  cell: {flex: 1, padding: 5},
  line: {paddingVertical: 5, paddingHorizontal: 5},
  card: {borderWidth: 1, borderRadius: 12},
  column: {flex: 1, gap: 8, paddingVertical: 12, paddingHorizontal: 6, alignItems: 'center'},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12},
  pressed: {opacity: 0.6},
  avatar: {width: 44, height: 44, borderRadius: 8},
  texts: {flex: 1, gap: 2},
  wide: {alignSelf: 'stretch'},
  fact: {...texts.small, textAlign: 'center'},
  small: {...texts.value, textAlign: 'center'},
});
