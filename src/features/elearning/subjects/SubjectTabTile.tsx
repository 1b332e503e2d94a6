/*
 * Draws the tiles from which a subject is chosen. SubjectTile only lays out what it is given,
 * while SubjectTabTile works out the count for a subject record and passes it on. Neither holds
 * the choice: the parent says which tile is active and hears of each press.
 */
import {Image, Pressable, StyleSheet, Text, View} from 'react-native';

import {getLearningSubjectIcon} from '@/components/text/subjects';
import type {LearningChapter, LearningSubject} from '@/contract/elearning';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';
import {Colors} from '@/styling/variables';

import {useChapterCountText} from './useChapters';

type TileProps = {
  name?: string;
  /** "12 Chapters" */
  count: string;
  isTabActive: boolean;
  onPress: () => void;
};

/** A subject in a strip of subjects, the chosen one with a mark. */
export const SubjectTile = ({name, count, isTabActive, onPress}: TileProps) => {
  // With large letters the tile may grow to 250 instead of 180, which leaves the name more room
  // before it is cut after two lines.
  const isLarge = useLargeLetters();
  return (
    <View style={[styles.place, isLarge && styles.wide]}>
      <Pressable
        accessibilityRole="tab"
        aria-selected={isTabActive}
        onPress={onPress}
        style={({pressed}) => [
          styles.tile,
          isTabActive && styles.active,
          pressed && {backgroundColor: Colors.tint},
        ]}
      >
        <Image source={getLearningSubjectIcon(name).img} resizeMode="contain" style={styles.icon} />
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        <Text numberOfLines={1} style={texts.small}>
          {count}
        </Text>
      </Pressable>
      <View style={[styles.triangle, isTabActive && styles.shown]} />
    </View>
  );
};

type Props = {
  data: LearningSubject;
  isTabActive: boolean;
  /** of the chosen subject, once they are loaded */
  chapters?: readonly LearningChapter[];
  onPress: () => void;
};

/** A subject in the strip above its chapters. */
export const SubjectTabTile = ({data, isTabActive, chapters, onPress}: Props) => {
  // The loaded chapters belong to the chosen subject, so another tile must not count them. If 9
  // are loaded and the server sent no counts, the active tile reads "9 Chapters" and the others "0
  // Chapters".
  const count = useChapterCountText(data, isTabActive ? chapters : undefined);
  return <SubjectTile {...{name: data.name, count, isTabActive, onPress}} />;
};

/**
 * The triangle is a box without size whose borders form a mark 16 wide and 8 high, pointing down.
 * It is rendered under each tile, transparent until shown colours its top border, so choosing
 * another subject does not shift the layout.
 */
const styles = StyleSheet.create({
  // The next subject has to be in sight.
  place: {maxWidth: 180, alignItems: 'center'},
  wide: {maxWidth: 250},
  tile: {
    flexGrow: 1,
    minWidth: 112,
    alignItems: 'center',
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.line,
    backgroundColor: Colors.white,
  },
  active: {borderColor: Colors.themeWarning, backgroundColor: '#F296250F'},
  icon: {width: 44, height: 44, marginBottom: 4},
  name: {...texts.value, textAlign: 'center'},
  triangle: {
    width: 0,
    height: 0,
    marginTop: 3,
    borderTopWidth: 8,
    borderLeftWidth: 8,
    borderRightWidth: 8,
    borderColor: 'transparent',
  },
  shown: {borderTopColor: Colors.themeWarning},
});
