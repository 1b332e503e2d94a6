/*
 * Answers library requests from sample lists: the books a pupil has borrowed, a search by type and
 * library, and a few counts. Nothing is changed or stored; the handlers check the field names and
 * the choices, then build the reply from the lists and today's date.
 */
import type {Choice} from '../../src/contract/common';
import type {
  FoundBooksReply,
  IssuedBooksReply,
  LibraryCountsReply,
} from '../../src/contract/library';
import {daysAgo, DMY} from '../core/dates';
import {done, onlyFields, type Endpoints} from '../core/endpoints';
import {refuse} from '../core/request';
import {choices, startingAt} from '../core/text';
import {bookTypes, libraries, shelves} from '../data/campus';
import {counts, issued, shelved, statuses} from '../data/library';

/**
 * `due` counts days ahead of today, and 0 is today. Without it the book has been returned: it was
 * due 20 days ago and came back 25 days ago, 5 days early.
 */
const booksOf = (place: number): IssuedBooksReply => ({
  ...done,
  data: {
    bookarray: startingAt(issued, place).map(([bookname, accessionno, due]) => ({
      ...{bookname, accessionno},
      duedate: daysAgo(-(due ?? -20)).format(DMY),
      returndate: due === undefined ? daysAgo(25).format(DMY) : '',
    })),
  },
});

/**
 * Doubles as a check, because a value that is not in the list is refused.
 */
const oneOf = (list: string, field: keyof Choice, value: unknown) =>
  choices(list).find(choice => String(choice[field]) === String(value)) ??
  refuse(400, `There is no "${String(value)}" among ${list}`);

/**
 * Numbers and statuses are given out before the filter, so a book keeps both whatever is searched
 * for. A title of 10 characters at index 2 gets 5000 + 370 + 2 = 5372. Without a title or an
 * author, that part of the filter lets every book through.
 */
const found = (type: string, libraryId: number, title = '', author = ''): FoundBooksReply => ({
  ...done,
  data: {
    book_array: (shelved[type] ?? [])
      .map(([booktitle, writer], index) => ({
        book: {
          booktitle,
          accession: `${libraryId === 1 ? 'GV' : 'JR'}-${5000 + booktitle.length * 37 + index}`,
          status: statuses[(index + libraryId) % statuses.length],
        },
        writer,
      }))
      .filter(
        ({book, writer}) =>
          book.booktitle.toLowerCase().includes(title.toLowerCase()) &&
          writer.toLowerCase().includes(author.toLowerCase()),
      )
      .map(({book}) => book),
  },
});

export const library: Endpoints = {
  student: {
    'GET api/mobile/studentLibrary': ({student, query}) => {
      onlyFields(query, 'studentid');
      return booksOf(student.studentprofileid - 1);
    },
    'GET api/mobile/searchBook': ({query}) => {
      onlyFields(query, 'booktype', 'libraryid');
      const type = oneOf(bookTypes, 'name', query.booktype);
      return found(type.name, Number(oneOf(libraries, 'id', query.libraryid).id));
    },
  },
  staff: {
    'POST api/employee/studentlibrary': ({fields}) => {
      onlyFields(fields, 'studentId');
      // The list is the same for whichever pupil is asked about.
      return booksOf(3);
    },
    'GET api/employee/searchbook': ({query}) => {
      onlyFields(query, 'booktype', 'title', 'author', 'publisher', 'libraryid', 'shelfrackid');
      const type = oneOf(bookTypes, 'id', query.booktype);
      // The shelf only has to exist; it does not narrow the result.
      oneOf(shelves, 'id', query.shelfrackid);
      const {id} = oneOf(libraries, 'id', query.libraryid);
      return found(type.name, Number(id), query.title, query.author);
    },
    'POST api/admin/libraryInfo': ({fields}): LibraryCountsReply => {
      onlyFields(fields, 'libraryid');
      return {...done, data: [{library_data: counts.map(([label, count]) => ({label, count}))}]};
    },
  },
};
