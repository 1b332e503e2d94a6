import {Image, StyleSheet, Text, View} from 'react-native';

import blueBook from '@/Assets/Images/Library/book.png';
import greenBook from '@/Assets/Images/Library/bookGreen.png';
import orangeBook from '@/Assets/Images/Library/bookOrange.png';
import pinkBook from '@/Assets/Images/Library/bookPink.png';
import redBook from '@/Assets/Images/Library/bookRed.png';
import {ListCard} from '@/components/lists/ListCard';
import {StatusChip, type ChipColours} from '@/components/lists/StatusChip';
import {highlightWord} from '@/components/text/highlightWord';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';

/** The books of a list take these in turn. */
const pictures = [greenBook, orangeBook, pinkBook, redBook, blueBook];

type Props = {
  title?: string;
  accession?: string;
  status?: string;
  colours: ChipColours;
  /** its place in the list */
  place: number;
  /** whose words are marked */
  search?: string;
};

export const BookCard = ({title = '', accession = '', status, colours, place, search}: Props) => {
  const isLarge = useLargeLetters();
  const chip = status ? <StatusChip text={status} colours={colours} /> : null;
  return (
    <ListCard isRow>
      <Image source={pictures[place % pictures.length]} style={styles.picture} />
      <View style={styles.texts}>
        <Text style={texts.name}>{highlightWord(title, search)}</Text>
        <Text style={texts.detail}>Accession No: {highlightWord(accession, search)}</Text>
        {isLarge && chip}
      </View>
      {!isLarge && chip}
    </ListCard>
  );
};

const styles = StyleSheet.create({
  picture: {width: 48, height: 48},
  texts: {flex: 1, gap: 2},
});
