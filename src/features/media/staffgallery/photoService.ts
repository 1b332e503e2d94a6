import type {LocalAttachment} from '@/components/files/pickAttachments';
import type {ApiReply, Id} from '@/contract/common';
import {fileParts, transferForm} from '@/services/http/uploadForm';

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
  transferForm<ApiReply>(
    '/api/employee/UpdateMultiplePartStudentImageGallary',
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
