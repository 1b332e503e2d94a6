/*
 * Gives students the school's circulars, news and text messages, and notes which circulars each of
 * them has opened. The circulars and news are built once per school from sample lists, with dates
 * counted back from today. What a student has read is kept apart, in a set of ids per student, and
 * joined to the shared circulars when they are asked for. circularSeen fills that set, so a
 * circular shows as read from the next request on.
 */
import type {ApiReply} from '../../src/contract/common';
import type {
  CircularRecord,
  CircularReply,
  NewsReply,
  SmsHistoryReply,
} from '../../src/contract/messages';
import {daysAgo, DMY, schoolYearOf, schoolYears, YMD} from '../core/dates';
import {done, filled, required, type Endpoints} from '../core/endpoints';
import {attachment} from '../core/files';
import {refuse} from '../core/request';
import {kept, type School} from '../core/schools';
import {asHtml, firstName} from '../core/text';
import {circulars} from '../data/circulars';
import {news} from '../data/news';
import {shortMessages} from '../data/sms';

/**
 * Ids fall as the list goes on: with ten circulars the first gets 910 and the last 901.
 */
const circularsOf = kept((school: School) =>
  circulars.map(([days, author, name, text, files = []], index): CircularRecord => {
    const day = daysAgo(days);
    // Compared with undefined because 0 is a valid author, the first teacher; a test for truth
    // would lose her.
    const teacher = author === undefined ? undefined : school.teachers[author];
    // The minutes wrap at 420, so the times stay between 08:00 and 14:59. Index 12 gives 444 % 420
    // = 24, which is 08:24.
    return {
      id: 900 + circulars.length - index,
      name,
      discription: asHtml(text),
      discription_wh: text.replaceAll('\n', ' '),
      academicyearname: schoolYearOf(day)?.name,
      createdby: teacher?.name ?? '',
      createdby_image: teacher?.photo ?? '',
      createdon: day
        .hour(8)
        .add((index * 37) % 420, 'minute')
        .format(`${DMY} HH:mm`),
      attachment: {image_array: files.map(attachment)},
    };
  }),
);

const newsOf = kept((school: School) =>
  news.map(([days, author, newssubject, newssdescription, file], index) => {
    // Each item is 23 minutes later than the one before it on the clock, so index 3 stands at
    // 11:09 of its day.
    const time = daysAgo(days)
      .hour(10)
      .add(index * 23, 'minute');
    const teacher = author === undefined ? undefined : school.teachers[author];
    const stored = file ? attachment(file) : undefined;
    // Without an author the name is the text null, not an empty value. The filepath is JSON inside
    // a string, and an item without a file has an empty object there.
    return {
      newssubject,
      newssdescription,
      creationdatetime: time.format(`${YMD} HH:mm:ss`),
      newsdate: time.format(DMY),
      employeename: teacher?.name ?? 'null',
      employeeimage: teacher?.photo ?? '',
      filename: stored?.filename ?? '',
      filepath: JSON.stringify(stored ?? {}),
    };
  }),
);

/** The ids of the circulars that a student has opened. */
const seenBy = kept((): Set<string> => new Set());

export const messages: Endpoints = {
  student: {
    'GET api/mobile/studentcircular': ({school, student, query}): CircularReply => {
      const id = filled(query, 'academicyearid');
      const years = schoolYears();
      // A circular carries the name of its year and not the id, so the id asked for is first
      // turned into a name.
      const name = years.find(year => String(year.id) === id)?.name;
      return {
        ...done,
        data: {
          circular_array: circularsOf(school)
            .filter(each => each.academicyearname === name)
            .map(each => ({
              ...each,
              status: seenBy(student).has(String(each.id)) ? 'Read' : 'Un-Read',
            })),
          academicYearsList: years.map(year => ({id: year.id, name: year.name})),
        },
      };
    },
    'PUT api/mobile/circularSeen': ({school, student, fields}): ApiReply => {
      // Ids go into the set as texts, and the list must look them up as texts too, since a Set
      // does not match '905' with 905.
      const id = filled(fields, 'id');
      required(fields, 'studentprofileid');
      // Checked before adding, so the set holds ids of real circulars. Opening one twice changes
      // nothing.
      if (!circularsOf(school).some(each => String(each.id) === id)) {
        refuse(400, 'There is no such circular');
      }
      seenBy(student).add(id);
      return done;
    },
    'GET api/mobile/schoolNews': ({school, query}): NewsReply => {
      // Both fields must be sent, but neither narrows the answer.
      filled(query, 'newsfor');
      filled(query, 'limit');
      return {...done, data: newsOf(school)};
    },
    'GET api/mobile/smshistory': ({student}): SmsHistoryReply => ({
      ...done,
      data: {
        smshistrorylist: shortMessages.map(([days, time, text], index) => ({
          mobileno: index % 7 === 5 ? '' : student.mobileno,
          message: text.replaceAll('{child}', firstName(student.studentname)),
          messagedate: daysAgo(days).format(YMD),
          time,
        })),
      },
    }),
  },
};
