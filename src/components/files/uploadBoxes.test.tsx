import {render, screen, userEvent} from '@testing-library/react-native';
import {useState} from 'react';
import {Provider} from 'react-redux';

import {PickCancelled} from '@/platform/pickedFile';
import {pickPhotos, takePhoto} from '@/platform/pickFiles';
import {openFile} from '@/platform/transfer';
import {store} from '@/Store/store';

import {AttachmentUploadGrid} from './AttachmentUploadGrid';
import type {LocalAttachment} from './pickAttachments';
import {PickedFiles} from './PickedFiles';
import {UploadAttachmentBox} from './UploadAttachmentBox';
import {usePickActions} from './usePickActions';

function TwoLists() {
  const [answers, setAnswers] = useState<LocalAttachment[]>([]);
  const [notes, setNotes] = useState<LocalAttachment[]>([]);
  return (
    <Provider store={store}>
      <AttachmentUploadGrid uploadFiles={answers} setUploadFiles={setAnswers} />
      <PickedFiles files={notes} setFiles={setNotes} />
      <NotesBox notes={notes} setNotes={setNotes} />
    </Provider>
  );
}

type Notes = {notes: LocalAttachment[]; setNotes: (notes: LocalAttachment[]) => void};
const NotesBox = ({notes, setNotes}: Notes) => (
  <UploadAttachmentBox title="Notes" {...usePickActions(notes, setNotes)} />
);

const button = (name: string) => screen.getByRole('button', {name});
const file = (name: string, type: string) => ({name, type, size: 9, uri: `file:///cache/${name}`});

it('fills only the list whose box was pressed, opens a file from the phone and removes one', async () => {
  const user = userEvent.setup();
  render(<TwoLists />);
  jest
    .mocked(pickPhotos)
    .mockResolvedValue([file('a.pdf', 'application/pdf'), file('b.pdf', 'application/pdf')]);
  await user.press(button('Notes'));
  expect(screen.getAllByText('Choose From:')).toHaveLength(1);
  expect(screen.queryByText('Open Docs')).toBeNull();
  await user.press(button('Open Gallery'));
  expect(screen.queryByText('Choose From:')).toBeNull();

  await user.press(button('a.pdf'));
  expect(openFile).toHaveBeenCalledWith('file:///cache/a.pdf', 'a.pdf', expect.anything());
  await user.press(button('Remove a.pdf'));
  expect(screen.queryByText('a.pdf')).toBeNull();

  jest.mocked(takePhoto).mockResolvedValue(file('c.jpg', 'image/jpeg'));
  await user.press(button('Upload Attachment'));
  await user.press(button('Click a Photo'));
  expect(
    screen.getAllByRole('button', {name: /^Remove/}).map(cross => cross.props.accessibilityLabel),
  ).toEqual(['Remove c.jpg', 'Remove b.pdf']);
});

it('leaves the choice open when the user closes the gallery', async () => {
  const user = userEvent.setup();
  render(<TwoLists />);
  jest.mocked(pickPhotos).mockRejectedValue(new PickCancelled());
  await user.press(button('Notes'));
  await user.press(button('Open Gallery'));
  expect(screen.getByText('Choose From:')).toBeTruthy();
});
