import type {LocalAttachment} from '@/components/files/pickAttachments';
import {getUserType, isUserTypeAdmin} from '@/components/text/userType';
import {plainReply, type Id} from '@/contract/common';
import type {StaffGalleryQuery} from '@/contract/media';
import {fileParts, transferForm} from '@/services/http/uploadForm';
import {fetchAdminImageGallery, fetchStaffImageGallery} from '@/services/imageGallery';

/** The school's albums for its teachers or administrators; others ask for none. */
export const fetchSchoolAlbums = async (query: StaffGalleryQuery) => {
  const fetchAlbums = getUserType()
    ? fetchStaffImageGallery
    : isUserTypeAdmin()
      ? fetchAdminImageGallery
      : undefined;
  return fetchAlbums?.(query);
};

type Album = {
  title: string;
  academicyearid: Id;
  /** ids joined by a comma and a blank */
  sectionid: string;
  /** DD-MM-YYYY */
  imageDate: string;
  /** ids joined by a comma alone */
  studentprofileid: string;
  createdby: Id;
};

/** Photos for some students, as an album of its own. The server counts on the order of the parts. */
export const uploadPhotos = async (
  {title, academicyearid, sectionid, imageDate, studentprofileid, createdby}: Album,
  photos: readonly LocalAttachment[],
  onProgress: (part: number) => void,
) =>
  transferForm(
    '/api/employee/UpdateMultiplePartStudentImageGallary',
    plainReply,
    [
      ['title', title],
      ['academicyearid', academicyearid],
      ['sectionid', sectionid],
      ['imageDate', imageDate],
      ['studentprofileid', studentprofileid],
      ['createdby', createdby],
      ...fileParts('files', photos),
    ],
    {onProgress},
  );
