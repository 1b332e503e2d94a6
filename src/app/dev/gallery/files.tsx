/*
 * Puts the attachment pickers and the download, open and share helpers on one page. Two lists of
 * attachments live here: one goes to the upload grid together with its setter, the other passes
 * through usePickActions to the box, the card and the source picker. The buttons at the end hand
 * their work to helper functions and keep no state on the page.
 */
import {useState} from 'react';
import {View} from 'react-native';

import {AttachmentSourcePicker} from '@/components/files/AttachmentSourcePicker';
import {AttachmentUploadGrid} from '@/components/files/AttachmentUploadGrid';
import {downloadWithNotice} from '@/components/files/downloadFile';
import type {LocalAttachment} from '@/components/files/pickAttachments';
import {shareAsPdf} from '@/components/files/shareAsPdf';
import {UploadAttachmentBox} from '@/components/files/UploadAttachmentBox';
import {UploadAttachmentCard} from '@/components/files/UploadAttachmentCard';
import {usePickActions} from '@/components/files/usePickActions';
import {viewFile} from '@/components/files/viewFile';
import {PrimaryButton} from '@/components/forms/PrimaryButton';

import {Sample, SamplePage} from './Sample';

/**
 * A picture inside its own address, so the sample needs no file on a server. The colours are
 * written with %23 because a bare # would begin the fragment of the address and cut the drawing
 * short.
 */
const drawn =
  'data:image/svg+xml;utf8,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 60 40"><rect width="60" height="40" fill="%237cc6ee"/><path d="M0 40l20-24 14 14 8-8 18 18z" fill="%233f8f5f"/></svg>';
/**
 * One image and one document, so that the grid starts with both kinds. The ids follow the
 * positions in the list.
 */
const picked: LocalAttachment[] = [
  {id: 0, name: 'image_FromCamera0', type: 'image/svg+xml', size: 200, uri: drawn},
  {id: 1, name: 'The answers to chapter four.pdf', type: 'application/pdf', size: 9, uri: 'data:,'},
];

/**
 * The address of the page itself serves as the file to download and to open. Where there is no
 * location, the optional chain keeps the module from throwing while it loads.
 */
const address = globalThis.location?.href ?? '';

export default function FilesGallery() {
  const [answers, setAnswers] = useState(picked);
  // Shared by three samples: whatever the box, the card or the source picker puts in this list
  // appears in the heading of the box sample, which joins the names.
  const [notes, setNotes] = useState<LocalAttachment[]>([]);
  // The button sets this to true and toggleModal sets it to false. As toggleModal does not flip
  // the value, a second call leaves the picker closed.
  const [isChoosing, setIsChoosing] = useState(false);
  return (
    <SamplePage>
      <Sample name="AttachmentUploadGrid">
        <AttachmentUploadGrid uploadFiles={answers} setUploadFiles={setAnswers} />
      </Sample>
      <Sample
        name={`UploadAttachmentBox with documents: ${notes.map(({name}) => name).join(', ')}`}
      >
        <UploadAttachmentBox
          title="Upload your files here"
          showDocumentAttachment
          {...usePickActions(notes, setNotes)}
        />
      </Sample>
      <Sample name="UploadAttachmentCard">
        <UploadAttachmentCard title="Upload Attachment" {...usePickActions(notes, setNotes)} />
      </Sample>
      <Sample name="AttachmentSourcePicker">
        <PrimaryButton buttonTitle="Choose a source" onPress={() => setIsChoosing(true)} />
        <AttachmentSourcePicker
          isModalVisible={isChoosing}
          toggleModal={() => setIsChoosing(false)}
          showDocumentAttachment={false}
          words={{camera: 'Open Camera', gallery: 'Select From Gallery'}}
          {...usePickActions(notes, setNotes)}
        />
      </Sample>
      <Sample name="Files">
        <View style={{gap: 10}}>
          <PrimaryButton
            buttonTitle="Download"
            onPress={() => void downloadWithNotice('page.html', address)}
          />
          <PrimaryButton buttonTitle="Open" onPress={() => void viewFile('page.html', address)} />
          <PrimaryButton
            buttonTitle="Share as PDF"
            onPress={() =>
              void shareAsPdf(
                '<h2>Sports day</h2><p>On Friday</p>',
                'Sports day',
                'Shared Circular',
              )
            }
          />
        </View>
      </Sample>
    </SamplePage>
  );
}
