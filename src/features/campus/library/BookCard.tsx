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

export const BookCard = ({title = '', accession = '', status, colours, place, search}: Props) => (
  <ListCard isRow>
    <Image source={pictures[place % pictures.length]} style={styles.picture} />
    <View style={styles.facts}>
      <View style={[styles.texts, useLargeLetters() && styles.alone]}>
        <Text style={texts.name}>{highlightWord(title, search)}</Text>
        <Text style={texts.detail}>Accession No: {highlightWord(accession, search)}</Text>
      </View>
      {status ? <StatusChip text={status} colours={colours} /> : null}
    </View>
  </ListCard>
);

const styles = StyleSheet.create({
  picture: {width: 48, height: 48},
  // Where the title would have no room for a long word, the status stands below.
  facts: {flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6},
  texts: {flexGrow: 1, flexShrink: 1, flexBasis: 130, gap: 2},
  alone: {flexBasis: '100%'},
});
