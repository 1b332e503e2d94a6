import {StoredFiles} from '@/components/files/StoredFiles';
import {NoticeAuthor} from '@/components/notices/NoticeAuthor';
import {NoticeHeading} from '@/components/notices/NoticeHeading';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import {HtmlBody} from '@/components/text/HtmlBody';
import {smallPicture} from '@/lib/html/noticePdf';
import type {ScreenProps} from '@/navigation/params';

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
      {news.filename ? <NoticeHeading>1 Attachment</NoticeHeading> : null}
      <StoredFiles files={files} />
    </NoticePage>
  );
}
