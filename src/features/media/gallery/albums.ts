import {typeOfAddress} from '@/components/files/downloadFiles';
import type {GalleryAlbumRecord, GalleryImageRecord} from '@/contract/media';
import {wholeAddress} from '@/lib/wholeAddress';
import {joined} from '@/services/http/createClient';

/** Who looks at the photos: pupils, teachers, or administrators, whose photos lie on the school's server. */
export type Side = 'student' | 'teacher' | {domain: string};

/** Where a photo lies; '' when the school does not say. */
export const imageAddress = ({image_path_url, image_path}: GalleryImageRecord, side: Side) => {
  if (side === 'student') {
    return image_path_url ?? '';
  }
  if (side === 'teacher') {
    return (typeof image_path === 'object' && image_path.cloud_front_serving_url) || '';
  }
  return image_path && typeof image_path === 'string' ? joined(side.domain, image_path) : '';
};

/** A link to a page or picture elsewhere. */
export const isLink = ({image_type}: GalleryImageRecord) => image_type === 'url';
/** Where it leads. */
export const linkOf = ({image_path_url}: GalleryImageRecord) => wholeAddress(image_path_url);

/** A link to anything but a picture: it is shown as a page, and can't be saved as a photo. */
export const isPage = (photo: GalleryImageRecord) =>
  isLink(photo) && !typeOfAddress(linkOf(photo)).startsWith('image/');

/** The albums of a month, or all of them, the newest first. An album's name begins with its month. */
export const visibleAlbums = (albums: readonly GalleryAlbumRecord[], month: string) =>
  albums.filter(({group_name}) => !month || group_name?.split(',')[0] === month).reverse();

/** Photos in rows of four, each row one mosaic. */
export const inFours = (photos: readonly GalleryImageRecord[]) =>
  Array.from({length: Math.ceil(photos.length / 4)}, (_, at) => photos.slice(at * 4, at * 4 + 4));

/** What "More Images" counts. */
export const moreCount = (count: number) => (count > 4 ? count - 4 : count);
