import type {GalleryAlbumRecord} from '@/contract/media';

type Sent = {title: string; photos: readonly {name: string}[]};

const withoutEnding = (name = '') => name.replace(/\.\w+$/, '');

const lettersOf = (text = '') => text.toLowerCase().replace(/&#?\w+;|[^\p{L}\p{M}\d]/gu, '');

/**
 * Whether the school's album is what was sent. Schools keep a title in their own way and write a time before
 * a name, and a picture that was made smaller ends in ".jpg". By their names alone a colleague's photos would
 * often pass for these.
 */
export const isAlbumOf = (
  {group_name = '', images = []}: GalleryAlbumRecord,
  {title, photos}: Sent,
) =>
  photos.every(({name}) =>
    images.some(
      ({image_name, image_title = ''}) =>
        // Where an album holds all photos of a month, only they have the title.
        lettersOf(group_name + image_title).includes(lettersOf(title)) &&
        withoutEnding(image_name).endsWith(withoutEnding(name)),
    ),
  );
