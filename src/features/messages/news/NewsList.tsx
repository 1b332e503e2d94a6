import {View} from 'react-native';

import noNews from '@/Assets/Images/newsNoDataFound.png';
import {SharingModal} from '@/components/files/SharingModal';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {useBarSearch} from '@/components/headers/useBarSearch';
import {ListBody} from '@/components/states/ListBody';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import {useStoredList} from '@/components/states/useStoredList';
import type {NewsRecord} from '@/contract/messages';
import {authorBlock} from '@/lib/html/noticePdf';
import type {ScreenProps} from '@/navigation/params';
import {events} from '@/Store/slices/events';
import {screenHeight} from '@/styling/responsive';
import {globalStyles} from '@/styling/shared';
import {getColor} from '@/styling/statusColours';

import {NewsCard} from './NewsCard';
import {newsAuthor, searchNews} from './newsFacts';
import {newsList} from './newsService';
import {shareNews} from './shareNews';

const share = (news: NewsRecord) =>
  shareNews(
    news,
    authorBlock(newsAuthor(news, 'N/A'), news.employeeimage),
    'You Dont have permission',
  );

/** The news of the school, also without a connection. */
export default function NewsList({navigation}: ScreenProps<'NewsList'>) {
  const {rows, ...list} = useStoredList({
    request: newsList,
    rowsOf: reply => reply.data ?? [],
    stored: state => state.events.news,
    store: events.actions.setNews,
  });
  const {search, bar} = useBarSearch();

  return (
    <View style={globalStyles.page}>
      <ActionHeader heading={useFeatureTitle('school_news')} navigation={navigation} {...bar} />
      <ListBody
        {...list}
        rows={searchNews(rows, search)}
        renderRow={(piece, index) => (
          <NewsCard
            news={piece}
            colours={getColor(index)}
            search={search}
            onPress={() => navigation.navigate('NewsDetail', {data: piece})}
            onShare={() => void share(piece)}
          />
        )}
        sought={search}
        // New ones come on top: counted from the end, a place belongs to a row.
        keyExtractor={(_, place) => String(rows.length - place)}
        empty={{
          imgSource: noNews,
          heading: 'News Not Found!',
          subheading: 'What you are looking for has not been added yet , so please check back soon',
          searchNotFoundPageStyle: {minHeight: screenHeight - 245},
        }}
      />
      <SharingModal />
    </View>
  );
}
