import type {ApiReply, Id, ServerAttachment} from './common';

/** Something that the school offers for download. */
export type DownloadRecord = {
  name?: string;
  description?: string;
  /** shown and searched as sent */
  date?: string;
  weburl?: string;
  /** not empty when the server holds a file of its own */
  path?: string;
  image_array?: ServerAttachment[];
};

export type DownloadsReply = ApiReply<{download_array?: DownloadRecord[]}>;
export type StaffDownloadsReply = ApiReply<{downloads?: DownloadRecord[]}>;

export type GalleryImageRecord = {
  /** the file name under which the photo is saved */
  image_name?: string;
  image_title?: string;
  /** "url" for a link to a page or picture elsewhere; anything else is a stored photo */
  image_type?: string;
  image_path_url?: string;
  /** for staff: a teacher gets a record, an administrator a path on the school's server */
  image_path?: string | {cloud_front_serving_url?: string};
};

export type GalleryAlbumRecord = {
  /** begins with its month: "March, Sports Day" */
  group_name?: string;
  images?: GalleryImageRecord[];
};

export type GalleryReply = ApiReply<{gallary_data?: GalleryAlbumRecord[]}>;

/** Whose albums an employee asks for. */
export type StaffGalleryQuery = {academicyearid: Id; employeeid: Id};
