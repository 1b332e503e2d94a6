import type {FieldState} from '@/components/forms/FieldFrame';

import {nameInPath, type LocalAttachment} from './pickAttachments';
import {UploadAttachmentCard} from './UploadAttachmentCard';
import {usePickActions} from './usePickActions';

const words = {camera: 'Open Camera', gallery: 'Select From Gallery'};

type Props = FieldState & {
  selectedValue?: LocalAttachment;
  setSelectedValue: (photo: LocalAttachment) => void;
  /** what the box says without a new photo: the name of a stored one, or what to do */
  title?: string;
};

/** A form's box for one photo, which says its name; another one takes its place. */
export const PhotoField = ({
  selectedValue,
  setSelectedValue,
  title = 'Upload file',
  ...field
}: Props) => {
  const pickActions = usePickActions<LocalAttachment>(
    [],
    photos => photos.slice(-1).forEach(setSelectedValue),
    {several: false},
  );
  return (
    <UploadAttachmentCard
      {...field}
      title={(selectedValue && nameInPath(selectedValue)) || title}
      words={words}
      {...pickActions}
    />
  );
};
