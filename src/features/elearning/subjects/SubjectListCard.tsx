/*
 * Draws one subject as a row with its icon, name and count of chapters. The count comes from the
 * store, and a tap hands the whole subject record to the screen that loads its chapters.
 */
import {Image, StyleSheet, Text, View, type ImageSourcePropType} from 'react-native';

import {ListCard} from '@/components/lists/ListCard';
import {highlightWord} from '@/components/text/highlightWord';
import {getLearningSubjectIcon} from '@/components/text/subjects';
import type {LearningSubject} from '@/contract/elearning';
import type {AppNavigation} from '@/navigation/params';
import {texts} from '@/styling/texts';

import {useChapterCountText} from './useChapters';

type Props = {
  data: LearningSubject;
  navigation: AppNavigation;
  rightIconSource: ImageSourcePropType;
  /** the words to mark */
  input?: string;
};

/** A subject in a list; a tap opens its chapters. */
export const SubjectListCard = ({data, navigation, rightIconSource, input}: Props) => {
  // No chapters are passed, as this card does not load them. A subject that the store has no count
  // for therefore reads "0 Chapters", even if it has some.
  const count = useChapterCountText(data);
  return (
    <ListCard isRow onPress={() => navigation.navigate('SubjectCardScreen', {data})}>
      <Image
        source={getLearningSubjectIcon(data.name).img}
        resizeMode="contain"
        style={styles.icon}
      />
      <View style={styles.texts}>
        <Text style={texts.name}>{highlightWord(data.name ?? '', input)}</Text>
        <Text style={texts.detail}>{count}</Text>
      </View>
      <Image source={rightIconSource} resizeMode="contain" style={styles.arrow} />
    </ListCard>
  );
};

const styles = StyleSheet.create({
  icon: {width: 48, height: 48},
  texts: {flex: 1},
  arrow: {width: 20, height: 20},
});
