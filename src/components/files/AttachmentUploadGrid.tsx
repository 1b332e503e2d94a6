import type {FormFile, LocalAttachment} from './pickAttachments';
import {PickedFiles} from './PickedFiles';
import {UploadAttachmentBox} from './UploadAttachmentBox';
import {usePickActions} from './usePickActions';

type Props<File> = {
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
}: Props<File>) => (
  <PickedFiles files={uploadFiles} setFiles={setUploadFiles} mayRemove={mayRemove}>
    <UploadAttachmentBox
      title="Upload Attachment"
      {...usePickActions(uploadFiles, setUploadFiles, {closesAnyway: true})}
    />
  </PickedFiles>
);
