import {StyleSheet} from 'react-native';

import attachmentIcon from '@/Assets/Images/attachment-theme-icon.png';
import {StoredFiles} from '@/components/files/StoredFiles';
import {NoticeAuthor} from '@/components/notices/NoticeAuthor';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import {HtmlBody} from '@/components/text/HtmlBody';
import {IconText} from '@/components/text/IconText';
import {smallPicture} from '@/lib/html/noticePdf';
import type {ScreenProps} from '@/navigation/params';
import {texts} from '@/styling/texts';

import {NoticePage} from '../notices/NoticePage';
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
      <HtmlBody html={news.newssdescription} />
      <NoticeAuthor name={newsAuthor(news, 'NA')} photo={news.employeeimage} />
      {news.filename ? (
        <IconText icon={attachmentIcon} textStyle={texts.name} style={styles.count}>
          1 Attachment
        </IconText>
      ) : null}
      <StoredFiles files={files} />
    </NoticePage>
  );
}

const styles = StyleSheet.create({count: {marginTop: 22, marginBottom: 10}});
