import {readStoredFiles} from '@/components/files/readStoredFiles';
import {formatDay, formatMoment} from '@/components/text/dates';
import {matchesText} from '@/components/text/matchesText';
import type {ServerAttachment} from '@/contract/common';
import type {NewsRecord} from '@/contract/messages';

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

export const searchNews = (news: readonly NewsRecord[], text: string) =>
  news.filter(piece =>
    matchesText(
      {...piece, date: newsDate(piece)},
      ['newssubject', 'newssdescription', 'date'],
      text,
    ),
  );
