import {ScrollView, StyleSheet} from 'react-native';

import {StoredFiles} from '@/components/files/StoredFiles';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import {HtmlBody} from '@/components/text/HtmlBody';
import type {ScreenProps} from '@/navigation/params';
import {hpx} from '@/styling/responsive';

import {NoticeAuthor} from '../notices/NoticeAuthor';
import {NoticeHeading, NoticePage} from '../notices/NoticePage';
import {smallPicture} from '../notices/noticePdf';
import {newsAuthor, newsDate, newsFiles, newsTime} from './newsFacts';
import {shareNews} from './shareNews';

/** One piece of news in full. */
export default function NewsDetail({navigation, route}: ScreenProps<'NewsDetail'>) {
  const {data: news} = route.params;
  const files = newsFiles(news);
  const picture = files.find(file => file.content_type?.includes('image'));
  return (
    <NoticePage
      heading={`${useFeatureTitle('school_news')} Details`}
      navigation={navigation}
      onSharePress={() =>
        void shareNews(news, smallPicture(picture?.servingUrl), 'You Do not have permission')
      }
      date={newsDate(news)}
      time={newsTime(news)}
      title={news.newssubject}
    >
      <ScrollView nestedScrollEnabled style={styles.body}>
        <HtmlBody html={news.newssdescription} />
      </ScrollView>
      <NoticeAuthor name={newsAuthor(news, 'NA')} photo={news.employeeimage} />
      {news.filename ? <NoticeHeading>1 Attachment</NoticeHeading> : null}
      <StoredFiles files={files} />
    </NoticePage>
  );
}

const styles = StyleSheet.create({
  // Author and attachment stay within reach of a long text.
  body: {maxHeight: hpx(450)},
});
