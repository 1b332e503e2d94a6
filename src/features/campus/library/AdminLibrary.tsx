import {Image, StyleSheet, Text, View} from 'react-native';

import noData from '@/Assets/Images/Downloads/downloadDataNotFound.png';
import booksPicture from '@/Assets/Images/Downloads/downloadPlaceHolder.png';
import {BlueHeader} from '@/components/headers/BlueHeader';
import {SearchLine} from '@/components/headers/SearchLine';
import {useSearchLine} from '@/components/headers/useSearchLine';
import {ListCard} from '@/components/lists/ListCard';
import {ListBody} from '@/components/states/ListBody';
import {useLoad} from '@/components/states/useLoad';
import {highlightWord} from '@/components/text/highlightWord';
import {matchesText} from '@/lib/matchesText';
import type {ScreenProps} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';

import {fetchLibraryData} from './libraryService';

/** For administrators: the library in figures. */
export default function AdminLibrary({navigation}: ScreenProps<'AdminLibrary'>) {
  const {data, ...load} = useLoad(fetchLibraryData);
  const rows = data?.data?.[0]?.library_data ?? [];
  const {search, line} = useSearchLine();
  return (
    <View style={globalStyles.page}>
      <BlueHeader heading="Librarys" navigation={navigation} />
      <SearchLine {...line} placeholder="Search Here" autoFocus>
        <Text accessibilityRole="header" style={texts.heading}>
          Library Books Status
        </Text>
      </SearchLine>
      <ListBody
        {...load}
        rows={rows.filter(row => matchesText(row, ['label'], search))}
        hasRows={rows.length > 0}
        renderRow={({label = '', count}) => (
          <ListCard isRow>
            <Image source={booksPicture} style={styles.picture} />
            <View style={styles.texts}>
              <Text style={texts.fact}>{highlightWord(label, search)}</Text>
              <Text style={texts.figure}>{count}</Text>
            </View>
          </ListCard>
        )}
        empty={{
          imgSource: noData,
          heading: 'No Books',
          subheading: 'What you are looking for has not been added yet , so please check back soon',
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: {width: 56, height: 56},
  texts: {flex: 1},
});
