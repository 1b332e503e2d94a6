import type {Id} from '@/contract/common';
import {foundBooksReply, issuedBooksReply, libraryCountsReply} from '@/contract/library';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

/** The books issued to a student. */
export const libraryList = async (studentid: Id) =>
  apiClient.get(resolveRoute('library.booksList'), issuedBooksReply, {studentid});

/** Books of a type, which goes by its name here, in one of the school's libraries. */
export const resultantBookList = async (booktype: string, libraryid: Id) =>
  apiClient.get(resolveRoute('library.resultantBooksList'), foundBooksReply, {
    booktype,
    libraryid,
  });

/** The books issued to the signed-in employee, or to a student. */
export const teacherLibraryList = async (studentId: Id = '') =>
  apiClient.ask(resolveRoute('teacherLibrary.booksList'), issuedBooksReply, {studentId});

/** What an employee searches for; type, library and shelf go by their ids. */
export type StaffBookForm = {
  booktype: Id;
  title: string;
  author: string;
  publisher: string;
  libraryid: Id;
  shelfrackid: Id;
};

export const teacherSearchBook = async (form: StaffBookForm) => {
  const {booktype, title, author, publisher, libraryid, shelfrackid} = form;
  return apiClient.get(resolveRoute('teacherLibrary.resultantBooksList'), foundBooksReply, {
    booktype,
    title,
    author,
    publisher,
    libraryid,
    shelfrackid,
  });
};

/** For administrators: how many books the school has, lends and misses. */
export const fetchLibraryData = async () =>
  apiClient.ask(resolveRoute('adminAPIs.library'), libraryCountsReply, {libraryid: ''});
