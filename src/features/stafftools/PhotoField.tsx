import type {LocalAttachment} from '@/components/files/pickAttachments';
import {UploadAttachmentCard} from '@/components/files/UploadAttachmentCard';
import {usePickActions} from '@/components/files/usePickActions';

const words = {camera: 'Open Camera', gallery: 'Select From Gallery'};

type Props = {
  /** what the box says: the name of the photo, or of a stored file */
  title: string;
  setPhoto: (photo?: LocalAttachment) => void;
};

/** A form's box for one photo; another one takes its place. */
export const PhotoField = ({title, setPhoto}: Props) => (
  <UploadAttachmentCard
    title={title}
    words={words}
    {...usePickActions<LocalAttachment>([], photos => setPhoto(photos.at(-1)), {several: false})}
  />
);
