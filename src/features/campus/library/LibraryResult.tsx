import {View} from 'react-native';

import {ActionHeader} from '@/components/headers/ActionHeader';
import {ListBody} from '@/components/states/ListBody';
import type {ScreenProps} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';

import {BookCard} from './BookCard';
import {hitColours} from './books';
import {booksNotFound} from './IssuedBooks';

/** The books that a search has found, for pupils and staff. */
export default function LibraryResult({
  navigation,
  route,
}: ScreenProps<'LibraryResult' | 'TeacherLibraryResult'>) {
  return (
    <View style={globalStyles.page}>
      <ActionHeader heading="Library" navigation={navigation} />
      <ListBody
        rows={route.params?.tempArray}
        renderRow={({booktitle, accession, status}, place) => (
          <BookCard
            title={booktitle}
            accession={accession}
            status={status}
            colours={hitColours(status)}
            place={place % 4} // without the blue book
          />
        )}
        empty={booksNotFound}
      />
    </View>
  );
}
