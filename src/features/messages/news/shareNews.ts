import {shareAsPdf} from '@/components/files/shareAsPdf';
import {ShowAlert} from '@/components/popups/ShowAlert';
import type {NewsRecord} from '@/contract/messages';
import {noticePdf} from '@/lib/html/noticePdf';

/** `foot` ends the page; `refused` is said when the user gives no permission. */
export const shareNews = async (news: NewsRecord, foot: string, refused: string) => {
  const {newssubject = '', newsdate, newssdescription} = news;
  const page = {title: newssubject, facts: [`Dated: ${newsdate ?? ''}`], body: newssdescription};
  if (!(await shareAsPdf(noticePdf(page, foot), newssubject, 'Shared News'))) {
    ShowAlert(refused);
  }
};
