import {nonZeroText, storedFiles, type Id} from './common';
import {list, record, reply, text, type Kind, type Of} from './kinds';

/** Something that the school offers for download. */
export const downloadRecord = record({
  name: text,
  description: text,
  /** shown and searched as sent */
  date: text,
  weburl: nonZeroText,
  /** not empty when the server holds a file of its own */
  path: nonZeroText,
  image_array: storedFiles,
});
export interface DownloadRecord extends Of<typeof downloadRecord> {}

export const downloadsReply = reply(record({download_array: list(downloadRecord)}));
export interface DownloadsReply extends Of<typeof downloadsReply> {}
export const staffDownloadsReply = reply(record({downloads: list(downloadRecord)}));
export interface StaffDownloadsReply extends Of<typeof staffDownloadsReply> {}

const storedPhoto = record({cloud_front_serving_url: text});

export const galleryImageRecord = record({
  /** the file name under which the photo is saved */
  image_name: text,
  image_title: text,
  /** "url" for a link to a page or picture elsewhere; anything else is a stored photo */
  image_type: text,
  image_path_url: text,
  /** for staff: a teacher gets a record, an administrator a path on the school's server */
  image_path: (value => text(value) ?? storedPhoto(value)) as Kind<string | Of<typeof storedPhoto>>,
});
export interface GalleryImageRecord extends Of<typeof galleryImageRecord> {}

export const galleryAlbumRecord = record({
  /** begins with its month: "March, Sports Day" */
  group_name: text,
  images: list(galleryImageRecord),
});
export interface GalleryAlbumRecord extends Of<typeof galleryAlbumRecord> {}

export const galleryReply = reply(record({gallary_data: list(galleryAlbumRecord)}));
export interface GalleryReply extends Of<typeof galleryReply> {}

/** Whose albums an employee asks for. */
export type StaffGalleryQuery = {academicyearid: Id; employeeid: Id};
