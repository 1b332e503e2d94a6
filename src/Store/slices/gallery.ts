import {createSlice} from '@reduxjs/toolkit';

import type {GalleryAlbumRecord} from '@/contract/media';

import {operationsOf} from '../operations';

type GalleryState = {
  loading: boolean;
  images: GalleryAlbumRecord[];
};

const initialState: GalleryState = {
  loading: false,
  images: [],
};

const {data, set} = operationsOf(initialState);

export const gallery = createSlice({
  name: 'imageGallery',
  initialState,
  reducers: {
    setImageGalleryLoading: set('loading'),
    setImageGallery: data('images', 'loading'),
  },
});
