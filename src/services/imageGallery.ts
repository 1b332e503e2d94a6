import type {ApiReply, Id} from '@/contract/common';

import {apiClient} from './http/apiClient';
import {resolveRoute} from './http/resolveRoute';

type GalleryReply = ApiReply<{gallary_data?: unknown[]}>;

/** The student's albums of one month, 1 for January to 12 for December; without a month, of all. */
export const fetchImageGalleryy = async (studentprofileid: Id, monthid?: number) =>
  apiClient.get<GalleryReply>(resolveRoute('imageGallery.index'), {
    query: {studentprofileid, monthid},
  });

export const fetchImageGallery = async (studentprofileid: Id) =>
  fetchImageGalleryy(studentprofileid);
