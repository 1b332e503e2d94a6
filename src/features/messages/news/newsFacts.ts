import type {ServerAttachment} from '@/contract/common';
import type {NewsRecord} from '@/contract/messages';
import {formatDay, formatMoment} from '@/lib/dates';
import {searchOf} from '@/lib/html/searchOf';
import {readStoredFiles} from '@/lib/readStoredFiles';

export const newsDate = (news: NewsRecord) => formatDay(news.creationdatetime, 'DD MMM, YY', 'NA');

export const newsTime = (news: NewsRecord) => formatMoment(news.creationdatetime, 'h:mma', 'NA');

/** Some servers write the text "null" for an unsigned piece. */
export const newsAuthor = ({employeename}: NewsRecord, missing: string) =>
  employeename && employeename !== 'null' ? employeename : missing;

/** The attached file, under the name that the piece itself gives it. */
export const newsFiles = ({filename, filepath}: NewsRecord): ServerAttachment[] =>
  readStoredFiles(filepath).map(({name, url, type}) => ({
    filename: filename || name,
    servingUrl: url,
    content_type: type,
  }));

export const searchNews = searchOf((news: NewsRecord) => [
  news.newssubject,
  news.newssdescription,
  newsDate(news),
]);
