import type {Id} from '@/contract/common';
import {galleryReply, type StaffGalleryQuery} from '@/contract/media';

import {apiClient} from './http/apiClient';
import {resolveRoute} from './http/resolveRoute';

/** The student's albums of one month, 1 for January to 12 for December; without a month, of all. */
export const fetchImageGalleryy = async (studentprofileid: Id, monthid?: number) =>
  apiClient.get(resolveRoute('imageGallery.index'), galleryReply, {
    studentprofileid,
    monthid,
  });

export const fetchImageGallery = async (studentprofileid: Id) =>
  fetchImageGalleryy(studentprofileid);

/** The albums that a teacher sees. */
export const fetchStaffImageGallery = async ({academicyearid, employeeid}: StaffGalleryQuery) =>
  apiClient.get(resolveRoute('imageGallery.staffGallery'), galleryReply, {
    academicyearid,
    employeeid,
  });

/** The albums that an administrator sees. */
export const fetchAdminImageGallery = async ({academicyearid, employeeid}: StaffGalleryQuery) =>
  apiClient.get(resolveRoute('imageGallery.adminGallery'), galleryReply, {
    academicyearid,
    employeeid,
  });
