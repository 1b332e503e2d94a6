/*
 * Lays out a bar with a back button, a title on one line and, where `onSearch` is given, a search
 * button. Both presses go straight to the caller.
 */
import {StyleSheet, Text} from 'react-native';

import backIcon from '@/Assets/Images/back-white.png';
import searchIcon from '@/Assets/Images/search.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

/**
 * The title may still be undefined; its text then loses the header role, so no empty heading is
 * announced.
 */
type Props = {title: string | undefined; goBack: () => void; onSearch?: () => void};

/** The bar of a topic or subtopic. */
export const LevelHeader = ({title, goBack, onSearch}: Props) => (
  <HeaderBar source={backIcon} onPress={goBack}>
    <Text accessibilityRole={title ? 'header' : undefined} numberOfLines={1} style={styles.title}>
      {title}
    </Text>
    {onSearch && (
      <PictureButton name="Open search" source={searchIcon} size={22} onPress={onSearch} />
    )}
  </HeaderBar>
);

/**
 * `color` has to follow the spread, or the heading's own colour would win.
 */
const styles = StyleSheet.create({
  title: {...texts.heading, flex: 1, marginHorizontal: 12, color: Colors.white},
});
