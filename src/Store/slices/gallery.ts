import {data, set, slice} from '../slice';

type GalleryState = {
  loading: boolean;
  images: unknown[];
};

const initial: GalleryState = {
  loading: false,
  images: [],
};

export const gallery = slice('imageGallery', initial, {
  setImageGalleryLoading: set('loading'),
  setImageGallery: data('images', 'loading'),
});
