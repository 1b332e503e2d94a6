import {useEffect} from 'react';

import {shareAsPdf} from '@/components/files/shareAsPdf';
import {StoredFiles} from '@/components/files/StoredFiles';
import {Separator} from '@/components/headers/Separator';
import {NoticeAuthor} from '@/components/notices/NoticeAuthor';
import {NoticeHeading} from '@/components/notices/NoticeHeading';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import {HtmlBody} from '@/components/text/HtmlBody';
import {authorBlock, noticePdf} from '@/lib/html/noticePdf';
import type {ScreenProps} from '@/navigation/params';
import {debugLog} from '@/platform/debugLog';
import {useStudent} from '@/Store/people';

import {NoticePage} from '../notices/NoticePage';
import {seeCircular} from './circularService';

/** One circular in full; opening it marks it as seen. */
export default function CircularDetail({navigation, route}: ScreenProps<'CircularDetail'>) {
  const {id, name, discription, date, time, attachment, ...circular} = route.params.circularDetail;
  const author = circular.createdby || '-';
  const {studentprofileid} = useStudent();
  useEffect(() => {
    seeCircular({id, studentprofileid}).catch(failure => debugLog('seeCircular', failure));
  }, [id, studentprofileid]);

  const share = () =>
    shareAsPdf(
      noticePdf(
        {title: name, facts: [date, time], body: discription},
        authorBlock(author, circular.createdby_image),
      ),
      name ?? '',
      'Shared Circular',
    );

  return (
    <NoticePage
      heading={`${useFeatureTitle('circulars')} Details`}
      navigation={navigation}
      onSharePress={() => void share()}
      date={date}
      time={time}
      title={name}
    >
      <HtmlBody html={discription} />
      {attachment?.image_array?.length ? (
        <>
          <NoticeHeading>Attachments</NoticeHeading>
          <StoredFiles files={attachment.image_array} />
          <Separator />
        </>
      ) : null}
      <NoticeAuthor name={author} photo={circular.createdby_image} />
    </NoticePage>
  );
}
