import type {FieldState} from '@/components/forms/FieldFrame';

import type {FormFile, LocalAttachment} from './pickAttachments';
import {PickedFiles} from './PickedFiles';
import {UploadAttachmentBox} from './UploadAttachmentBox';
import {usePickActions} from './usePickActions';

type Props<File> = FieldState & {
  uploadFiles: File[];
  setUploadFiles: (files: (File | LocalAttachment)[]) => void;
  /** which files have a cross; without it all */
  mayRemove?: (file: File) => boolean;
};

/** The files of a form with a box for more after the last one. */
export const AttachmentUploadGrid = <File extends FormFile>({
  uploadFiles,
  setUploadFiles,
  mayRemove,
  ...field
}: Props<File>) => (
  <PickedFiles files={uploadFiles} setFiles={setUploadFiles} mayRemove={mayRemove}>
    <UploadAttachmentBox
      {...field}
      title="Upload Attachment"
      {...usePickActions(uploadFiles, setUploadFiles)}
    />
  </PickedFiles>
);
