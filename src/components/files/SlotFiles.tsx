import type {ReactNode} from 'react';

import type {AttachmentSlots} from '@/contract/quiz';

import {PickedFiles} from './PickedFiles';
import {UploadAttachmentBox} from './UploadAttachmentBox';
import {useSlots} from './useSlots';

type Props = {
  slots: AttachmentSlots;
  max: number;
  onFill: (filled: AttachmentSlots) => void;
  onRemove: (slot: string) => void;
  takesDocuments?: boolean;
  /** The sources stay open after a photo of the camera, for the next one. */
  staysAfterPhoto?: boolean;
  /** the box goes when no place is left */
  hidesFullBox?: boolean;
  /** what stands under a file */
  noteOf?: (slot: string) => ReactNode;
};

/** The files of an answer in their numbered places, and a box that takes more. */
export const SlotFiles = ({
  slots,
  max,
  onFill,
  onRemove,
  takesDocuments,
  staysAfterPhoto,
  hidesFullBox,
  noteOf,
}: Props) => {
  const {pickActions, isFull} = useSlots(max, slots, onFill, {staysAfterPhoto});
  const slotOf = (file: AttachmentSlots[string]) =>
    Object.keys(slots).find(slot => slots[slot] === file) ?? '';
  const files = Object.values(slots);
  return (
    <PickedFiles
      files={files}
      setFiles={left => onRemove(slotOf(files.find(file => !left.includes(file))!))}
      noteOf={file => noteOf?.(slotOf(file))}
    >
      {!(hidesFullBox && isFull) && (
        <UploadAttachmentBox
          title="Upload Attachment"
          showDocumentAttachment={takesDocuments}
          {...pickActions}
        />
      )}
    </PickedFiles>
  );
};
