/*
 * Draws a topic or subtopic as a tinted card with a dot, its name and, if there is one, its
 * description. A press on the card opens the row, while the pencil in the corner has its own press
 * and exists only with `onEdit`.
 */
import {StyleSheet, Text, View} from 'react-native';

import pencilIcon from '@/Assets/Images/pencil_gray.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {ListCard} from '@/components/lists/ListCard';
import {highlightWord} from '@/components/text/highlightWord';
import {inCapitals} from '@/lib/inCapitals';
import {getColor} from '@/styling/statusColours';
import {texts} from '@/styling/texts';

type Props = {
  row: {name?: string; description?: string};
  /** in its list, from 0: the tints take turns */
  place: number;
  /**
   * Passed to `highlightWord` with the name; the description is not highlighted.
   */
  input?: string;
  onPress: () => void;
  /** what the pencil does; without it there is none */
  onEdit?: () => void;
};

/** A topic or subtopic on the page of what holds it. */
export const LevelRow = ({row: {name, description}, place, input, onPress, onEdit}: Props) => {
  // One call gives both colours, so the dot matches the tint of its card.
  const {backgroundColor, textColor} = getColor(place);
  return (
    <ListCard
      style={[{backgroundColor}, onEdit && styles.besidePencil]}
      onPress={onPress}
      corner={
        onEdit && (
          <PictureButton
            name={`Edit ${name ?? ''}`}
            source={pencilIcon}
            size={20}
            onPress={onEdit}
            style={styles.pencil}
          />
        )
      }
    >
      <View style={styles.line}>
        <View style={[styles.dot, {backgroundColor: textColor}]} />
        <Text numberOfLines={2} style={[texts.name, styles.name]}>
          {highlightWord(name ?? '', input)}
        </Text>
      </View>
      {description ? (
        <Text numberOfLines={2} style={[texts.detail, styles.description]}>
          {inCapitals(description)}
        </Text>
      ) : null}
    </ListCard>
  );
};

/**
 * The padding of 48 keeps text clear of the pencil: 14 from the edge, 20 of icon, 14 to spare. The
 * description's margin of 18 is the dot's 8 plus the gap of 10, so it lines up with the name.
 */
const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center', gap: 10},
  dot: {width: 8, height: 8, borderRadius: 4},
  besidePencil: {paddingRight: 48},
  pencil: {position: 'absolute', right: 14, bottom: 14},
  name: {flexShrink: 1},
  description: {marginLeft: 18},
});
