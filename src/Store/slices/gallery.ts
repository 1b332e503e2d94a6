import type {GalleryAlbumRecord} from '@/contract/media';

import {data, set, slice} from '../slice';

type GalleryState = {
  loading: boolean;
  images: GalleryAlbumRecord[];
};

const initial: GalleryState = {
  loading: false,
  images: [],
};

export const gallery = slice('imageGallery', initial, {
  setImageGalleryLoading: set('loading'),
  setImageGallery: data('images', 'loading'),
});
