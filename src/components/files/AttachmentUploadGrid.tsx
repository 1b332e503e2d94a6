import type {LocalAttachment} from './pickAttachments';
import {PickedFiles} from './PickedFiles';
import {UploadAttachmentBox} from './UploadAttachmentBox';
import {usePickActions} from './usePickActions';

type Props = {uploadFiles: LocalAttachment[]; setUploadFiles: (files: LocalAttachment[]) => void};

/** The picked files with a box for more after the last one. */
export const AttachmentUploadGrid = ({uploadFiles, setUploadFiles}: Props) => (
  <PickedFiles files={uploadFiles} setFiles={setUploadFiles}>
    <UploadAttachmentBox
      title="Upload Attachment"
      {...usePickActions(uploadFiles, setUploadFiles, {closesAnyway: true})}
    />
  </PickedFiles>
);
