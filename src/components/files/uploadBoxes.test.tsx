import {act, render, screen, userEvent} from '@testing-library/react-native';
import {useState} from 'react';
import {Provider} from 'react-redux';

import {FormPage} from '@/components/forms/FormPage';
import {required, useForm} from '@/components/forms/useForm';
import {PickCancelled} from '@/platform/pickedFile';
import {pickPhotos, takePhoto} from '@/platform/pickFiles';
import {openFile} from '@/platform/transfer';
import {store} from '@/Store/store';

import {AttachmentUploadGrid} from './AttachmentUploadGrid';
import type {LocalAttachment} from './pickAttachments';
import {PhotoField} from './PhotoField';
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

it('marks a required photo that is missing until one is taken', async () => {
  jest.useFakeTimers();
  const user = userEvent.setup();
  const run = jest.fn();
  const Page = () => {
    const initial = {photo: undefined as LocalAttachment | undefined};
    const form = useForm({photo: [required]}, {initial});
    return (
      <FormPage form={form} sending={{run, busy: false, done: false}} buttonTitle="Save">
        <PhotoField {...form.choice('photo')} label="Photo" isRequired />
      </FormPage>
    );
  };
  render(
    <Provider store={store}>
      <Page />
    </Provider>,
  );
  // The foot of a page that has just opened takes no press yet.
  act(() => jest.advanceTimersByTime(300));
  await user.press(button('Save'));
  screen.getByText('Please check the marked fields.');
  screen.getByText('Required');

  jest.mocked(takePhoto).mockResolvedValue(file('c.jpg', 'image/jpeg'));
  await user.press(button('Photo Upload file'));
  await user.press(button('Open Camera'));
  expect(screen.queryByText('Required')).toBeNull();
  await user.press(button('Save'));
  expect(run).toHaveBeenCalledWith({photo: expect.objectContaining({name: 'c.jpg'})});
  jest.useRealTimers();
});
